import { buffers, eventChannel } from 'redux-saga'
import { fork, takeLatest, takeLeading } from 'redux-saga/effects'
import { call, put, select, spawn, take } from 'typed-redux-saga'
import { TrackUserLogin } from 'app/analytics/accountEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { muteErrorToasts } from 'app/components/toasts/NotifyUser'
import { CloseToastsSubject$ } from 'app/components/toasts/toast'
import { localized } from 'app/i18n/localized'
import { LinkedScreenSubject$ } from 'app/navigation/deepLinkSubject'
import {
  CurrentRoute,
  CurrentRouteKey,
  Navigate,
  StartOver,
  untilRouteIsLeft,
} from 'app/navigation/navigationService'
import { ignoreOpenDialogs, showDialog } from 'app/platform/views/dialog'
import { showConfirmPhoneModal } from 'app/screens/Account/phonePromptWorkers'
import { selectIsAuthorized, selectIsAuthPending } from 'app/screens/Auth/authSelectors'
import {
  joinTabsRequest,
  onUserChanged,
  refreshUser,
  setAuthReady,
  setSession,
  setTokenResolved,
} from 'app/screens/Auth/authSlice'
import { notifyServices } from 'app/screens/Auth/enterSession'
import { LoginSubject$ } from 'app/screens/Auth/LoginSubject'
import { SignUpSubject$ } from 'app/screens/Auth/SignUpSubject'
import { abandonAllAttempts } from 'app/services/server/addOnce'
import { abandonPendingWork } from 'app/services/server/pendingWrites'
import { refreshSession } from 'app/services/session/refreshSession'
import {
  convertSession,
  EncryptedSession,
  endSession,
  findSessionToJoin,
  hideUserData,
  subscribeToSession,
  isAccessTokenExpired,
  storedSession,
  adoptSession,
  type Session,
} from 'app/services/session/session'
import { quietWorker } from 'app/services/state/worker'
import { getEnvRequest } from 'app/session/envSlice'
import { getProfileRequest } from 'app/session/profilesSlice'
import { OneSignalSubject$ } from 'app/session/push'
import { sessionEnded, spawnForSession } from 'app/session/sessionEnded'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  PhoneVerificationTriggerVariant,
  postContextToState,
  type UserCredentials,
} from 'app/session/userSlice'
import type { Watchers } from 'app/session/watchers'
import { followSignOut, signOutOfServices } from './logoutWorkers'

/** What the store keeps of a session; a field that the session lacks is left out. */
function credentialsFromSession({ ssoid, accessToken }: Partial<Session>): UserCredentials {
  const isText = ([, value]: [string, unknown]) => typeof value === 'string'
  return Object.fromEntries(Object.entries({ ssoId: ssoid, accessToken }).filter(isText))
}

const showSessionLostDialog = (closeWhen?: Promise<unknown>) =>
  void showDialog(
    localized('sign_up.auth.exceptions.general_exception'),
    localized('sign_up.auth.exceptions.auth_session_error'),
    undefined,
    { closeWhen },
  )

/** A stored session that can't be parsed would break this and every later start, so it is deleted. */
async function restoreSession() {
  try {
    return await EncryptedSession.get()
  } catch (error) {
    reportFailure('initialAuthSetupSaga', error)
    showSessionLostDialog()
    await EncryptedSession.remove()
    return convertSession(null)
  }
}

/** Puts the stored session into the store, and requests what every start needs. */
export function* initialAuthSetupSaga() {
  const session = yield* call(restoreSession)
  yield* put(setSession(session))
  yield* put(getEnvRequest())
  yield* put(postContextToState({ credentials: credentialsFromSession(session) }))
  if (session.ssoid) {
    yield* put(getProfileRequest({ ssoId: session.ssoid }))
    yield* spawnForSession(showConfirmPhoneModal, {
      trigger: PhoneVerificationTriggerVariant.AppLaunch,
    })
  }
  yield* put(setAuthReady(true))
}

/**
 * Asks the user to sign in again. The open screens and unsaved values stay below the sign-in screen. If the user
 * leaves it without signing in, the session ends.
 */
