/*
 * Signs a user in with Apple, by a native request on iOS and a web page on Android, and brings
 * both answers into the shape of `AppleAccount`. `signInWithApple` chooses the platform's function
 * and turns a cancelled attempt into undefined, while other errors go on to the caller. The SDK
 * may be absent: `hasApple` is then false, and both sign-ins throw an error with a text for the
 * user.
 */
import type * as AppleAuth from '@invertase/react-native-apple-authentication'
import { Platform } from 'react-native'
import { v4 } from 'uuid'
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { optional } from 'app/platform/device/optional'
import { settings } from 'app/platform/settings/settings'
import type { AppleAccount } from './providerAccounts'

/**
 * The `require` sits in a callback so that a failure to load happens inside `optional`. The
 * type-only import above loads nothing at run time.
 */
const sdk = optional(
  () => require('@invertase/react-native-apple-authentication') as typeof AppleAuth,
)

/** iOS has Sign in with Apple built in; the web page on Android needs a client id and a redirect URL. */
export const hasApple = () =>
  Boolean(
    sdk && (Platform.OS === 'ios' || (settings.APPLE_CLIENT_ID && settings.APPLE_REDIRECT_URL)),
  )

const missing = () => new UserFacingError(localized('sign_up.auth.exceptions.unknown_error'))

function credentialProblem(state: AppleAuth.AppleCredentialState) {
  // The `!` holds because the only caller has just got the state from the SDK.
  const { REVOKED, NOT_FOUND, TRANSFERRED } = sdk!.appleAuth.State
  const problems: Record<number, TextUnder<'sign_up.auth.exceptions'> | undefined> = {
    [REVOKED]: 'token_revoked',
    [NOT_FOUND]: 'user_not_found',
    [TRANSFERRED]: 'transfer_different_team',
  }
  // States without an entry end up here too, so there is always a text to show.
  const problem = problems[state] ?? 'unknown_error'
  return new UserFacingError(localized(`sign_up.auth.exceptions.${problem}`))
}

async function loginWithAppleiOS(): Promise<AppleAccount> {
  if (!sdk) throw missing()
  const apple = sdk.appleAuth
  const { Operation, Scope, State } = apple
  const response = await apple.performRequest({
    requestedOperation: Operation.LOGIN,
    requestedScopes: [Scope.FULL_NAME, Scope.EMAIL],
    nonceEnabled: false,
  })
  // A completed request isn't enough: unless the credential is authorized, the sign-in fails
  // before an account is returned.
  const state = await apple.getCredentialStateForUser(response.user)
  if (state !== State.AUTHORIZED) throw credentialProblem(state)
  // Apple shares the name and email only when the user first authorizes the app, so later sign-ins
  // normally have empty names and no email.
  return {
    email: response.email,
    idToken: response.identityToken,
    firstName: response.fullName?.givenName ?? '',
    lastName: response.fullName?.familyName ?? '',
  }
}

/** Android has no native Sign in with Apple: the user signs in on a web page. */
async function loginWithAppleAndroid(): Promise<AppleAccount> {
  if (!sdk) throw missing()
  const apple = sdk.appleAuthAndroid
  const { ResponseType, Scope } = apple
  // Must run before `signIn`, which works with this configuration. The nonce and state are new for
  // each attempt.
  apple.configure({
    clientId: settings.APPLE_CLIENT_ID,
    redirectUri: settings.APPLE_REDIRECT_URL,
    scope: Scope.ALL,
    responseType: ResponseType.ID_TOKEN,
    nonce: v4(),
    state: v4(),
  })
  const { id_token: idToken = null, user } = await apple.signIn()
  return { email: user?.email ?? null, idToken, firstName: '', lastName: '' }
}

function isCancelled(error: unknown) {
  // Without the SDK there are no codes to compare, so the error from `missing` is not taken for a
  // cancellation.
  if (!sdk || !(error instanceof Error)) return false
  const { CANCELED, UNKNOWN } = sdk.appleAuth.Error
  // iOS reports "unknown" when a user without an Apple account closes the dialog.
  const codes =
    Platform.OS === 'ios' ? [CANCELED, UNKNOWN] : [sdk.appleAuthAndroid.Error.SIGNIN_CANCELLED]
  // The codes are looked for in the message text, not in a `code` property.
  return codes.some((code) => error.message.includes(code))
}

/** Undefined when the user cancels. */
export async function signInWithApple(): Promise<AppleAccount | undefined> {
  try {
    // The `await` matters: if the promise were returned as it is, its rejection would bypass this
    // `catch`, and a cancellation would reach the caller as an error.
    return await (Platform.OS === 'ios' ? loginWithAppleiOS() : loginWithAppleAndroid())
  } catch (error) {
    if (isCancelled(error)) return undefined
    throw error
  }
}
