/*
 * Runs the smaller requests around a profile: terms, account deletion, push settings, the push
 * token and referrals. The workers call `profileApi` and put the outcome into the store. All but
 * `deleteAccountWorker`, which catches its own errors, are wrapped in `quietWorker`, some with a
 * last argument that makes the failure action. Declining the terms and deleting the account both
 * end in `logoutRequest`, after the request that needs the session.
 */
import { call, delay, put, race, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { localized } from 'app/i18n/localized'
import { ReadableError } from 'app/i18n/ReadableError'
import { device } from 'app/platform/device/device'
import { getPushSubscriptionId, getPushUserId } from 'app/platform/device/push'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { profileApi } from 'app/services/profile/profileApi'
import { inTurn } from 'app/services/state/inTurn'
import { quietWorker } from 'app/services/state/worker'
import type { ReferralDetail } from 'app/services/profile/profile'
import {
  profilesMeSelector,
  profilesSsoIdSelector,
  selectPushPermissions,
  selectTosIdentifier,
} from 'app/session/profileSelectors'
import {
  getProfileReferralsFailure,
  getProfileReferralsSuccess,
  getReferralDetailFailure,
  getReferralDetailSuccess,
  readPushPermissions,
  setPushPermissionsSuccess,
  setTosText,
  settlePushPermissions,
  termsOfServiceError,
  type getProfileReferrals,
  type getReferralDetailRequest,
  type setProfileTermsAccepted,
  type setPushPermissions,
} from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Terms that wait for the user's answer open their screen. */
export const getTermsWorker = quietWorker(
  'getProfileTermsStatus',
  function* () {
    const { data } = yield* call(profileApi.getProfileTermsStatus)
    // Only the first record is used. If there is none, nothing is put and no screen opens.
    const terms = data?.data?.[0]
    if (terms) yield* put(setTosText({ id: terms._id, tosText: terms.metadata?.change_log }))
  },
  () => termsOfServiceError(),
)

/** How long a refusal of the terms may take before the user is signed out all the same. */
const REFUSAL_TIME = 1000

/** Whoever declines the terms is signed out, once the refusal has been sent as that user. */
export const answerTermsWorker = quietWorker(
  'setProfileTermsAccepted',
  function* ({ payload }: ReturnType<typeof setProfileTermsAccepted>) {
    const id = (yield* select(selectTosIdentifier)) ?? ''
    const answer = profileApi.setProfileExperienceStatus({ id, payload })
    // The request is already running here; the branches differ in how they wait for it. Accepting
    // has no time limit, and an error goes on to the failure action.
    if (payload) {
      yield* call(() => answer)
    } else {
      // The `catch` is on the promise and not around the `race`, so a refusal that fails after the
      // time limit is still reported. A failure within the limit doesn't stop the sign-out either.
      const refusal = answer.catch((error) => reportFailure('setProfileTermsAccepted', error))
      // An answer after 300 ms signs the user out at 300 ms. One that takes 4000 ms signs them out
      // at 1000 ms, while the request itself goes on.
      yield* race([call(() => refusal), delay(REFUSAL_TIME)])
      yield* put(logoutRequest())
    }
  },
  () => termsOfServiceError(),
)

/** The page that asked is closed by now: whoever thinks the account is going must hear that it isn't. */
export function* deleteAccountWorker() {
  try {
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    yield* call(profileApi.deleteAccountApi, { ssoId })
    // Reached only if the deletion request succeeded. After an error the user stays signed in.
    yield* put(logoutRequest())
  } catch (error) {
    reportFailure('requestAccountDeletion', error)
    NotifyUser(localized('common.exceptions.something_went_wrong'), 'danger', 5000)
  }
}

export const savePushPermissionsWorker = quietWorker(
  'updateNotificationSettings',
  function* ({ payload }: ReturnType<typeof setPushPermissions>) {
    const ssoId = yield* select(ssoIdSelector)
    if (!ssoId) return
    // Read before waiting for a turn, because `isLatest` compares by reference with the settings
    // as they were when this choice was made.
    const shown = yield* select(selectPushPermissions)
    // All choices are sent, in their order; a later one tells its own outcome.
    const isLatest = (state: RootState) => selectPushPermissions(state) === shown
    try {
      // Reading and writing share one turn. Otherwise two quick choices could start from the same
      // server state, and the second write would undo the first.
      yield* inTurn('push permissions', function* () {
        // Another device may have changed the others since.
        const { data } = yield* call(profileApi.getProfileApiRequest, true, ssoId)
        // The payload comes last and wins. If the server has all three on and the payload is `{
        // alerts: false }`, alerts are sent as off and the other two as on.
        const { alerts, inspire, transactional } = { ...readPushPermissions(data), ...payload }
        const push_permissions = {
          marketing_alerts: Boolean(alerts),
          marketing_inspire: Boolean(inspire),
          transactional: Boolean(transactional),
        }
        yield* call(profileApi.updatePushTokenApi, ssoId, { type: device.osName, push_permissions })
        yield* put(setPushPermissionsSuccess(push_permissions))
      })
    } catch (error) {
      const stored = (yield* select(profilesMeSelector))?.push_permissions
      // The first choice is the app's own, made for somebody who has none.
      if (stored && (yield* select(isLatest))) tellFailure()
      throw error
    } finally {
      // An earlier choice must not settle the state while a later one is still waiting. This also
      // runs after the error is thrown on.
      if (yield* select(isLatest)) yield* put(settlePushPermissions())
    }
  },
)

export const uploadPushTokenWorker = quietWorker('uploadPushToken [ios]', function* () {
  const ssoId = yield* select(ssoIdSelector)
  const push_onesignal_id = yield* call(getPushUserId)
  const push_subscription_id = yield* call(getPushSubscriptionId)
  // The token is sent only with a user and both ids; a missing one ends the worker quietly.
  if (!ssoId || !push_onesignal_id || !push_subscription_id) return
  const ids = { type: device.osName, push_subscription_id, push_onesignal_id }
  yield* call(profileApi.updatePushTokenApi, ssoId, ids)
})

export const getReferralsWorker = quietWorker(
  'getReferralsRequest',
  function* ({ payload }: ReturnType<typeof getProfileReferrals>) {
    const ssoId = yield* select(profilesSsoIdSelector)
    // Throws instead of returning, so that the request ends in `getProfileReferralsFailure`.
    if (!ssoId) throw new Error('No profile')
    const { data } = yield* call(profileApi.getProfileReferralsApi, payload?.SSOid ?? ssoId)
    yield* put(getProfileReferralsSuccess({ data, ssoId }))
  },
  () => getProfileReferralsFailure(),
)

/** Finds who made the referral that somebody follows. */
export const getReferralDetailWorker = quietWorker(
  'getReferralDetailRequest',
  function* ({ payload }: ReturnType<typeof getReferralDetailRequest>) {
    const answer = yield* call(profileApi.getReferralDetailFromIDApi, payload.referralId)
    const referral: ReferralDetail = answer.data
    const creator = referral?.created_by_sso_id
    // Without a creator there is no profile to load, so the referral counts as failed.
    if (!creator) {
      throw new ReadableError(localized('common.profiles.exceptions.invalid_response_for_referral'))
    }
    // Someone who isn't signed in can follow a referral too, so this only decides how the profile
    // is requested.
    const isAuthorized = yield* select(selectIsAuthorized)
    const { data: profile } = yield* call(profileApi.getProfileApiRequest, isAuthorized, creator)
    // The referral is stored together with its creator's profile. If that second request fails,
    // nothing of the referral is stored.
    yield* put(getReferralDetailSuccess({ data: { ...referral, profile } }))
  },
  (message) => getReferralDetailFailure({ message }),
)
