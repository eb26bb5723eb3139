import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingChangedError } from 'app/records/bookings/BookingChangedError'
import { isIn, type BookingPredicate } from 'app/records/bookings/bookingPredicates'
import { unpaidStates } from 'app/records/bookings/bookingStates'

export const isUnpaid = isIn(...unpaidStates)

/** What is known from the bank: it may have agreed, refused, or not decided yet. */
export type BankAnswer = 'agreed' | 'refused' | 'undecided'

/**
 * What a payment has become. The booking decides, because the bank's answer may be lost or late: `isDone` tells whether
 * it has what was paid for. Without the booking, nothing is certain.
 */
export function decidePayment(
  answer: BankAnswer,
  booking: BookingBundle | undefined,
  isDone: BookingPredicate,
) {
  if (!booking) return 'undecided'
  if (isDone(booking)) return 'made'
  if (answer !== 'agreed') return answer
  return isUnpaid(booking) ? 'refused' : 'made'
}

/** That the bank is still deciding, and where the guest sees what it has decided. */
export const describePending = () =>
  [
    localized('stripe_payment_error.lock_timeout'),
    localized('screens.checkout.errors.booking_duplicated.description'),
  ].join(' ')

/** The bank is still deciding, or the response to a payment was lost. */
export class PaymentPendingError extends BookingChangedError {
  constructor(options?: ErrorOptions) {
    super(describePending(), options)
  }
}

/** For a booking that exists already, and stands whatever becomes of the payment. */
export const PAYMENT_REFUSED: TextKey = 'stripe_payment_error.payment_intent_payment_attempt_failed'
