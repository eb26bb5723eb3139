/*
 * Signs in with an e-mail address and a password. The checks on the address come first and throw,
 * so the password is sent only if the account exists and accepts one. The success then goes to the
 * store before LoginSubject$ notifies its listeners, who can rely on the new status.
 */
import { call, put, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { GrantTypes } from 'app/services/endpoints'
import { AuthProvider } from './authProvider'
import { authSelector } from './authSelectors'
import { authWorker } from './authWorker'
import { handleGrantsError } from './grants'
import { LoginSubject$ } from './LoginSubject'
import { preauthorizeWithCorvantia } from './preauthorize'
import { SOCIAL_EXCEPTION } from './showError'
import { signInSaga } from './signInSaga'
import { signInFailure, signInSuccess } from './signInSlice'

const noAccount = () => new Error(localized('sign_up.auth.exceptions.should_sign_up'))

export const loginWithCorvantia = authWorker(
  'loginWithCorvantiaRequest',
  function* () {
    const { email, password } = yield* select(authSelector)
    const { grants, isSignUpAvailable } = yield* call(preauthorizeWithCorvantia, email)
    if (isSignUpAvailable) throw noAccount()
    if (!grants.email) {
      // The screen names the method below the form.
      LoginSubject$.next({ error: handleGrantsError({ grants, fatal: false }) })
      throw new Error(SOCIAL_EXCEPTION)
    }
    yield* call(signInSaga, {
      grantType: GrantTypes.Password,
      username: email.value,
      password: password.value,
      provider: AuthProvider.Email,
    })
    yield* put(signInSuccess())
    LoginSubject$.next()
  },
  signInFailure,
)
