import type * as GoogleSignIn from '@react-native-google-signin/google-signin'
import { Platform } from 'react-native'
import type * as Credentials from 'react-native-credentials-manager'
import { optional } from 'app/platform/device/optional'
import { settings } from 'app/platform/settings/settings'
import type { GoogleAccount, OneTapAccount } from './providerAccounts'

const sdk = optional(
  () => (require('@react-native-google-signin/google-signin') as typeof GoogleSignIn).GoogleSignin,
)
/** The One Tap prompt exists on Android only. */
const credentials =
  Platform.OS === 'android'
    ? optional(() => require('react-native-credentials-manager') as typeof Credentials)
    : undefined

const missing = () => new Error('Google is missing in this build')

/** Google redirects an iPhone to the reversed client id, and a build has the URL scheme of only one. */
const hasUrlScheme = (clientId: string) =>
  Platform.OS !== 'ios' ||
  settings.GOOGLE_IOS_URL_SCHEME === clientId.split('.').reverse().join('.')

/** Whether this build can sign in with Google under this client id. */
export const hasGoogle = (clientId: string) => Boolean(sdk && clientId && hasUrlScheme(clientId))

let client = ''

export function configureGoogle(clientId: string) {
  client = clientId
  sdk?.configure({ iosClientId: clientId })
}

/** Undefined when the user cancels. */
export async function signInWithGoogle(): Promise<GoogleAccount | undefined> {
  // On iOS the package crashes the app without a client id, or without its URL scheme.
  if (!sdk || !hasGoogle(client)) throw missing()
  // The package's web types lack the cancelled response.
  const { data } = (await sdk.signIn()) as unknown as GoogleSignIn.SignInResponse
  if (!data) return undefined
  const { id, email, givenName, familyName } = data.user
  return { id, email, firstName: givenName ?? '', lastName: familyName ?? '' }
}

export async function getGoogleAccessToken(): Promise<string> {
  if (!sdk) throw missing()
  return (await sdk.getTokens()).accessToken
}

/** The user may be asked to consent. */
export async function addGoogleScopes(scopes: string[]) {
  await sdk?.addScopes({ scopes })
}

export async function signOutOfGoogle() {
  await sdk?.signOut()
}

/** The service's code for a prompt that the user has closed too often. */
const blocked = /\[16\]|\b16:/

/** The One Tap prompt. Rejects with the code "16" when it should not be shown again for a while. */
export async function signInWithOneTap(clientId: string): Promise<OneTapAccount> {
  if (!credentials) throw missing()
  try {
    const account = await credentials.signUpWithGoogle({ serverClientId: clientId })
    return {
      idToken: account.idToken,
      id: account.id,
      givenName: account.givenName ?? '',
      familyName: account.familyName ?? '',
      photo: account.profilePicture ?? '',
    }
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error)
    throw Object.assign(new Error(message), { code: blocked.test(message) ? '16' : '' })
  }
}

export async function signOutOfOneTap() {
  await credentials?.signOut()
}
