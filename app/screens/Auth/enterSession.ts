import { call, put } from 'typed-redux-saga'
import { TrackUserLogin } from 'app/analytics/accountEvents'
import { IdentifyUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import type { Session } from 'app/services/session/session'
import { loginWithOneSignal, OneSignalSubject$ } from 'app/session/push'
import { onUserChanged } from './authSlice'
import { setLastAuthorizationMethod } from './signIn/authorizationMethods'
import type { SignInArguments } from './signIn/signInRequest'

/** The server has said yes: a service that fails from now on is reported, and the next one told. */
export function notifyServices(location: string, ...services: (() => unknown)[]) {
  for (const tell of services) {
    try {
      tell()
    } catch (error) {
      reportFailure(location, error)
    }
  }
}

/** Tells everybody who needs to know who has just been signed in. */
export function* enterSession(
  { ssoid, accessToken }: Session,
  { username = '', provider: method, isGoogleOneTap = false }: SignInArguments,
) {
  const id = ssoid ?? ''
  yield* put(onUserChanged({ session: { ssoid, accessToken } }))
  notifyServices(
    'signInSaga',
    () => IdentifyUser('', '', username, id),
    () => loginWithOneSignal(id),
    () => OneSignalSubject$.next(),
    () => TrackUserLogin({ ssoid: id, method, isGoogleOneTap }),
  )
  if (method) yield* call(setLastAuthorizationMethod, method)
}
