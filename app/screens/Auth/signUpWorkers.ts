/*
 * Runs the e-mail sign-up as a saga. It reads the form from the store, asks whether the address
 * can be signed up, and creates the account if so. Redux actions report the outcome to the store,
 * while SignUpSubject$ tells its subscribers which screen comes next.
 */
import { call, put, select } from 'typed-redux-saga'
import { GrantTypes } from 'app/services/endpoints'
import { AuthProvider } from './authProvider'
import { authSelector } from './authSelectors'
import { authWorker } from './authWorker'
import { handleGrantsError, type Grants } from './grants'
import { preauthorizeWithCorvantia } from './preauthorize'
import type { SignInArguments } from './signInRequest'
import { signInSaga } from './signInSaga'
import { signInSuccess } from './signInSlice'
import { signUpSaga } from './signUpSaga'
import { signUpFailure, signUpSuccess } from './signUpSlice'
import { SignUpSubject$ } from './SignUpSubject'

/** The address belongs to another method: the advice is shown over the sign-in screen. */
function refuse(grants: Grants) {
  SignUpSubject$.next('SignInScreen')
  handleGrantsError({ grants, isSignUp: true })
}

/** Whoever has an account already is signed in to it. */
function* signInInstead(args: SignInArguments) {
  // The order matters: signInSuccess is put only after signInSaga has returned, so an error in it
  // skips both the action and the null.
  yield* call(signInSaga, args)
  yield* put(signInSuccess())
  SignUpSubject$.next(null)
}

export const signUpWithCorvantia = authWorker(
  'signUpWithCorvantiaRequest',
  function* () {
    const { email, password, unsubscribeEmail } = yield* select(authSelector)
    const { grants, isSignUpAvailable } = yield* call(preauthorizeWithCorvantia, email)
    // Spread into both requests below, which differ in their grant type.
    const account = {
      username: email.value,
      password: password.value,
      provider: AuthProvider.Email,
    }
    if (!isSignUpAvailable) {
      if (!grants.email) refuse(grants)
      yield* signInInstead({ grantType: GrantTypes.Password, ...account })
      return
    }
    yield* call(signUpSaga, {
      grantType: GrantTypes.SignUp,
      unsubscribe: unsubscribeEmail,
      ...account,
    })
    // Reached only if signUpSaga hasn't thrown, so VerifyEmail never opens without an account.
    yield* put(signUpSuccess({ username: email.value, provider: AuthProvider.Email }))
    SignUpSubject$.next('VerifyEmail')
  },
  signUpFailure,
)
