import { spawn as spawnEffect, takeEvery, takeLeading } from 'redux-saga/effects'
import { all, call, delay, spawn } from 'typed-redux-saga'
import { TrackUserLogout } from 'app/analytics/accountEvents'
import { TrackPushNotificationsAnswer } from 'app/analytics/appEvents'
import { ForgetUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import { record, text } from 'app/basics/schema'
import { logOutOfFacebook } from 'app/platform/accounts/facebook'
import { getPushSubscriptionId } from 'app/platform/device/push'
import { logOutOfHelpDesk } from 'app/platform/helpDesk/helpDesk'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { googleLogout, googleOneTapLogout } from 'app/screens/Auth/googleSignOut'
import { classifyError } from 'app/services/server/classifyError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { hasPendingWrites } from 'app/services/server/pendingWrites'
import { getRequest } from 'app/services/server/request'
import { bearer, endSessionEverywhere, storedSession } from 'app/services/session/session'
import {
  addTokenToRevoke,
  readTokensToRevoke,
  removeTokenToRevoke,
} from 'app/services/session/tokensToRevoke'
import { pollUntil } from 'app/services/state/pollUntil'
import { logoutFromOneSignal } from 'app/session/push'
import { sessionEnded } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'

/** The answers to the question whether notifications may be sent. */
const PushPermissionAnswer = {
  Granted: 'granted',
  Declined: 'declined',
  LogoutDeclined: 'logout declined',
} as const

/** Ends a session on the server by its own token, as the device has forgotten it. False when nobody hears. */
async function logoutApiRequest(accessToken: string) {
  try {
    const oneSignalPush = await getPushSubscriptionId()
    const { data } = await getRequest({
      endpoint: Endpoints.Logout,
      query: oneSignalPush ? { push_subscription_id: oneSignalPush } : undefined,
      options: { useAccessToken: false, authToken: bearer(accessToken), retryCount: 0 },
    })
    const { message } = parseOrThrow(record({ message: text() }), data)
    if (message !== 'Logged Out') throw new Error(message)
    return true
  } catch (error) {
    reportFailure('logoutRequest', error)
    return classifyError(error) !== 'outcomeUnknown'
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
  leave('forgetUser', ForgetUser),
]

/** The next user must not find the former one's account, conversations or notifications. */
export function* leaveServices() {
  yield* all(services.map((leaveService) => call(leaveService)))
}

const untilSaved = (steps: { every: number; times: number }) =>
  pollUntil(steps, function* () {
    return !hasPendingWrites()
  })

/**
 * Goes on until the server has heard of it. After ten minutes the next start of the app goes on: the token may
 * have run out, which the server answers as it does a fault of its own.
 */
function* endOnServer(accessToken: string) {
  const isHeard = yield* pollUntil({ every: 30_000, times: 20 }, function* () {
    return yield* call(logoutApiRequest, accessToken)
  })
  if (isHeard) yield* call(removeTokenToRevoke, accessToken)
}

/** A slow save still needs the session that the server is asked to end. */
function* endSessionOnServer(accessToken: string) {
  yield* call(addTokenToRevoke, accessToken)
  yield* untilSaved({ every: 500, times: 60 })
  yield* call(endOnServer, accessToken)
}

/** The sign-outs that no server has heard of before the app was closed. */
function* endFormerSessions() {
  const tokens = yield* call(readTokensToRevoke)
  yield* all(tokens.map((token) => call(endOnServer, token)))
}

/**
 * What is being saved gets a moment to end, with all its steps. Then the device forgets the user. The
 * server is told beside it, whatever it answers and when.
 */
function* logoutSagaWorker() {
  // What has waited for the user to leave, such as a removal that could be undone, begins first.
  yield* delay(0)
  yield* untilSaved({ every: 50, times: 30 })
  const session = yield* call(storedSession)
  if (session.accessToken) yield* spawn(endSessionOnServer, session.accessToken)
  TrackUserLogout(session.ssoid)
  TrackPushNotificationsAnswer(PushPermissionAnswer.LogoutDeclined)
  yield* call(endSessionEverywhere)
}

export const logoutWatchers: Watchers = [
  spawnEffect(endFormerSessions),
  // Refused terms and a deleted account ask for it too, not only the button.
  takeLeading(logoutRequest, logoutSagaWorker),
  takeEvery(sessionEnded, leaveServices),
]
