import { call, put } from 'typed-redux-saga'
import { TrackUserLogin } from 'app/analytics/accountEvents'
import { IdentifyUser } from 'app/analytics/IdentifyUser'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { loginWithOneSignal, OneSignalSubject$ } from 'app/screens/Account/push'
import { onUserChanged } from 'app/screens/Auth/authSlice'
import { EncryptedSession, setAccessTokenExpirationDate } from 'app/services/session/session'
import { setLastAuthorizationMethod } from './authorizationMethods'
import { INACTIVE_ACCOUNT_EXCEPTION, signInRequest, type SignInArguments } from './signInRequest'

/** Signs somebody in and tells everybody who needs to know. It also renews an old session. */
export function* signInSaga(args: SignInArguments) {
  try {
    const session = yield* call(signInRequest, args)
    const { accessToken, refreshToken, expiresIn } = session
    const ssoid = session.ssoid ?? ''
    yield* call([EncryptedSession, 'set'], session)
    yield* put(onUserChanged({ session: { ssoid, accessToken, refreshToken } }))
    yield* call(IdentifyUser, '', '', args.username ?? '', ssoid)
    loginWithOneSignal(ssoid)
    OneSignalSubject$.next()
    const { provider: method, isGoogleOneTap = false } = args
    TrackUserLogin({ ssoid, method, isGoogleOneTap })
    // A renewed session tells nothing about how the user signs in.
    if (method) yield* call(setLastAuthorizationMethod, method)
    yield* call(setAccessTokenExpirationDate, expiresIn)
  } catch (error) {
    const message = reportFailure('signInSaga', error)
    const isForTheUser =
      message === INACTIVE_ACCOUNT_EXCEPTION ||
      message === localized('sign_up.auth.exceptions.incorrect_combination')
    throw new Error(isForTheUser ? message : localized('common.exceptions.something_went_wrong'))
  }
}
