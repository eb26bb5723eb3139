import { call, put, select } from 'typed-redux-saga'
import { device } from 'app/platform/device/device'
import { getSchedule } from 'app/records/bookings/bookingSchedule'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import {
  createIdentitySessionFailure,
  createIdentitySessionSuccess,
  pollIdentitySessionFailure,
  pollIdentitySessionSuccess,
  type updateGuestNeedsVerificationRequest,
  updateGuestNeedsVerificationFailure,
  updateGuestNeedsVerificationSuccessful,
} from 'app/screens/NewBooking/bookingDetailsSlice'
import { VERIFIED } from 'app/screens/NewBooking/identityChecks'
import {
  selectAlcoholConsumed,
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
} from 'app/screens/NewBooking/newBookingSelectors'
import { selectSpaceRentalBooking } from 'app/screens/NewBooking/quoteSelectors'
import { pollUntil } from 'app/services/state/pollUntil'
import { worker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { bookingContractsApi, type BookingTerms } from './bookingContractsRequests'
import { identityApi } from './identityRequests'
import { IdentityVerificationSubject$ } from './IdentityVerificationSubject'

/** What the guest is about to book. */
const selectNewTerms = (state: RootState): BookingTerms => ({
  listing_id: selectActiveListing(state)._id,
  alcohol_consumed: selectAlcoholConsumed(state),
  activity: selectPlanning(state),
  schedule: getSchedule(selectInquiryDates(state)),
  booking: { ...selectSpaceRentalBooking(state), number_of_guests: selectNumOfGuests(state) },
})

/** Asks whether the guest has to prove who they are before they book, or accept an offer. */
export const getGuestNeedsVerificationRequest = worker(
  'getGuestNeedsVerification',
  function* ({ payload: offered }: ReturnType<typeof updateGuestNeedsVerificationRequest>) {
    const terms = offered ?? (yield* select(selectNewTerms))
    const sso_id = (yield* select(ssoIdSelector)) ?? ''
    const { data: answer } = yield* call(bookingContractsApi.getGuestNeedsVerification, {
      sso_id,
      ...terms,
    })
    const guestNeedsVerification = answer.data?.guest_needs_verification ?? false
    const canTryIdentity = answer.data?.metadata?.retry ?? true
    yield* put(updateGuestNeedsVerificationSuccessful({ canTryIdentity }))
    IdentityVerificationSubject$.next({ guestNeedsVerification, canTryIdentity })
  },
  updateGuestNeedsVerificationFailure,
)

/** Opens a check at the payment service, for the booking in progress. */
export const createIdentitySessionWorker = worker(
  'createIdentitySessionRequest',
  function* () {
    const listing = yield* select(selectActiveListing)
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(identityApi.createIdentitySession, ssoId, {
      trigger_id: listing._id,
      alcohol: yield* select(selectAlcoholConsumed),
      metro: listing.metro,
      country: listing.country,
      schedule: getSchedule(yield* select(selectInquiryDates)),
      orderType: device.osName,
    })
    yield* put(createIdentitySessionSuccess(data))
  },
  createIdentitySessionFailure,
)

/** Asks for the result of a check until that is final. */
export const pollIdentitySessionWorker = worker(
  'pollIdentitySessionRequest',
  function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const checked = yield* pollUntil({ every: 2000, times: 15 }, function* () {
      const { data: session } = yield* call(identityApi.getIdentitySession, ssoId)
      return [VERIFIED, 'failed'].includes(session.verification_status ?? '') && session
    })
    yield* put(
      checked ? pollIdentitySessionSuccess(checked) : pollIdentitySessionFailure('timeout'),
    )
  },
  pollIdentitySessionFailure,
)