function* offerSignIn() {
  Navigate('SignInScreen', { isReturn: true })
  const signInClosed = untilRouteIsLeft('SignInScreen')
  showSessionLostDialog(signInClosed)
  yield* spawn(signOutOfServices)
  yield* call(() => signInClosed)
  if (!(yield* call(storedSession)).ssoid) yield* call(endSession)
}

const sessionChannel = () => eventChannel(subscribeToSession, buffers.expanding())

/** Copies every change of the stored session to the store, also a refreshed token. */
function* watcherUserSaga() {
  const channel = yield* call(sessionChannel)
  try {
    for (;;) {
      const { isRevoked, isSignedOutElsewhere, ...session } = yield* take(channel)
      if (isSignedOutElsewhere) {
        yield* spawn(followSignOut)
        continue
      }
      const userId = yield* select(ssoIdSelector)
      // During start-up there is no open screen to return to, and the home screen is enough.
      const mayReturn = Boolean(isRevoked && CurrentRoute())
      muteErrorToasts(mayReturn)
      if (mayReturn) {
        yield* spawn(offerSignIn)
      } else if (userId && userId !== session.ssoid) {
        yield* put(sessionEnded())
        yield* spawn(hideUserData, userId)
        StartOver()
        ignoreOpenDialogs()
        abandonAllAttempts()
        abandonPendingWork()
        CloseToastsSubject$.next('others')
      }
      yield* put(setSession(session))
    }
  } finally {
    channel.close()
  }
}

function* handleSessionChange({ payload: session }: ReturnType<typeof setSession>) {
  if (!session?.accessToken) return
  yield* put(postContextToState({ credentials: credentialsFromSession(session) }))
}

function* onCaseUserChangedSaga({ payload }: ReturnType<typeof onUserChanged>) {
  const session = payload?.session
  if (!session?.ssoid) return
  yield* put(getProfileRequest({ ssoId: session.ssoid, identity: true }))
  yield* spawnForSession(showConfirmPhoneModal, { trigger: PhoneVerificationTriggerVariant.Login })
  yield* put(postContextToState({ credentials: credentialsFromSession(session) }))
}

/**
 * Refreshes an access token that expires soon, once at the start. The user stays the same, and so does their state.
 * If the server rejects the refresh, the user is signed out. If it is unreachable, the next start tries again.
 */
function* refreshSaga() {
  try {
    const previous = yield* call(storedSession)
    if (!(yield* call(isAccessTokenExpired))) OneSignalSubject$.next()
    else if (previous.refreshToken) {
      const session = yield* call(refreshSession, previous)
      if (session) {
        notifyServices(
          'refreshSaga',
          () => OneSignalSubject$.next(),
          () => TrackUserLogin({ ssoid: session.ssoid ?? '' }),
        )
      }
    }
  } catch (error) {
    reportFailure('refreshSaga', error)
  } finally {
    yield* put(setTokenResolved(true))
  }
}

/**
 * Adopts the session of another browser tab, when the user returns to this one or is asked to sign in. The open
 * screens stay open, as after a sign-in here.
 */
const joinTabsWorker = quietWorker('joinTabsWorker', function* () {
  if (yield* select(selectIsAuthorized)) return
  const found = yield* call(findSessionToJoin, yield* select(ssoIdSelector))
  // The other tabs may take a while to respond.
  const isSignedIn = yield* select(selectIsAuthorized)
  const isSigningIn = (yield* select(selectIsAuthPending)) || CurrentRoute() === 'ConfirmEmail'
  if (!found || isSignedIn || isSigningIn) return
  const session = yield* call(adoptSession, found)
  yield* put(onUserChanged({ session }))

  const shown = CurrentRouteKey()
  LoginSubject$.next()
  SignUpSubject$.next(null)
  // A screen that stayed open has loaded its data for a signed-out user. The event makes it refetch.
  if (CurrentRouteKey() === shown) LinkedScreenSubject$.next(shown)
})

export const sessionWatchers: Watchers = [
  fork(watcherUserSaga),
  takeLeading(joinTabsRequest, joinTabsWorker),
  takeLatest(setSession, handleSessionChange),
  takeLatest(onUserChanged, onCaseUserChangedSaga),
]

export const refreshUserWatcher: Watchers = [takeLatest(refreshUser, refreshSaga)]
