import { optional } from './optional'

const sdk = optional(
  () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next'),
)

export function initializeFacebook() {
  optional(() => sdk?.Settings.initializeSDK())
}

export async function logOutOfFacebook() {
  sdk?.LoginManager.logOut()
}
