/*
 * Talks to the server about a guest's identity in three workers: one asks whether a check is
 * needed, one creates a session, and one polls for the verdict. They take the guest's id and the
 * terms of the booking from the store and put the outcome back as actions, with the last argument
 * of `quietWorker` building the failure action. The workers don't call each other. A created
 * session reaches the sheet through the store, and the completed sheet requests the polling.
 */
import { call, put, select } from 'typed-redux-saga'
import { device } from 'app/platform/device/device'
import {
  createIdentitySessionFailure,
  createIdentitySessionSuccess,
  guestVerified,
  pollIdentitySessionFailure,
  pollIdentitySessionSuccess,
  type createIdentitySessionRequest,
  type pollIdentitySessionRequest,
  type updateGuestNeedsVerificationRequest,
  updateGuestNeedsVerificationFailure,
  updateGuestNeedsVerificationSuccessful,
  type BookingTerms,
} from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  selectAlcoholConsumed,
  selectInquiryDates,
  selectNumOfGuests,
  selectOfferedTerms,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { selectSpaceRentalBooking } from 'app/records/bookingInProgress/quoteSelectors'
import { getSchedule } from 'app/records/bookings/bookingSchedule'
import { selectListing } from 'app/records/listings/listingSelectors'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { VERIFIED } from 'app/screens/NewBooking/identityChecks'
import { pollUntil } from 'app/services/state/pollUntil'
import { quietWorker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { identityApi } from './identityRequests'
import { IdentityVerificationSubject$ } from './IdentityVerificationSubject'

/** The terms of the booking in progress. */
const selectNewTerms = (state: RootState, listingId: string): BookingTerms => ({
  listing_id: listingId,
  alcohol_consumed: selectAlcoholConsumed(state, listingId),
  activity: selectPlanning(state, listingId),
  schedule: getSchedule(selectInquiryDates(state, listingId)),
  booking: {
    ...selectSpaceRentalBooking(state, listingId),
    number_of_guests: selectNumOfGuests(state, listingId),
  },
})

/** Checks whether the guest has to verify their identity before they book or accept an offer. */
export const getGuestNeedsVerificationRequest = quietWorker(
  'getGuestNeedsVerification',
  function* ({ payload }: ReturnType<typeof updateGuestNeedsVerificationRequest>) {
    const { listingId, offered } = payload
    // The terms of an offer take precedence, and the booking in progress is read only when there
    // are none.
    const terms = offered ?? (yield* select(selectNewTerms, listingId))
    const sso_id = (yield* select(ssoIdSelector)) ?? ''
    const { data: response } = yield* call(bookingContractsApi.getGuestNeedsVerification, {
      sso_id,
      ...terms,
    })
    // A reply without data lets the guest go on: no verification is needed, and another attempt
    // counts as allowed.
    const guestNeedsVerification = response.data?.guest_needs_verification ?? false
    const canTryIdentity = response.data?.metadata?.retry ?? true
    // The store is updated before the subject emits, so a subscriber reacting to the event can
    // already rely on it. The need for verification itself travels through the subject alone and
    // isn't part of this action.
    yield* put(updateGuestNeedsVerificationSuccessful({ listingId, canTryIdentity }))
    IdentityVerificationSubject$.next({ listingId, guestNeedsVerification, canTryIdentity })
  },
  (message, { payload: { listingId } }) =>
    updateGuestNeedsVerificationFailure({ listingId, message }),
)

/** Creates an identity check at the payment service, for the booking in progress or the offer. */
export const createIdentitySessionWorker = quietWorker(
  'createIdentitySessionRequest',
  function* ({ payload: { listingId } }: ReturnType<typeof createIdentitySessionRequest>) {
    // An offer carries its own `listing_id`, so the listing is looked up by the terms and not by
    // the payload. That keeps `metro` and `country` in line with `trigger_id`.
    const terms =
      (yield* select(selectOfferedTerms, listingId)) ?? (yield* select(selectNewTerms, listingId))
    const listing = yield* select(selectListing, terms.listing_id)
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(identityApi.createIdentitySession, ssoId, {
      trigger_id: terms.listing_id,
      alcohol: terms.alcohol_consumed,
      metro: listing.metro,
      country: listing.country,
      schedule: terms.schedule,
      orderType: device.osName,
    })
    // Filed under the listing of the request, even if the terms name another one, because the
    // screen selects its session by that id.
    yield* put(createIdentitySessionSuccess({ listingId, session: data }))
  },
  (message, { payload: { listingId } }) => createIdentitySessionFailure({ listingId, message }),
)

/** Polls the identity check until its result is final. */
export const pollIdentitySessionWorker = quietWorker(
  'pollIdentitySessionRequest',
  function* ({ payload: { listingId } }: ReturnType<typeof pollIdentitySessionRequest>) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    // Gives up after 15 tries, 2 seconds apart, which is about half a minute. A try that returns
    // false leads to the next one, and a returned session ends the polling.
    const checked = yield* pollUntil({ every: 2000, times: 15 }, function* () {
      const { data: session } = yield* call(identityApi.getIdentitySession, ssoId)
      // A session without a status, or with any status besides these two, counts as unfinished.
      return [VERIFIED, 'failed'].includes(session.verification_status ?? '') && session
    })
    if (!checked) {
      // Running out of time ends in the same failure action as a request that throws.
      yield* put(pollIdentitySessionFailure({ listingId, message: 'timeout' }))
    } else if (checked.verification_status === VERIFIED) {
      // Carries no `listingId`, since being verified is a fact about the guest: a screen open for
      // another booking shows the success too. A failed check, in contrast, is recorded only for
      // the listing it was made for.
      yield* put(guestVerified({ session: checked }))
    } else {
      yield* put(pollIdentitySessionSuccess({ listingId, session: checked }))
    }
  },
  (message, { payload: { listingId } }) => pollIdentitySessionFailure({ listingId, message }),
)
