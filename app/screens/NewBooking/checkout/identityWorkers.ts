/*
 * Runs the identity check of a guest as three separate workers: one asks whether a check is
 * needed, one opens a session for it, and one polls for its result. Each is bound to a booking
 * draft, and its outcome is wrapped in forDraft with the id it started with, so it is filed under
 * that draft. The terms sent are those of a host's offer if there is one, and otherwise are
 * gathered from the draft by selectNewTerms.
 */
import { call, put, select } from 'typed-redux-saga'
import { device } from 'app/platform/device/device'
import { getSchedule } from 'app/records/bookings/bookingSchedule'
import { selectListing } from 'app/records/listings/listingSelectors'
import { forDraft, selectDraftListingId } from 'app/screens/NewBooking/bookingDrafts'
import { draftWorker } from 'app/screens/NewBooking/draftWorker'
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
  selectOfferedTerms,
  selectPlanning,
} from 'app/screens/NewBooking/newBookingSelectors'
import { selectSpaceRentalBooking } from 'app/screens/NewBooking/quoteSelectors'
import { pollUntil } from 'app/services/state/pollUntil'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { bookingContractsApi, type BookingTerms } from './bookingContractsRequests'
import { identityApi } from './identityRequests'
import { IdentityVerificationSubject$ } from './IdentityVerificationSubject'

/** What the guest is about to book. */
const selectNewTerms = (state: RootState): BookingTerms => ({
  listing_id: selectDraftListingId(state),
  alcohol_consumed: selectAlcoholConsumed(state),
  activity: selectPlanning(state),
  schedule: getSchedule(selectInquiryDates(state)),
  booking: { ...selectSpaceRentalBooking(state), number_of_guests: selectNumOfGuests(state) },
})

/** Asks whether the guest has to prove who they are before they book, or accept an offer. */
export const getGuestNeedsVerificationRequest = draftWorker(
  'getGuestNeedsVerification',
  function* (draftId, { payload }: ReturnType<typeof updateGuestNeedsVerificationRequest>) {
    // A payload carries terms that are already fixed, such as those of an offer. Without one, the
    // terms are read from the draft at this moment.
    const terms = payload ?? (yield* select(selectNewTerms))
    const sso_id = (yield* select(ssoIdSelector)) ?? ''
    const { data: answer } = yield* call(bookingContractsApi.getGuestNeedsVerification, {
      sso_id,
      ...terms,
    })
    const guestNeedsVerification = answer.data?.guest_needs_verification ?? false
    // A missing retry flag counts as permission to try, so only an explicit false rules it out.
    const canTryIdentity = answer.data?.metadata?.retry ?? true
    // The store is updated before the subject emits, so a subscriber that reads the store finds
    // canTryIdentity in place. guestNeedsVerification is passed on through the subject alone and
    // is not part of the action.
    yield* put(forDraft(draftId, updateGuestNeedsVerificationSuccessful({ canTryIdentity })))
    IdentityVerificationSubject$.next({ guestNeedsVerification, canTryIdentity })
  },
  updateGuestNeedsVerificationFailure,
)

/** Opens a check at the payment service, for what the guest is about to book or to accept. */
export const createIdentitySessionWorker = draftWorker(
  'createIdentitySessionRequest',
  function* (draftId) {
    // An offer takes precedence over the draft, because its terms are what the guest would accept.
    const terms = (yield* select(selectOfferedTerms)) ?? (yield* select(selectNewTerms))
    // The terms hold only the listing's id, while the session also needs its metro and country.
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
    yield* put(forDraft(draftId, createIdentitySessionSuccess(data)))
  },
  createIdentitySessionFailure,
)

/** Asks for the result of a check until that is final. */
export const pollIdentitySessionWorker = draftWorker(
  'pollIdentitySessionRequest',
  function* (draftId) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    // Fifteen rounds at intervals of 2000 ms give the guest's check about half a minute to become
    // final.
    const checked = yield* pollUntil({ every: 2000, times: 15 }, function* () {
      const { data: session } = yield* call(identityApi.getIdentitySession, ssoId)
      // Yields the session itself once its status is final, and false otherwise, which keeps the
      // polling going. A missing status counts as not final.
      return [VERIFIED, 'failed'].includes(session.verification_status ?? '') && session
    })
    // Success here means that a final result arrived, not that the guest passed: a session with
    // the status 'failed' takes this path too. The failure action stands for running out of
    // rounds.
    const outcome = checked
      ? pollIdentitySessionSuccess(checked)
      : pollIdentitySessionFailure('timeout')
    yield* put(forDraft(draftId, outcome))
  },
  pollIdentitySessionFailure,
)
