/*
 * Decides what a confirmed address leads to. The methods that the address already has are looked
 * up first; then the user is sent to the sign-in screen, gets a new account, or goes on to
 * verification with the existing one.
 */
import { call, put } from 'typed-redux-saga'
import { convertToBuffer } from 'app/basics/converters'
import { AuthProvider } from 'app/screens/Auth/authProvider'
import {
  continueWithEmailFailure,
  continueWithEmailSuccess,
  type continueWithEmailRequest,
} from 'app/screens/Auth/authSlice'
import { authWorker } from 'app/screens/Auth/authWorker'
import { ConfirmEmailSubject$ } from 'app/screens/Auth/ConfirmEmailSubject'
import { checkGrantsRequest, handleGrantsError } from 'app/screens/Auth/grants'
import { clearValues } from 'app/screens/Auth/providers/appleProvider'
import { GrantTypes } from 'app/services/server/endpoints'
import { signUpSaga } from './signUpSaga'

/** Creates the account of a user who has signed up with a provider, and then confirmed the e-mail address. */
export const continueWithEmailSaga = authWorker(
  'continueWithEmailSaga',
  function* ({ payload }: ReturnType<typeof continueWithEmailRequest>) {
    const { email: username, provider, providerId, token: socialAccessToken } = payload
    const method = AuthProvider.Email
    const grants = yield* call(checkGrantsRequest, { username: convertToBuffer(username), method })
    const { email: hasPassword, ...social } = grants
    // A password counts as another method only if the user came through a provider. With Facebook
    // as the provider, a granted password or Google is a conflict, but a granted Facebook isn't.
    // Without a provider, each social grant is a conflict.
    const hasOtherMethod =
      (hasPassword && provider) ||
      Object.entries(social).some(([name, isGranted]) => isGranted && name !== provider)
    if (hasOtherMethod) {
      // The error, which names the sign-in method to use, is shown on top of the sign-in screen.
      ConfirmEmailSubject$.next('SignInScreen')
      // This has to throw, or the code below could create an account for an address that has one.
      handleGrantsError({ grants, isSignUp: true })
    }
    // Skipped if the address has a password and no provider is involved: the account exists, and
    // only the verification remains.
    if (!hasPassword) {
      yield* call(
        signUpSaga,
        provider
          ? {
              grantType: GrantTypes.SocialSignUp,
              username,
              provider,
              socialAccessToken,
              ...(provider !== AuthProvider.Apple && { providerId }),
            }
          : { grantType: GrantTypes.SignUp, username },
      )
      // Reached only after a successful sign-up. If signUpSaga throws, the values are still there
      // for another attempt.
      if (provider === AuthProvider.Apple) yield* call(clearValues)
    }
    yield* put(continueWithEmailSuccess())
    ConfirmEmailSubject$.next('VerifyEmail')
  },
  continueWithEmailFailure,
)
