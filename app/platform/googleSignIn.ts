/*
 * Signs out of Google on phones, and does nothing where the SDK is missing.
 */
import type * as GoogleSignIn from '@react-native-google-signin/google-signin'
import { optional } from './optional'

const sdk = optional(
  () => (require('@react-native-google-signin/google-signin') as typeof GoogleSignIn).GoogleSignin,
)

export async function signOutOfGoogle() {
  await sdk?.signOut()
}
