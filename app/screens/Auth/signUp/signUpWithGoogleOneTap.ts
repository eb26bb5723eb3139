/*
 * Creates an account from the Google account that One Tap has returned, then opens the main tabs.
 * Nothing is thrown to the caller: a failure is reported, put into the store and shown here.
 */
import { call, put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { Replace } from 'app/navigation/navigationService'
import type { OneTapAccount } from 'app/platform/accounts/providerAccounts'
import { AuthProvider } from 'app/screens/Auth/authProvider'
import { continueWithGoogleOneTapFailure } from 'app/screens/Auth/authSlice'
import { changeAvatar } from 'app/screens/Auth/authStepperSlice'
import { showError } from 'app/screens/Auth/showError'
import { signUpFailure } from 'app/screens/Auth/signUpSlice'
import { GrantTypes } from 'app/services/server/endpoints'
import { updateProfileRequest } from 'app/session/profilesSlice'
import { signUpSaga } from './signUpSaga'
import { usableNames } from './usableNames'

/** Runs within the worker of the One Tap sign-in, and is cancelled with that worker. */
export function* signUpWithGoogleOneTap(account: OneTapAccount) {
  const { idToken, id: username, givenName, familyName, photo: url } = account
  try {
    // The picture goes into the sign-up state at once, but is sent to the profile only after
    // signUpSaga, when there is an account and a saved session to update.
    if (url) yield* put(changeAvatar({ url }))
    yield* call(signUpSaga, {
      grantType: GrantTypes.SocialSignUp,
      username,
      email: username,
      provider: AuthProvider.Google,
      providerId: 'jwt',
      socialAccessToken: idToken,
      isGoogleOneTap: true,
      ...usableNames({ firstName: givenName, lastName: familyName }),
    })
    if (url) yield* put(updateProfileRequest({ image: { url, name: 'avatar' } }))
    Replace('TabStack')
  } catch (error) {
    const message = reportFailure('signUpWithGoogleOneTapRequest', error)
    yield* put(signUpFailure(message))
    // As the error isn't rethrown, the catch in loginWithGoogleOneTap doesn't run, so its failure
    // action has to be put here.
    yield* put(continueWithGoogleOneTapFailure())
    showError(message)
  }
}
