import { call, put, select } from 'typed-redux-saga'
import { getSchedule } from 'app/screens/Bookings/bookingSchedule'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import {
  updateGuestNeedsVerificationFailure,
  updateGuestNeedsVerificationSuccessful,
} from 'app/screens/NewBooking/bookingDetailsSlice'
import {
  selectAlcoholConsumed,
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
} from 'app/screens/NewBooking/newBookingSelectors'
import { selectSpaceRentalBooking } from 'app/screens/NewBooking/quoteSelectors'
import { worker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { bookingContractsApi } from './bookingContractsRequests'
import { IdentityVerificationSubject$ } from './identityVerificationSubject'

/** Asks whether the guest has to prove who they are before they book. */
export const getGuestNeedsVerificationRequest = worker(
  'getGuestNeedsVerification',
  function* () {
    const listing = yield* select(selectActiveListing)
    const { data: answer } = yield* call(bookingContractsApi.getGuestNeedsVerification, {
      sso_id: (yield* select(ssoIdSelector)) ?? '',
      listing_id: listing._id,
      alcohol_consumed: yield* select(selectAlcoholConsumed),
      activity: yield* select(selectPlanning),
      schedule: getSchedule(yield* select(selectInquiryDates)),
      booking: {
        ...(yield* select(selectSpaceRentalBooking)),
        number_of_guests: yield* select(selectNumOfGuests),
      },
    })
    const guestNeedsVerification = answer.data?.guest_needs_verification ?? false
    const canTryIdentity = answer.data?.metadata?.retry ?? true
    yield* put(updateGuestNeedsVerificationSuccessful({ canTryIdentity }))
    IdentityVerificationSubject$.next({ guestNeedsVerification, canTryIdentity })
  },
  updateGuestNeedsVerificationFailure,
)
