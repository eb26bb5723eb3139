/*
 * Loads and saves the user's billing address and tax record, and keeps the billing country up to
 * date during a booking. Each worker calls feeProfilesApi and puts a success or failure action.
 * Saves from a form go through addressWorker, which reports the outcome to the form and the user,
 * while saves from a booking run without a message. The booking worker does not call the server
 * itself: it puts a create request and relies on the outcome actions to learn when an earlier save
 * has ended.
 */
import { call, put, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { COUNTRY_CA } from 'app/basics/constants'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import {
  updateBillingAutoSaved,
  updateBillingUserUpdated,
  updateSelectedBillingCountry,
  updateSelectedBillingState,
  type processBilling,
} from 'app/records/bookingInProgress/billingSlice'
import {
  selectBillingUserUpdated,
  selectSelectedBillingCountry,
  selectSelectedBillingState,
} from 'app/records/bookingInProgress/newBookingSelectors'
import type { FeeProfile } from 'app/records/fees/feeProfile'
import {
  selectBillingAddressData,
  selectHasBillingFailed,
  selectIsPosting,
  selectVatAddressData,
} from 'app/records/fees/feesSelectors'
import {
  createBillingFailure,
  createBillingRequest,
  createBillingSuccess,
  fetchBillingFailure,
  fetchBillingSuccess,
  fetchVatFailure,
  fetchVatSuccess,
  updateBillingFailure,
  updateBillingSuccess,
  updateGuestBillingForOfferReview,
  type updateBillingRequest,
} from 'app/records/fees/feesSlice'
import {
  getSpaceCountryStatusFailure,
  getSpaceCountryStatusSuccess,
  selectIsSpaceCountryLoading,
  selectSpaceCountryStatus,
} from 'app/screens/NewBooking/spaceCountrySlice'
import { withDefaults } from 'app/services/forms/defaults'
import { formWorker, isOutcomeUnknown, type Rebase } from 'app/services/forms/formWorker'
import { quietWorker } from 'app/services/state/worker'
import { preferredLangSelector, ssoIdSelector } from 'app/session/userSelectors'
import { feeProfilesApi } from './feesRequests'
import { setDefaultCountryAndState } from './setDefaultCountryAndState'

/**
 * A failed request and a response that can't be parsed end alike in fetchBillingFailure, which
 * later stops processBillingWorker from saving a default.
 */
export function* fetchBillingAddress() {
  try {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(feeProfilesApi.fetchAddressApi, ssoId, 'BILLING' as const)
    yield* put(fetchBillingSuccess(data))
  } catch {
    // The screens that need the address show the error.
    yield* put(fetchBillingFailure())
  }
}

export const fetchVatAddress = quietWorker(
  'fetchVatAddress',
  function* () {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(feeProfilesApi.fetchAddressApi, ssoId, 'VAT' as const)
    yield* put(fetchVatSuccess(data))
  },
  () => fetchVatFailure(),
)

type Creation = ReturnType<typeof createBillingRequest>
type Update = ReturnType<typeof updateBillingRequest>

/** Creates a worker that saves the address of a billing form. */
const addressWorker = <A extends Creation | Update>(
  location: string,
  save: (action: A, rebase: Rebase) => Generator,
  errorKey: 'billing_create_error' | 'billing_update_error',
  fail: typeof createBillingFailure | typeof updateBillingFailure,
) =>
  formWorker(
    location,
    ({ payload }: A) => payload.form!,
    function* (action, rebase) {
      // The try covers only the save, so the success message and the booking update below run only
      // if nothing was thrown.
      try {
        yield* save(action, rebase)
      } catch (failure) {
        // Besides marking the failure, this action releases a processBillingWorker that is waiting
        // for the post to end.
        yield* put(fail())
        const error = localized(`account_edit.payments.${errorKey}`)
        // The error is returned rather than thrown, together with whether the server may have
        // stored the address despite the failure.
        return { error, isOutcomeUnknown: isOutcomeUnknown(failure) }
      }
      NotifyUser(localized('account_edit.payments.billing_update_successfull'), 'success')
      // Only a form opened for an offered booking carries this ID; otherwise there is no booking
      // to update.
      const { offeredBookingId: bookingId } = action.payload
      if (bookingId) yield* put(updateGuestBillingForOfferReview({ bookingId }))
    },
  )

/**
 * Shared by form and background saves. It catches nothing, so each caller decides how to report a
 * failure.
 */
function* createAddress({ payload }: Creation) {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const { data } = yield* call(feeProfilesApi.createAddressApi, ssoId, payload.billingPayload)
  yield* put(createBillingSuccess(data))
}

const createFormAddress = addressWorker(
  'createBillingAddress',
  createAddress,
  'billing_create_error',
  createBillingFailure,
)

export function* createBillingAddress(action: Creation) {
  // This check is what lets addressWorker assume that a creation has a form. Without one, a
  // failure only puts the failure action and shows no message.
  if (action.payload.form) return yield* createFormAddress(action)
  try {
    yield* createAddress(action)
  } catch {
    yield* put(createBillingFailure())
  }
}

export const updateBillingAddress = addressWorker(
  'updateBillingAddress',
  function* ({ payload: { feeProfileId, billingPayload } }: Update, rebase) {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    // The stored record is read again first, so that the update builds on what the server holds
    // now. If this read fails, nothing is sent.
    const { data: stored } = yield* call(feeProfilesApi.fetchAddressApi, ssoId, 'BILLING' as const)
    // The ID goes into the path and the completeness flag is the server's to set, so neither is
    // carried into the update. If the profile is no longer listed, the rest is an empty object.
    const { _id, has_full_address, ...now } = stored.find((one) => one._id === feeProfileId) ?? {}
    const address = withDefaults<FeeProfile>(rebase(now), billingPayload)
    const { data } = yield* call(feeProfilesApi.updateAddressApi, feeProfileId, address)
    yield* put(updateBillingSuccess(data))
  },
  'billing_update_error',
  updateBillingFailure,
)

/**
 * Failures belong here as much as successes: without them, a failed save would leave
 * processBillingWorker waiting.
 */
const postOutcomes = [
  createBillingSuccess,
  createBillingFailure,
  updateBillingSuccess,
  updateBillingFailure,
].map(({ type }) => type)

/**
 * Either outcome ends the wait. After a failure, the default can still come from the user's
 * locale.
 */
const spaceCountryOutcomes = [getSpaceCountryStatusSuccess, getSpaceCountryStatusFailure].map(
  ({ type }) => type,
)

const isEmpty = (record: object) => Object.keys(record).length === 0

/**
 * Saves the billing country in the background while a guest books. A guest without an address first gets a default
 * country, unless they have picked one. `BillingSection` then starts the worker again, which saves the default.
 */
export function* processBillingWorker({
  payload: { listingId },
}: ReturnType<typeof processBilling>) {
  // After the pending save there may be nothing left to save.
  if (yield* select(selectIsPosting)) yield* take(postOutcomes)
  const isOwnChoice = yield* select(selectBillingUserUpdated, listingId)
  // If loading has failed, the guest may have an address, which the country alone would replace.
  if (!isOwnChoice && (yield* select(selectHasBillingFailed))) return
  // The default country of a host is that of their spaces, which may still be loading.
  if (!isOwnChoice && (yield* select(selectIsSpaceCountryLoading)))
    yield* take(spaceCountryOutcomes)
  // These are read after both waits, so they include the result of a save that has just ended.
  const billing = yield* select(selectBillingAddressData)
  const vat = yield* select(selectVatAddressData)
  const country = yield* select(selectSelectedBillingCountry, listingId)
  const state = yield* select(selectSelectedBillingState, listingId)
  // Either record is enough to rule out a default, so a guest with only a tax record gets none.
  const hasNone = isEmpty(billing) && isEmpty(vat)

  if (hasNone && !isOwnChoice) {
    const defaults = setDefaultCountryAndState(
      yield* select(preferredLangSelector),
      yield* select(selectSpaceCountryStatus),
    )
    if (!defaults.country) {
      reportFailure('processBillingWorker', new Error('No country to send the bills to'))
      return
    }
    // The country and state constants keep the values read above. On the first run, country is
    // still unset, so the check below returns, and the next run finds the default in the store.
    yield* put(updateSelectedBillingCountry({ listingId, country: defaults.country }))
    // Only a Canadian default can have a zone, and only if the user's first space names its
    // province.
    const zone = defaults.state?.at(0)
    if (zone) yield* put(updateSelectedBillingState({ listingId, state: zone }))
  }

  const isCanadian = country?.code === COUNTRY_CA
  // Canada needs a province and other countries only themselves. A guest who has an address and
  // has made no choice also stops here, so their address is left alone.
  if (!(isCanadian ? state : country) || !(isOwnChoice || hasNone)) return
  // With CA and ON stored, picking CA and QC differs in the province and is saved. With US stored,
  // picking US again is not, as the state counts only for Canada.
  const isSaved =
    billing.country === country?.code && (!isCanadian || billing.state === state?.code)
  if (isSaved) return
  const billingPayload = {
    type: 'BILLING',
    obj_state: 'ACTIVE',
    fromCheckout: true,
    country: country?.code,
    ...(isCanadian && { state: state?.code }),
  }
  // With no form in the payload, createBillingAddress takes its branch without messages, so the
  // guest's booking isn't interrupted.
  yield* put(createBillingRequest({ billingPayload }))
  yield* put(updateBillingAutoSaved({ listingId }))
  yield* put(updateBillingUserUpdated({ listingId }))
}
