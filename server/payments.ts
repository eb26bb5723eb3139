import { addDays, max, subDays } from 'date-fns'
import { cents, priceOf } from './bookingPrice'
import type { Booking, Terms } from './seed/bookings'

/** What a guest pays for a booking at one time, in one way. */
export type Payment = {
  /** A card by its last digits, another way by its name at the payment service, or credits. */
  by: string
  amount: number
  /** What was given back of it, to the card and as credits. */
  refunded: number
  credited: number
  isPaid: boolean
  /** The second part alone has a day that was set before: that of the booking. */
  isSecond?: boolean
  /** When it paid for a change. What pays for the booking itself is as old as that. */
  changedOn?: Date
}

export const CREDITS = 'credits'
const USUAL_CARD = '4242'

const pay = (by: string, amount: number, more: Partial<Payment> = {}): Payment[] =>
  amount > 0 ? [{ by, amount, refunded: 0, credited: 0, isPaid: true, ...more }] : []

/** Nothing is paid after the booking. */
const dueBefore = (start: Date, day: Date) => new Date(Math.min(+start, +day))

/** The second part is due a week before the booking, and a day after the first where there is that much time. */
export const secondPaymentDay = (start: Date) =>
  dueBefore(start, max([subDays(start, 7), addDays(new Date(), 1)]))

/** What has been paid for a booking and what is yet to come, each payment by itself. */
export function paymentsOf(booking: Booking): Payment[] {
  if (booking.payments) return booking.payments
  const { credits = 0, paidBy = USUAL_CARD, secondPaymentOn } = booking
  const { total, secondPart } = priceOf(booking)
  const later = secondPaymentOn ? secondPart : 0
  return [
    ...pay(paidBy, cents(total - later - credits)),
    ...pay(CREDITS, credits),
    ...pay(paidBy, later, { isPaid: false, isSecond: true }),
  ]
}

/** What is left of a payment after all that was given back. */
export const restOf = ({ amount, refunded, credited }: Payment) =>
  cents(amount - refunded - credited)

export const sumOf = (payments: Payment[], read = restOf) =>
  cents(payments.reduce((sum, payment) => sum + read(payment), 0))

/** What the guest has paid so far: a second part that is still to come is not among it. */
export function paidOf(booking: Booking) {
  const paid = paymentsOf(booking).filter(({ isPaid }) => isPaid)
  return { total: sumOf(paid), card: sumOf(paid.filter(({ by }) => by !== CREDITS)) }
}

/** The second part, where the guest pays in two and anything is left of it. */
export const secondPartOf = (booking: Booking) =>
  paymentsOf(booking).find(({ isSecond }) => isSecond)

const isToCome = ({ isPaid }: Payment) => !isPaid

export const findSecondToCome = (booking: Booking) => paymentsOf(booking).find(isToCome)

export function editSecondPart(booking: Booking, edited: Pick<Partial<Payment>, 'by' | 'isPaid'>) {
  booking.payments = paymentsOf(booking).map((payment) =>
    payment.isSecond ? { ...payment, ...edited } : payment,
  )
}

/** Gives back what was paid last first: to the cards, unless the guest prefers credits, and then as credits. */
export function giveBack(payments: Payment[], sum: number, isInCredits = false) {
  const given = payments.map((payment) => ({ ...payment }))
  const paid = given.filter(({ isPaid }) => isPaid).toReversed()
  const isByCard = ({ by }: Payment) => by !== CREDITS
  let left = sum
  for (const payment of [...paid.filter(isByCard), ...paid.filter((one) => !isByCard(one))]) {
    const back = Math.min(left, restOf(payment))
    const kind = isByCard(payment) && !isInCredits ? 'refunded' : 'credited'
    payment[kind] = cents(payment[kind] + back)
    left = cents(left - back)
  }
  return given
}

/** How much more a booking costs after a change; less than nothing where it becomes cheaper. */
export const moreFor = (booking: Booking, terms: Partial<Terms> = {}) =>
  cents(priceOf({ ...booking, ...terms }).total - priceOf(booking).total)

/** What pays for a change: as much as that by credits, and the rest by a card. */
export type ChangePayment = { by: string; credits: number }

/**
 * A booking as a change leaves it. What becomes dearer is paid at once; what becomes cheaper is taken off a second
 * part that is still to come, and then given back.
 */
export function changedBooking(
  booking: Booking,
  terms: Partial<Terms> = {},
  { by, credits }: ChangePayment = { by: USUAL_CARD, credits: 0 },
): Booking {
  const { secondPaymentOn } = booking
  const changed = { ...booking, ...terms }
  if (secondPaymentOn) changed.secondPaymentOn = dueBefore(changed.start, secondPaymentOn)
  const more = moreFor(booking, terms)
  const payments = paymentsOf(booking)
  if (more >= 0) {
    const changedOn = new Date()
    const added = [
      ...pay(by, cents(more - credits), { changedOn }),
      ...pay(CREDITS, credits, { changedOn }),
    ]
    return { ...changed, payments: [...payments, ...added] }
  }
  const takenOff = Math.min(-more, payments.find(isToCome)?.amount ?? 0)
  const left = payments
    .map((payment) =>
      isToCome(payment) ? { ...payment, amount: cents(payment.amount - takenOff) } : payment,
    )
    .filter(({ amount }) => amount > 0)
  return { ...changed, payments: giveBack(left, cents(-more - takenOff)) }
}

/** What a change that waits for its answer costs the guest at once; with less than nothing that is given back. */
export const dueForChange = (booking: Booking) =>
  cents(
    paidOf(changedBooking(booking, booking.pending, booking.pendingPayment)).total -
      paidOf(booking).total,
  )
