import { addDays, max, subDays } from 'date-fns'
import { roundToCents, priceOf } from './bookingPrice'
import type { Booking, Terms } from './seed/bookings'

/** One payment for a booking, by a single payment method. */
export type Payment = {
  /** The last digits of a card, the payment service's name of another method, or `CREDITS`. */
  by: string
  amount: number
  /** Refunds to the card, and refunds as credits. */
  refunded: number
  credited: number
  isPaid: boolean
  /** The second of two parts. Only it has a due date, which is the booking's `secondPaymentOn`. */
  isSecond?: boolean
  /** The date of a payment for a change. Payments for the booking itself are as old as the booking. */
  changedOn?: Date
}

export const CREDITS = 'credits'
const DEFAULT_CARD = '4242'

const toPayments = (by: string, amount: number, more: Partial<Payment> = {}): Payment[] =>
  amount > 0 ? [{ by, amount, refunded: 0, credited: 0, isPaid: true, ...more }] : []

/** No payment is due after the start of the booking. */
const dueBefore = (start: Date, day: Date) => new Date(Math.min(+start, +day))

/** The second part is due a week before the start, but not before tomorrow unless the booking starts earlier. */
export const secondPaymentDay = (start: Date) =>
  dueBefore(start, max([subDays(start, 7), addDays(new Date(), 1)]))

/** All payments of a booking, including a scheduled one. */
export function paymentsOf(booking: Booking): Payment[] {
  if (booking.payments) return booking.payments
  const { credits = 0, paidBy = DEFAULT_CARD, secondPaymentOn } = booking
  const { total, secondPart } = priceOf(booking)
  const later = secondPaymentOn ? secondPart : 0
  return [
    ...toPayments(paidBy, roundToCents(total - later - credits)),
    ...toPayments(CREDITS, credits),
    ...toPayments(paidBy, later, { isPaid: false, isSecond: true }),
  ]
}

/** What is left of a payment after refunds. */
export const restOf = ({ amount, refunded, credited }: Payment) =>
  roundToCents(amount - refunded - credited)

export const sumOf = (payments: Payment[], read = restOf) =>
  roundToCents(payments.reduce((sum, payment) => sum + read(payment), 0))

/** What the guest has paid so far, without a scheduled second part. */
export function paidOf(booking: Booking) {
  const paid = paymentsOf(booking).filter(({ isPaid }) => isPaid)
  return { total: sumOf(paid), card: sumOf(paid.filter(({ by }) => by !== CREDITS)) }
}

/** The second part, if the guest pays in two and a cheaper change hasn't reduced it to 0. */
export const secondPartOf = (booking: Booking) =>
  paymentsOf(booking).find(({ isSecond }) => isSecond)

const isScheduled = ({ isPaid }: Payment) => !isPaid

export const findScheduledPayment = (booking: Booking) => paymentsOf(booking).find(isScheduled)

export function editSecondPart(booking: Booking, edited: Pick<Partial<Payment>, 'by' | 'isPaid'>) {
  booking.payments = paymentsOf(booking).map((payment) =>
    payment.isSecond ? { ...payment, ...edited } : payment,
  )
}

/** Refunds the latest payments first: cards before credits. `isInCredits` refunds card payments as credits, too. */
export function refundPayments(payments: Payment[], sum: number, isInCredits = false) {
  const updated = payments.map((payment) => ({ ...payment }))
  const paid = updated.filter(({ isPaid }) => isPaid).toReversed()
  const isByCard = ({ by }: Payment) => by !== CREDITS
  let left = sum
  for (const payment of [...paid.filter(isByCard), ...paid.filter((one) => !isByCard(one))]) {
    const back = Math.min(left, restOf(payment))
    const kind = isByCard(payment) && !isInCredits ? 'refunded' : 'credited'
    payment[kind] = roundToCents(payment[kind] + back)
    left = roundToCents(left - back)
  }
  return updated
}

/** The price after a change minus the price before it. Negative if the booking becomes cheaper. */
export const priceDifference = (booking: Booking, terms: Partial<Terms> = {}) =>
  roundToCents(priceOf({ ...booking, ...terms }).total - priceOf(booking).total)

/** How the guest pays for a change: this amount with credits, and the rest by card. */
export type ChangePayment = { by: string; credits: number }

/**
 * The booking with a change applied. A higher price is paid at once. A lower price first reduces a scheduled second
 * part, and the rest is refunded.
 */
export function changedBooking(
  booking: Booking,
  terms: Partial<Terms> = {},
  { by, credits }: ChangePayment = { by: DEFAULT_CARD, credits: 0 },
): Booking {
  const { secondPaymentOn } = booking
  const changed = { ...booking, ...terms }
  if (secondPaymentOn) changed.secondPaymentOn = dueBefore(changed.start, secondPaymentOn)
  const more = priceDifference(booking, terms)
  const payments = paymentsOf(booking)
  if (more >= 0) {
    const changedOn = new Date()
    const added = [
      ...toPayments(by, roundToCents(more - credits), { changedOn }),
      ...toPayments(CREDITS, credits, { changedOn }),
    ]
    return { ...changed, payments: [...payments, ...added] }
  }
  const deducted = Math.min(-more, payments.find(isScheduled)?.amount ?? 0)
  const left = payments
    .map((payment) =>
      isScheduled(payment)
        ? { ...payment, amount: roundToCents(payment.amount - deducted) }
        : payment,
    )
    .filter(({ amount }) => amount > 0)
  return { ...changed, payments: refundPayments(left, roundToCents(-more - deducted)) }
}

/** What the guest pays at once for a pending change. Negative for a refund. */
export const dueForChange = (booking: Booking) =>
  roundToCents(
    paidOf(changedBooking(booking, booking.pending, booking.pendingPayment)).total -
      paidOf(booking).total,
  )
