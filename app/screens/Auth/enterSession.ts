import { call, put } from 'typed-redux-saga'
import { TrackUserLogin } from 'app/analytics/accountEvents'
import { IdentifyUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import type { Session } from 'app/services/session/session'
import { loginWithOneSignal, OneSignalSubject$ } from 'app/session/push'
import { onUserChanged } from './authSlice'
import { setLastAuthorizationMethod } from './signIn/authorizationMethods'
import type { SignInArguments } from './signIn/signInRequest'

/**
 * Calls every service, even if one throws. The request to the server has succeeded already, so these errors are
 * only reported.
 */
export function notifyServices(location: string, ...services: (() => unknown)[]) {
  for (const notify of services) {
    try {
      notify()
    } catch (error) {
      reportFailure(location, error)
    }
  }
}

/** After a sign-in: notifies the store and the outside services, and remembers the sign-in method. */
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
