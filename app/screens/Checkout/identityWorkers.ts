/*
 * Finds out whether a guest has to prove their identity, opens the check, and polls for its
 * result. Each worker gathers what it needs from the store, makes one request, and puts the
 * outcome back as an action. The answer to the first question also goes out through
 * `IdentityVerificationSubject$`, for listeners that wait for it outside the store. Polling is a
 * chain of short runs, with the number of earlier ones kept in the store.
 */
import { call, delay, put, select } from 'typed-redux-saga'
import { device } from 'app/platform/device/device'
import { getSchedule } from 'app/screens/Bookings/bookingSchedule'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { selectOfferAlcoholConsumed } from 'app/screens/CustomOffer/customOfferSelectors'
import { selectContractSnapshot } from 'app/screens/ManageBooking/manageBookingSelectors'
import {
  createIdentitySessionFailure,
  createIdentitySessionSuccess,
  pollIdentitySessionFailure,
  pollIdentitySessionSuccess,
  repeatPollIdentitySessionRequest,
  type updateGuestNeedsVerificationRequest,
  updateGuestNeedsVerificationFailure,
  updateGuestNeedsVerificationSuccessful,
} from 'app/screens/NewBooking/bookingDetailsSlice'
import { SpaceTypeVariant } from 'app/screens/NewBooking/bookingInformation'
import { IDV_POLLING_INTERVAL, VERIFIED } from 'app/screens/NewBooking/identityChecks'
import {
  selectAlcoholConsumed,
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
  selectPollingTicks,
} from 'app/screens/NewBooking/newBookingSelectors'
import { selectSpaceRentalBooking } from 'app/screens/NewBooking/quoteSelectors'
import { worker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { bookingContractsApi } from './bookingContractsRequests'
import { identityApi } from './identityRequests'
import { IdentityVerificationSubject$ } from './IdentityVerificationSubject'

/** Milliseconds after which a result that is still open counts as lost. */
const IDV_POLLING_LIMIT = 30000

/** What the guest is about to book. */
const selectNewTerms = (state: RootState) => ({
  alcohol_consumed: selectAlcoholConsumed(state),
  activity: selectPlanning(state),
  schedule: getSchedule(selectInquiryDates(state)),
  booking: { ...selectSpaceRentalBooking(state), number_of_guests: selectNumOfGuests(state) },
})

/** What the host offers in the open booking. */
function selectOfferedTerms(state: RootState) {
  // Only the rental contract carries the terms that matter here. Without one, or before the
  // contracts are loaded, the result is an empty activity, an empty schedule and 0 guests;
  // spreading an undefined booking adds nothing and doesn't throw.
  const { contracts } = selectContractSnapshot(state)
  const rental = contracts?.find(({ type }) => type === SpaceTypeVariant.Rental)
  const booking = rental?.meta?.booking
  return {
    alcohol_consumed: selectOfferAlcoholConsumed(state),
    activity: booking?.tags?.activity ?? '',
    schedule: booking?.schedule ?? [],
    booking: { ...booking, number_of_guests: booking?.number_of_guests ?? 0 },
  }
}

/** Asks whether the guest has to prove who they are before they book, or accept an offer. */
export const getGuestNeedsVerificationRequest = worker(
  'getGuestNeedsVerification',
  function* ({ payload: isOffer }: ReturnType<typeof updateGuestNeedsVerificationRequest>) {
    // The payload picks the source of the terms: the host's offer when it is truthy, otherwise
    // what the guest has entered. Both selectors return the same four fields, so the request is
    // built alike for either.
    const { _id: listing_id } = yield* select(selectActiveListing)
    const sso_id = (yield* select(ssoIdSelector)) ?? ''
    const terms = yield* select((state: RootState) =>
      isOffer ? selectOfferedTerms(state) : selectNewTerms(state),
    )
    const { data: answer } = yield* call(bookingContractsApi.getGuestNeedsVerification, {
      sso_id,
      listing_id,
      ...terms,
    })
    // The first `data` is the response body, the second a field in it. An answer that leaves out
    // both values means that no verification is needed and that trying is allowed, so an empty
    // body lets the guest go on.
    const guestNeedsVerification = answer.data?.guest_needs_verification ?? false
    const canTryIdentity = answer.data?.metadata?.retry ?? true
    // The store is updated before the subject speaks, so a listener that reads the store finds
    // `canTryIdentity` already there. If the request throws, neither line is reached and the
    // subject stays silent.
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
    // The selects inside the argument are run one after another before the call is made, so the
    // request describes the booking as it stands at that moment. The terms are those the guest
    // entered, not those of an offer.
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

/** Asks for the result, and has itself started anew while that is open. */
export const pollIdentitySessionWorker = worker(
  'pollIdentitySessionRequest',
  function* () {
    // Counts this request along with the ticks in the store. The chain relies on that number
    // growing between runs, or the limit below would never be reached.
    const asked = (yield* select(selectPollingTicks)) + 1
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data: session } = yield* call(identityApi.getIdentitySession, ssoId)
    // Both a verified and a failed check are final and go out as success, since success here means
    // that a result came. Whoever reads the session has to look at its status to tell them apart.
    if ([VERIFIED, 'failed'].includes(session.verification_status ?? '')) {
      yield* put(pollIdentitySessionSuccess(session))
    } else if (asked * IDV_POLLING_INTERVAL >= IDV_POLLING_LIMIT) {
      // The limit is measured in requests times interval, not by a clock. Were the interval 5000,
      // the sixth open answer would give 6 * 5000 = 30000 and end the polling. The time the
      // requests themselves take isn't counted, so the real wait can be longer.
      yield* put(pollIdentitySessionFailure('timeout'))
    } else {
      // The worker ends after asking to be repeated instead of looping. The wait comes before that
      // action, so a cancelled worker doesn't ask for another round.
      yield* delay(IDV_POLLING_INTERVAL)
      yield* put(repeatPollIdentitySessionRequest())
    }
  },
  pollIdentitySessionFailure,
)
