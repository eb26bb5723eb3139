import { call } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import type { BookingPredicate } from 'app/records/bookings/bookingPredicates'
import { checkCCStateInterval } from 'app/screens/NewBooking/bookingAuthWorkers'
import { isUnpaid, PAYMENT_REFUSED } from 'app/screens/NewBooking/paymentOutcome'
import { describePendingRequest } from './duplicateRequests'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

const isPaid: BookingPredicate = (booking) =>
  Boolean(booking.details?.obj_state) && !isUnpaid(booking)

/** Waits until a new booking is paid. Returns its details, or the problem that the guest sees. */
export function* waitForBooking(
  { controlId, isConfirmed }: { controlId: string; isConfirmed: boolean },
  snapshot: CheckoutSnapshot,
) {
  const { outcome, booking, message } = yield* call(checkCCStateInterval, controlId, {
    isDone: isPaid,
    country: snapshot.listing.country,
    refusal:
      snapshot.paymentMethodType === 'klarna' ? PAYMENT_REFUSED : 'checkout_screen.error.booking',
  })
  if (message === undefined) return { details: booking?.details }
  // The server may still carry out a confirmation to which it hasn't responded.
  if (outcome === 'undecided' || !isConfirmed)
    return { problem: describePendingRequest(snapshot.listing._id) }
  const master = booking?.contracts?.find((contract) => contract.master)
  const isFraudNoAuth = Boolean(master?.metadata?.fc_rejection)
  const text = isFraudNoAuth ? localized('checkout_screen.error.fraud_no_auth') : message
  return { problem: { message: text }, isFraudNoAuth }
}
