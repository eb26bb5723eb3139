/*
 * Initialises Facebook's SDK and logs out of it on phones; without the SDK, neither does anything.
 */
import type * as Facebook from 'react-native-fbsdk-next'
import { optional } from './optional'

const sdk = optional(() => require('react-native-fbsdk-next') as typeof Facebook)

export function initializeFacebook() {
  optional(() => sdk?.Settings.initializeSDK())
}

export async function logOutOfFacebook() {
  sdk?.LoginManager.logOut()
}
