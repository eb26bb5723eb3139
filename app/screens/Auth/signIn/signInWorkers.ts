/*
 * Signs users in with a password, a social account or Google One Tap. Each worker first learns
 * which methods the account accepts, then has signInSaga obtain and save the session, and last
 * puts signInSuccess and notifies LoginSubject$. Steps that can't go on throw, and authWorker is
 * given signInFailure for that. The password and social workers pass selectHasLeftSignIn along, so
 * that a late response doesn't sign in a user who has left.
 */
import { call, put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { AuthProvider, type AuthProviderName } from 'app/screens/Auth/authProvider'
import { authSelector, selectHasLeftSignIn } from 'app/screens/Auth/authSelectors'
import { continueWithGoogleOneTapFailure } from 'app/screens/Auth/authSlice'
import { authWorker, ignoreErrorsOnceLeft } from 'app/screens/Auth/authWorker'
import {
  checkGrantsRequest,
  getGrantedMethodName,
  handleGrantsError,
  type Grants,
} from 'app/screens/Auth/grants'
import { LoginSubject$ } from 'app/screens/Auth/LoginSubject'
import {
  encodeEmail,
  preauthorizeWithApple,
  preauthorizeWithCorvantia,
  preauthorizeWithFacebook,
  preauthorizeWithGoogle,
} from 'app/screens/Auth/preauthorize'
import { getOneTapAccount } from 'app/screens/Auth/providers/googleProvider'
import { SOCIAL_EXCEPTION } from 'app/screens/Auth/showError'
import { signInFailure, signInSuccess } from 'app/screens/Auth/signInSlice'
import { signUpWithGoogleOneTap } from 'app/screens/Auth/signUp/signUpWithGoogleOneTap'
import { GrantTypes } from 'app/services/server/endpoints'
import { includesAuthorizationMethods } from './authorizationMethods'
import type { SignInArguments } from './signInRequest'
import { signInSaga } from './signInSaga'

const noAccount = () => new UserFacingError(localized('sign_up.auth.exceptions.should_sign_up'))

export const loginWithCorvantia = authWorker(
  'loginWithCorvantiaRequest',
  ignoreErrorsOnceLeft(selectHasLeftSignIn, function* () {
    const { email, password } = yield* select(authSelector)
    const { grants, isSignUpAvailable } = yield* call(preauthorizeWithCorvantia, email)
    // An address without an account stops here, before the password is sent.
    if (isSignUpAvailable) throw noAccount()
    if (!grants.email) {
      // The screen shows the method below the form.
      LoginSubject$.next({ error: getGrantedMethodName(grants) })
      // The screen has been told through LoginSubject$, and showError opens no dialog for this
      // message.
      throw new UserFacingError(SOCIAL_EXCEPTION)
    }
    const credentials = {
      grantType: GrantTypes.Password,
      username: email.value,
      password: password.value,
      provider: AuthProvider.Email,
    }
    // False means that the user left during the request and no session was saved. Going on would
    // announce a sign-in that didn't happen.
    if (!(yield* call(signInSaga, credentials, selectHasLeftSignIn))) return
    yield* put(signInSuccess())
    LoginSubject$.next()
  }),
  signInFailure,
)

type Preauthorized = { grants: Grants; isSignUpAvailable: boolean; credentials: SignInArguments }

/**
 * Builds the worker of a social provider. The provider's name is also the key of the grant that
 * the account must have. The preauthorize function is handed over uncalled, so that it runs anew
 * for each sign-in and its errors are raised inside the worker.
 */
const loginWith = (
  location: string,
  provider: AuthProviderName,
  preauthorize: () => Promise<Preauthorized>,
) =>
  authWorker(
    location,
    ignoreErrorsOnceLeft(selectHasLeftSignIn, function* () {
      const { grants, isSignUpAvailable, credentials } = yield* call(preauthorize)
      if (isSignUpAvailable) throw noAccount()
      // The next line relies on this call throwing, as nothing after it checks the grant again.
      if (!grants[provider]) handleGrantsError({ grants })
      if (!(yield* call(signInSaga, credentials, selectHasLeftSignIn))) return
      yield* put(signInSuccess())
      LoginSubject$.next()
    }),
    signInFailure,
  )

export const loginWithApple = loginWith('loginWithApple', AuthProvider.Apple, preauthorizeWithApple)
export const loginWithFacebook = loginWith(
  'loginWithFacebook',
  AuthProvider.Facebook,
  preauthorizeWithFacebook,
)
export const loginWithGoogle = loginWith(
  'loginWithGoogle',
  AuthProvider.Google,
  preauthorizeWithGoogle,
)

/**
 * The grants are looked up with the encoded address, whereas the sign-in sends the address as it
 * is.
 */
function* continueWithGoogleOneTap() {
  const provider = AuthProvider.Google
  const used = yield* call(includesAuthorizationMethods, provider)
  // Users who have only used other sign-in methods on this device don't see the prompt.
  if (!used.isAuthorizationMethodIncluded && used.isPreviousMethodExisted) {
    throw new UserFacingError(SOCIAL_EXCEPTION)
  }
  const account = yield* call(getOneTapAccount)
  const { idToken, id: email } = account
  const username = encodeEmail(email)
  const grants = yield* call(checkGrantsRequest, { method: provider, idToken, username })
  // No granted method at all means no account. The sign-up handles its own errors and announces
  // its own result, so signInSuccess is left out here.
  if (!Object.values(grants).some(Boolean)) {
    yield* call(signUpWithGoogleOneTap, account)
    return
  }
  if (!grants.google) handleGrantsError({ grants })
  // Without a hasLeft selector signInSaga either returns true or throws, so its result needs no
  // check.
  yield* call(signInSaga, {
    grantType: GrantTypes.SocialLogin,
    email,
    provider,
    providerId: 'jwt',
    socialAccessToken: idToken,
    isGoogleOneTap: true,
  })
  yield* put(signInSuccess())
  // The value true sets One Tap apart from the other sign-ins, which send nothing.
  LoginSubject$.next(true)
}

/** Google's One Tap prompt on the first screen. Signs up if there is no account. */
export const loginWithGoogleOneTap = authWorker(
  'loginWithGoogle',
  function* () {
    try {
      yield* call(continueWithGoogleOneTap)
    } catch (error) {
      // One Tap has a failure action of its own. Rethrowing then leaves the rest to authWorker, as
      // for the other workers.
      yield* put(continueWithGoogleOneTapFailure())
      throw error
    }
  },
  signInFailure,
)
