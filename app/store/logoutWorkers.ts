import { takeEvery, takeLeading } from 'redux-saga/effects'
import { all, call, spawn } from 'typed-redux-saga'
import { TrackUserLogout } from 'app/analytics/accountEvents'
import { TrackPushNotificationsAnswer } from 'app/analytics/appEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { logOutOfFacebook } from 'app/platform/accounts/facebook'
import { getPushSubscriptionId } from 'app/platform/device/push'
import { logOutOfHelpDesk } from 'app/platform/helpDesk/helpDesk'
import { logoutFromOneSignal } from 'app/screens/Account/push'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { googleLogout, googleOneTapLogout } from 'app/screens/Auth/googleSignOut'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest } from 'app/services/server/request'
import { isWriteUnderWay } from 'app/services/server/writesUnderWay'
import {
  endSessionEverywhere,
  getAccessToken,
  storedSession,
  type Session,
} from 'app/services/session/session'
import { pollUntil } from 'app/services/state/pollUntil'
import { sessionEnded } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'

/** The answers to the question whether notifications may be sent. */
export const PushPermissionAnswer = {
  Granted: 'granted',
  Declined: 'declined',
  LogoutDeclined: 'logout declined',
} as const

/** Ends the session on the server, which is told by its own token: the device has forgotten it. */
export async function logoutApiRequest(session: Session) {
  try {
    const oneSignalPush = await getPushSubscriptionId()
    const { data } = await getRequest<{ message?: string }>({
      endpoint: Endpoints.Logout,
      query: oneSignalPush ? { push_subscription_id: oneSignalPush } : undefined,
      options: { useAccessToken: false, authToken: getAccessToken(session), retryCount: 0 },
    })
    if (data?.message !== 'Logged Out') throw new Error(data?.message)
  } catch (error) {
    reportFailure('logoutRequest', error)
  }
}

/** One service that can't be left keeps nobody from leaving the others. */
const leave = (name: string, signOut: () => unknown) => async () => {
  try {
    await signOut()
  } catch (error) {
    reportFailure(`logoutSaga.${name}()`, error)
  }
}

const services = [
  leave('logoutFromFacebook', logOutOfFacebook),
  leave('logoutFromGoogle', googleLogout),
  leave('logoutFromGoogleOneTap', googleOneTapLogout),
  leave('logoutFromIntercom', logOutOfHelpDesk),
  leave('logoutFromOneSignal', logoutFromOneSignal),
]

/** The next user must not find the former one's account, conversations or notifications. */
export function* leaveServices() {
  yield* all(services.map((leaveService) => call(leaveService)))
}

const untilSaved = (steps: { every: number; times: number }) =>
  pollUntil(steps, function* () {
    return !isWriteUnderWay()
  })

/** A slow save still needs the session that the server is asked to end. */
function* endSessionOnServer(session: Session) {
  yield* untilSaved({ every: 500, times: 60 })
  yield* call(logoutApiRequest, session)
}

/**
 * What is being saved gets a moment to end, with all its steps. Then the device forgets the user. The
 * server is told beside it, whatever it answers and when.
 */
export function* logoutSagaWorker() {
  yield* untilSaved({ every: 50, times: 30 })
  const session = yield* call(storedSession)
  if (session.accessToken) yield* spawn(endSessionOnServer, session)
  TrackUserLogout(session.ssoid)
  TrackPushNotificationsAnswer(PushPermissionAnswer.LogoutDeclined)
  yield* call(endSessionEverywhere)
}

export const logoutWatchers: Watchers = [
  takeLeading(logoutRequest, logoutSagaWorker),
  takeEvery(sessionEnded, leaveServices),
]
