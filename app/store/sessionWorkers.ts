import { buffers, eventChannel } from 'redux-saga'
import { fork, takeLatest } from 'redux-saga/effects'
import { call, put, race, select, spawn, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { showConfirmPhoneModal } from 'app/screens/Account/phonePromptWorkers'
import { OneSignalSubject$ } from 'app/screens/Account/push'
import {
  PhoneVerificationTriggerVariant,
  postContextToState,
  type UserCredentials,
} from 'app/screens/Account/userSlice'
import {
  logoutRequest,
  onUserChanged,
  refreshUser,
  setAuthReady,
  setSession,
  setTokenResolved,
} from 'app/screens/Auth/authSlice'
import { signInSaga } from 'app/screens/Auth/signIn/signInSaga'
import { GrantTypes } from 'app/services/server/endpoints'
import {
  convertSession,
  EncryptedSession,
  isAccessTokenExpired,
  type Session,
} from 'app/services/session/session'
import { getEnvRequest } from 'app/session/envSlice'
import { logoutSagaWorker } from './logoutWorkers'
import { getProfileRequest } from 'app/session/profilesSlice'
import { refreshTokenSelector } from 'app/session/userSelectors'
import type { Watchers } from 'app/session/watchers'

/** What the store keeps of a session; a field that the session lacks is left out. */
export function credentialsFromSession({
  ssoid,
  accessToken,
  refreshToken,
}: Partial<Session>): UserCredentials {
  const isText = ([, value]: [string, unknown]) => typeof value === 'string'
  return Object.fromEntries(
    Object.entries({ ssoId: ssoid, accessToken, refreshToken }).filter(isText),
  )
}

/** A text that can't be read would stop this and every later start, so it goes. */
async function restoreSession() {
  try {
    return convertSession(await EncryptedSession.get())
  } catch (error) {
    reportFailure('initialAuthSetupSaga', error)
    void showDialog(
      localized('sign_up.auth.exceptions.general_exception'),
      localized('sign_up.auth.exceptions.auth_session_error'),
      [{ text: localized('common.actions.alerts.ok') }],
    )
    await EncryptedSession.remove()
    return convertSession(null)
  }
}

/** Puts the stored session into the store and asks for what every start needs. */
export function* initialAuthSetupSaga() {
  const session = yield* call(restoreSession)
  yield* put(setSession(session))
  yield* put(getEnvRequest())
  yield* put(postContextToState({ credentials: credentialsFromSession(session) }))
  if (session.ssoid) {
    yield* put(getProfileRequest({ ssoId: session.ssoid }))
    yield* spawn(showConfirmPhoneModal, { trigger: PhoneVerificationTriggerVariant.AppLaunch })
  }
  yield* put(setAuthReady(true))
}

export const sessionChannel = () =>
  eventChannel<Session>((emit) => EncryptedSession.subscribe(emit), buffers.expanding())

/** Every change of the stored session reaches the store this way, a refreshed token as well. */
export function* watcherUserSaga() {
  const channel = yield* call(sessionChannel)
  try {
    for (;;) yield* put(setSession(yield* take(channel)))
  } finally {
    channel.close()
  }
}

/** A removed session leaves the credentials alone: signing out clears them. */
export function* handleSessionChange({ payload: session }: ReturnType<typeof setSession>) {
  if (!session?.accessToken) return
  yield* put(postContextToState({ credentials: credentialsFromSession(session) }))
}

export function* onCaseUserChangedSaga({ payload }: ReturnType<typeof onUserChanged>) {
  const session = payload?.session
  if (!session?.ssoid) return
  yield* put(getProfileRequest({ ssoId: session.ssoid, identity: true }))
  yield* spawn(showConfirmPhoneModal, { trigger: PhoneVerificationTriggerVariant.Login })
  yield* put(postContextToState({ credentials: credentialsFromSession(session) }))
}

/** Renews an old access token once at the start. Somebody whose token can't be renewed is signed out. */
export function* refreshSaga() {
  try {
    const refresh_token = yield* select(refreshTokenSelector)
    if (!(yield* call(isAccessTokenExpired))) OneSignalSubject$.next()
    else if (refresh_token) {
      // Whoever signs out meanwhile must not be signed in again by the answer.
      yield* race([
        call(signInSaga, { grantType: GrantTypes.RefreshToken, refresh_token }),
        take(logoutRequest),
      ])
    }
  } catch (error) {
    reportFailure('refreshSaga', error)
    yield* call(logoutSagaWorker)
  } finally {
    yield* put(setTokenResolved(true))
  }
}

export const sessionWatchers: Watchers = [
  fork(watcherUserSaga),
  takeLatest(setSession, handleSessionChange),
  takeLatest(onUserChanged, onCaseUserChangedSaga),
]

export const refreshUserWatcher: Watchers = [takeLatest(refreshUser, refreshSaga)]
