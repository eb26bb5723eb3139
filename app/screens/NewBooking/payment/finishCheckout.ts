import { call, put, select } from 'typed-redux-saga'
import { BookingSentConfirmed } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import {
  createBookingSuccessful,
  processingBookingSuccessful,
  resetCheckout,
} from 'app/records/bookingInProgress/checkoutSlice'
import { clearCreateBookingFields } from 'app/records/bookingInProgress/clearCreateBookingFields'
import { resetInquiryState } from 'app/records/bookingInProgress/inquirySlice'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { TransactProblemSubject$ } from 'app/screens/Account/TransactProblemSubject'
import { CheckoutNavigationSubject$ } from 'app/screens/NewBooking/checkout/CheckoutNavigationSubject'
import { allowShowReferrals } from 'app/services/places/countryRules'
import { selectUserCountry } from 'app/session/userSelectors'
import { describeDuplicate, hasEarlierRequest } from './duplicateRequests'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

type Details = {
  is_instant_booking?: boolean | null
  obj_state?: string | null
  booking_id?: string | null
  listing?: { listing_id?: string | null } | null
}

/** Opens the screen that follows the checkout, and resets the checkout for the next booking. */
function* leaveCheckout(snapshot: CheckoutSnapshot, details?: Details | null) {
  const listingId = snapshot.listing._id
  // An instant booking becomes a request if another device has booked the same hours in the same second.
  const isRequest = details?.obj_state === BookingStatus.Requested
  // If the other device has paid while the bank was deciding here, the server has withdrawn this request.
  const isDuplicate =
    details?.obj_state === BookingStatus.Withdrawn ||
    (isRequest && (yield* call(hasEarlierRequest, snapshot, details.booking_id)))
  yield* put(processingBookingSuccessful({ listingId }))
  if (isDuplicate) {
    TransactProblemSubject$.next({ ...describeDuplicate(), listingId })
    CheckoutNavigationSubject$.next({ listingId, route: 'INBOX' })
  } else if (details?.is_instant_booking && !isRequest) {
    const bookingId = details.booking_id ?? ''
    CheckoutNavigationSubject$.next({ listingId, route: 'CREATE_INVITE', bookingId })
    yield* put(clearCreateBookingFields({ listingId }))
    yield* put(resetInquiryState({ listingId }))
  } else {
    const country = yield* select(selectUserCountry)
    const route = allowShowReferrals(country) ? 'REFERRALS' : 'ROOT'
    CheckoutNavigationSubject$.next({ listingId, route })
    yield* put(clearCreateBookingFields({ listingId }))
  }
  yield* put(resetCheckout({ listingId }))
  yield* put(createBookingSuccessful({ listingId }))
}

/** Shows a toast that the booking is made, even if the guest has left the checkout. An open checkout closes. */
export function* finishCheckout(
  snapshot: CheckoutSnapshot,
  details: Details | null | undefined,
  isOpen: boolean,
) {
  try {
    if (isOpen) yield* call(leaveCheckout, snapshot, details)
    const submitted = localized('complete.notification.booking')
    // The guest expects a confirmed booking, but somebody else has booked the hours in the meantime.
    const waitsForHost =
      details?.is_instant_booking && details.obj_state === BookingStatus.Requested
    const hostAnswers = localized('manage_booking.guest_status.requested_content')
    NotifyUser(waitsForHost ? `${submitted} ${hostAnswers}` : submitted)
    BookingSentConfirmed(details?.listing?.listing_id ?? '')
  } catch (error) {
    // Only reported: the booking is made all the same.
    reportFailure('handleBookingSuccessWorker', error)
  }
}
