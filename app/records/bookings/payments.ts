import { number, object, string, type Infer } from 'app/basics/schema'
import { toDate } from 'app/i18n/dates'

/** The server's states of a payment. It may add others. */
export const PaymentStatus = {
  Scheduled: 'SCHEDULED',
  Authorized: 'AUTHORIZED',
  Captured: 'CAPTURED',
  Released: 'RELEASED',
  Failed: 'FAILED',
  Releasing: 'RELEASING',
  Cancelled: 'CANCELLED',
  Held: 'HELD',
} as const

export const PaymentMethodTypes = {
  /** A card. */
  Stripe: 'stripe-api',
  CVCredit: 'cv-credit',
} as const

/** One payment of a booking as the server sends it. Amounts are in major units. */
export const paymentRecord = object({
  category: string(),
  method: string(),
  details: object({ brand: string(), last4: string(), exp_month: number(), exp_year: number() }),
  /** The server's description of a payment without a card. */
  method_desc: string(),
  currency: string(),
  dts_payment_scheduled: string(),
  date_created: string(),
  amount: number(),
  amount_refunded: number(),
  amount_credited: number(),
  /** Null differs from undefined: a second payment whose state is undefined counts as scheduled. */
  obj_state: (value) => (value === null ? null : string()(value)),
})

export type PaymentRecord = Infer<typeof paymentRecord>

const MINUTE = 60_000

const isPaidByCredits = ({ method }: PaymentRecord) => method === PaymentMethodTypes.CVCredit

/** Immediate payments may also have a scheduled time in some responses: that of the payment itself. */
const isScheduledAhead = ({ dts_payment_scheduled, date_created }: PaymentRecord) =>
  +toDate(dts_payment_scheduled) - +toDate(date_created) > MINUTE

/**
 * Finds out what each payment was for if a booking is paid in two parts. Only the second part is scheduled in
 * advance, and has the state "SCHEDULED" until then. The first card payment besides it is the first part. All others
 * have paid for changes, or are credits.
 */
export function classifyPayments(records: PaymentRecord[]) {
  const payments = records
    .filter(({ category }) => category === 'booking')
    .sort(({ date_created: a = '' }, { date_created: b = '' }) => (a > b ? 1 : a < b ? -1 : 0))
  const second =
    payments.find(isScheduledAhead) ??
    payments.find(({ obj_state }) => obj_state === PaymentStatus.Scheduled)
  const others = payments.filter((payment) => payment !== second)
  const first = others.find((payment) => payment.amount && !isPaidByCredits(payment)) ?? others[0]
  const ofChanges = others.filter((payment) => payment.amount && payment !== first)
  const refundedTotal = payments.reduce(
    (sum, { amount_refunded = 0, amount_credited = 0 }) => sum + amount_refunded + amount_credited,
    0,
  )
  return { first, second, ofChanges, refundedTotal }
}
