import { optional } from './optional'

const sdk = optional(
  () =>
    (
      require('@react-native-google-signin/google-signin') as typeof import('@react-native-google-signin/google-signin')
    ).GoogleSignin,
)

export async function signOutOfGoogle() {
  await sdk?.signOut()
}
