import { takeLatest } from 'redux-saga/effects'
import { call, put } from 'typed-redux-saga'
import { TrackUserLogout } from 'app/analytics/accountEvents'
import { TrackPushNotificationsAnswer } from 'app/analytics/appEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { logOutOfFacebook } from 'app/platform/accounts/facebook'
import { logOutOfHelpDesk } from 'app/platform/helpDesk/helpDesk'
import { getPushSubscriptionId, logOutOfPush } from 'app/platform/device/push'
import { deleteCredentials } from 'app/screens/Account/userSlice'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { googleLogout, googleOneTapLogout } from 'app/screens/Auth/googleSignOut'
import { resetAllBoards } from 'app/screens/Boards/allBoardsSlice'
import { resetBoardForm } from 'app/screens/Boards/boardFormSlice'
import { resetBoard } from 'app/screens/Boards/boardSlice'
import { resetInvite } from 'app/screens/Boards/inviteSlice'
import { resetListingComments } from 'app/screens/Boards/listingCommentsSlice'
import { resetBoardReactions } from 'app/screens/Boards/reactionsSlice'
import { resetFees } from 'app/screens/Checkout/feesSlice'
import { getMessageThreadsIdle } from 'app/screens/Messages/messagesSlice'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest } from 'app/services/server/request'
import { clearAccessTokenExpiration, EncryptedSession } from 'app/services/session/session'
import { getEnvUserSettingsRequest } from 'app/session/envSlice'
import { deleteProfileMe, resetCreditCards, resetProfileLoading } from 'app/session/profilesSlice'
import type { Watchers } from 'app/session/watchers'

/** The answers to the question whether notifications may be sent. */
export const PushPermissionAnswer = {
  Granted: 'granted',
  Declined: 'declined',
  LogoutDeclined: 'logout declined',
} as const

export async function logoutApiRequest({ oneSignalPush }: { oneSignalPush?: string | null }) {
  try {
    const { data } = await getRequest<{ message?: string }>({
      endpoint: Endpoints.Logout,
      query: oneSignalPush ? { push_subscription_id: oneSignalPush } : undefined,
    })
    if (data?.message !== 'Logged Out') throw new Error(data?.message)
    logOutOfPush()
  } catch (error) {
    reportFailure('logoutRequest', error)
    throw new Error(localized('sign_up.auth.exceptions.something_went_wrong'))
  }
}

/** One service that can't be left keeps nobody from leaving the others. */
const leave = (name: string, signOut: () => Promise<unknown>) => async () => {
  try {
    await signOut()
  } catch (error) {
    reportFailure(`logoutSaga.${name}()`, error)
  }
}

export const logoutFromFacebook = leave('logoutFromFacebook', logOutOfFacebook)
export const logoutFromGoogle = leave('logoutFromGoogle', googleLogout)
export const logoutFromGoogleOneTap = leave('logoutFromGoogleOneTap', googleOneTapLogout)
export const logoutFromIntercom = leave('logoutFromIntercom', logOutOfHelpDesk)

/** Nothing of the former user stays in the store. */
export function* resetInstances() {
  yield* put(deleteCredentials())
  yield* put(deleteProfileMe())
  yield* put(resetCreditCards())
  yield* put(resetProfileLoading())
  yield* put(resetAllBoards())
  yield* put(resetBoardForm())
  yield* put(resetBoard())
  yield* put(resetBoardReactions())
  yield* put(resetListingComments())
  yield* put(resetInvite())
  yield* put(resetFees())
}

export function* updateInstances() {
  yield* put(getMessageThreadsIdle())
  yield* put(getEnvUserSettingsRequest())
}

/** A session that can't be read belongs to nobody, and is removed all the same. */
const storedUserId = () =>
  EncryptedSession.get().then(
    (session) => session?.ssoid ?? null,
    () => null,
  )

/** Whatever the server says, and even when a newer request cancels it, the device forgets the user. */
export function* logoutSagaWorker() {
  try {
    const oneSignalPush = yield* call(getPushSubscriptionId)
    yield* call(logoutApiRequest, { oneSignalPush })
    yield* call(logoutFromFacebook)
    yield* call(logoutFromGoogle)
    yield* call(logoutFromGoogleOneTap)
    yield* call(logoutFromIntercom)
  } catch (error) {
    reportFailure('logoutSaga', error)
  } finally {
    TrackUserLogout(yield* call(storedUserId))
    TrackPushNotificationsAnswer(PushPermissionAnswer.LogoutDeclined)
    yield* call(resetInstances)
    yield* call(updateInstances)
    yield* call([EncryptedSession, 'remove'])
    yield* call(clearAccessTokenExpiration)
    Navigate('TabStack', { screen: 'Search', params: { screen: 'LandingScreen' } })
  }
}

export const logoutWatcher: Watchers = [takeLatest(logoutRequest, logoutSagaWorker)]
