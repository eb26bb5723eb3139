import { spawn as spawnEffect, takeEvery, takeLeading } from 'redux-saga/effects'
import { all, call, delay, select, spawn } from 'typed-redux-saga'
import { TrackUserLogout } from 'app/analytics/accountEvents'
import { TrackPushNotificationsAnswer } from 'app/analytics/appEvents'
import { ForgetUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import { object, string } from 'app/basics/schema'
import { logOutOfFacebook } from 'app/platform/accounts/facebook'
import { getPushSubscriptionId } from 'app/platform/device/push'
import { logOutOfHelpDesk } from 'app/platform/helpDesk/helpDesk'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { googleLogout, googleOneTapLogout } from 'app/screens/Auth/googleSignOut'
import { selectHasPendingSaves } from 'app/services/forms/formsSlice'
import { classifyError } from 'app/services/server/classifyError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { hasPendingWrites, isSignOutDelayed } from 'app/services/server/pendingWrites'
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

/** Ends a session on the server by its token: the device has deleted the session. False if the outcome is unknown. */
async function logoutApiRequest(accessToken: string) {
  try {
    const oneSignalPush = await getPushSubscriptionId()
    const { data } = await getRequest({
      endpoint: Endpoints.Logout,
      query: oneSignalPush ? { push_subscription_id: oneSignalPush } : undefined,
      options: { useAccessToken: false, authToken: bearer(accessToken), retryCount: 0 },
    })
    const { message } = parseOrThrow(object({ message: string() }), data)
    if (message !== 'Logged Out') throw new Error(message)
    return true
  } catch (error) {
    reportFailure('logoutRequest', error)
    return classifyError(error) !== 'outcomeUnknown'
  }
}

/** Wraps the sign-out of a service: an error is reported, and doesn't stop the sign-out of the others. */
const withErrorReport = (name: string, signOut: () => unknown) => async () => {
  try {
    await signOut()
  } catch (error) {
    reportFailure(`logoutSaga.${name}()`, error)
  }
}

const services = [
  withErrorReport('logoutFromFacebook', logOutOfFacebook),
  withErrorReport('logoutFromGoogle', googleLogout),
  withErrorReport('logoutFromGoogleOneTap', googleOneTapLogout),
  withErrorReport('logoutFromIntercom', logOutOfHelpDesk),
  withErrorReport('logoutFromOneSignal', logoutFromOneSignal),
  withErrorReport('forgetUser', ForgetUser),
]

/** The next user must not find the previous one's account, conversations or notifications. */
export function* signOutOfServices() {
  yield* all(services.map((signOutOfService) => call(signOutOfService)))
}

const untilSaved = (steps: { every: number; times: number }) =>
  pollUntil(steps, function* () {
    return !hasPendingWrites()
  })

/**
 * Polls until the outcome is known. After ten minutes it leaves the rest to the next start of the app: the token may
 * have expired, and the server's response to that looks like an internal error.
 */
function* revokeToken(accessToken: string) {
  const isDone = yield* pollUntil({ every: 30_000, times: 20 }, function* () {
    return yield* call(logoutApiRequest, accessToken)
  })
  if (isDone) yield* call(removeTokenToRevoke, accessToken)
}

/** Waits for slow saves first: they still need the session. */
function* endSessionOnServer(accessToken: string) {
  yield* call(addTokenToRevoke, accessToken)
  yield* untilSaved({ every: 500, times: 60 })
  yield* call(revokeToken, accessToken)
}

/** Retries the sign-outs that hadn't reached the server when the app was closed. */
function* endPreviousSessions() {
  const tokens = yield* call(readTokensToRevoke)
  yield* all(tokens.map((token) => call(revokeToken, token)))
}

/**
 * Waits for saves whose next steps may need the session, and gives other requests a moment to finish. Then the device
 * forgets the user. The server ends the session in the background, and its response changes nothing here.
 */
function* logoutSagaWorker() {
  // Requests that were deferred until the user leaves, such as a removal that can be undone, start first.
  yield* delay(0)
  yield* pollUntil({ every: 50, times: 600 }, function* () {
    return !isSignOutDelayed() && !(yield* select(selectHasPendingSaves))
  })
  yield* untilSaved({ every: 50, times: 30 })
  const session = yield* call(storedSession)
  if (session.accessToken) yield* spawn(endSessionOnServer, session.accessToken)
  TrackUserLogout(session.ssoid)
  TrackPushNotificationsAnswer(PushPermissionAnswer.LogoutDeclined)
  yield* call(endSessionEverywhere)
}

export const logoutWatchers: Watchers = [
  spawnEffect(endPreviousSessions),
  // Dispatched by the button, and also when the user declines the terms or deletes the account.
  takeLeading(logoutRequest, logoutSagaWorker),
  takeEvery(sessionEnded, signOutOfServices),
]
