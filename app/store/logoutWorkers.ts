import { spawn as spawnEffect, takeEvery, takeLeading } from 'redux-saga/effects'
import { all, call, delay, put, race, select, spawn, type SagaGenerator } from 'typed-redux-saga'
import { TrackUserLogout } from 'app/analytics/accountEvents'
import { TrackPushNotificationsAnswer } from 'app/analytics/appEvents'
import { ForgetUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import { object, string } from 'app/basics/schema'
import { logOutOfFacebook } from 'app/platform/accounts/facebook'
import { onPageHide } from 'app/platform/device/pageHide'
import { getPushSubscriptionId } from 'app/platform/device/push'
import { logOutOfHelpDesk } from 'app/platform/helpDesk/helpDesk'
import { logoutInterrupted, logoutRequest } from 'app/screens/Auth/authSlice'
import { googleLogout, googleOneTapLogout } from 'app/screens/Auth/googleSignOut'
import { selectHasPendingSaves } from 'app/services/forms/formsSlice'
import { classifyError, isInternalServerError } from 'app/services/server/classifyError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getPendingWork } from 'app/services/server/pendingWrites'
import { getRequest } from 'app/services/server/request'
import {
  forgetInterruptedSignOut,
  isSignOutPending,
  untilOtherTabsAreDone,
} from 'app/services/session/pendingSignOut'
import {
  bearer,
  beginSignOut,
  endSessionEverywhere,
  hideUserData,
  storedSession,
  takeInterruptedSession,
} from 'app/services/session/session'
import {
  addTokenToRevoke,
  readTokensToRevoke,
  removeTokenToRevoke,
} from 'app/services/session/tokensToRevoke'
import { pollUntil } from 'app/services/state/pollUntil'
import { logoutFromOneSignal } from 'app/session/push'
import type { RootState } from 'app/session/rootState'
import { sessionEnded } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'

/** The answers to the question whether notifications may be sent. */
const PushPermissionAnswer = {
  Granted: 'granted',
  Declined: 'declined',
  LogoutDeclined: 'logout declined',
} as const

/**
 * Ends a session on the server by its token: the device has deleted the session. False if the outcome is unknown. If the
 * session may have ended before (`isRepeated`), an internal server error says that it has.
 */
async function logoutApiRequest(accessToken: string, isRepeated = false) {
  try {
    const oneSignalPush = await getPushSubscriptionId()
    const { data } = await getRequest({
      endpoint: Endpoints.Logout,
      query: oneSignalPush ? { push_subscription_id: oneSignalPush } : undefined,
      options: {
        useAccessToken: false,
        authToken: bearer(accessToken),
        retryCount: 0,
        keepalive: true,
      },
    })
    const { message } = parseOrThrow(object({ message: string() }), data)
    if (message !== 'Logged Out') throw new Error(message)
    return true
  } catch (error) {
    if (isRepeated && isInternalServerError(error)) return true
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

/**
 * Polls until the outcome is known. After ten minutes it leaves the rest to the next start of the app: the token may
 * have expired, and the server's response to that looks like an internal error.
 */
function* revokeToken(accessToken: string, isRepeated?: boolean) {
  const isDone = yield* pollUntil({ every: 30_000, times: 20 }, function* () {
    return yield* call(logoutApiRequest, accessToken, isRepeated)
  })
  if (isDone) yield* call(removeTokenToRevoke, accessToken)
}

/** Waits for slow saves first: they still need the session. */
function* endSessionOnServer(accessToken: string) {
  const work = getPendingWork()
  yield* call(addTokenToRevoke, accessToken)
  yield* pollUntil({ every: 500, times: 60 }, function* () {
    return !work.writes
  })
  yield* call(revokeToken, accessToken)
}

/** Finishes a sign-out that had to wait, and was interrupted: the app was closed, or somebody has signed in. */
function* endInterruptedSession() {
  const { ssoid, accessToken } = yield* call(takeInterruptedSession)
  if (!ssoid || !accessToken) return
  if (!(yield* call(storedSession)).ssoid) yield* spawn(signOutOfServices)
  yield* spawn(hideUserData, ssoid)
  yield* call(addTokenToRevoke, accessToken)
  yield* call(revokeToken, accessToken, true)
}

/** Retries the sign-outs that hadn't reached the server when the app was closed. */
function* endPreviousSessions() {
  const tokens = yield* call(readTokensToRevoke)
  yield* all([call(endInterruptedSession), ...tokens.map((token) => call(revokeToken, token))])
}

const isSaving = (state: RootState) => {
  const { writes, delays } = getPendingWork()
  return writes > 0 || delays > 0 || selectHasPendingSaves(state)
}

/** Waits for saves whose next steps may need the session, and gives other requests a moment to finish. */
function* untilSaved() {
  const work = getPendingWork()
  yield* pollUntil({ every: 50, times: 600 }, function* () {
    return !isSignOutPending() || (!work.delays && !(yield* select(selectHasPendingSaves)))
  })
  yield* pollUntil({ every: 50, times: 30 }, function* () {
    return !isSignOutPending() || !work.writes
  })
}

/**
 * Before the session ends, waits for what this page still saves with it. Returns false if the session has ended
 * meanwhile: somebody has signed in, or the server has revoked it.
 */
function* saveBeforeSignOut(wait: () => SagaGenerator<unknown>) {
  if (!(yield* select(isSaving)) || !(yield* call(beginSignOut))) return true
  yield* call(wait)
  return isSignOutPending()
}

/** The last chance: with the page, the browser may forget the session's tokens. */
async function endSessionWithPage() {
  const { accessToken } = await storedSession()
  if (accessToken) await logoutApiRequest(accessToken)
}

/**
 * Ends the session in which the user signs out, and no other. The device forgets the user, after what they have sent
 * is saved. The server ends the session in the background, and its response changes nothing here.
 */
function* logoutSagaWorker() {
  // Requests that were deferred until the user leaves, such as a removal that can be undone, start first.
  yield* delay(0)
  TrackUserLogout((yield* call(storedSession)).ssoid)
  TrackPushNotificationsAnswer(PushPermissionAnswer.LogoutDeclined)
  const isSameSession = yield* saveBeforeSignOut(function* () {
    const stop = onPageHide(() => void endSessionWithPage())
    yield* untilSaved()
    stop()
  })
  if (!isSameSession) {
    yield* put(logoutInterrupted())
    return yield* spawn(endInterruptedSession)
  }
  const { accessToken } = yield* call(storedSession)
  if (accessToken) yield* spawn(endSessionOnServer, accessToken)
  yield* call(endSessionEverywhere)
}

/**
 * Ends the session of this tab after a sign-out in another one. As long as that one waits, this one saves, too. The other
 * one ends the session on the server.
 */
export function* followSignOut() {
  const isSameSession = yield* saveBeforeSignOut(() =>
    race({ saved: call(untilSaved), alone: call(untilOtherTabsAreDone) }),
  )
  if (isSameSession) yield* call(endSessionEverywhere)
  // Somebody has signed in here: only the tokens of the former user are left.
  else yield* call(forgetInterruptedSignOut)
}

export const logoutWatchers: Watchers = [
  spawnEffect(endPreviousSessions),
  // Dispatched by the button, and also when the user declines the terms or deletes the account.
  takeLeading(logoutRequest, logoutSagaWorker),
  takeEvery(sessionEnded, signOutOfServices),
]
