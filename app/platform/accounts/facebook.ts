import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'
import type * as Facebook from 'react-native-fbsdk-next'
import { localized } from 'app/i18n/localized'
import { optional } from 'app/platform/device/optional'
import { settings } from 'app/platform/settings/settings'
import { showDialog } from 'app/platform/views/dialog'
import type { FacebookAccount } from './providerAccounts'

const sdk = optional(() => require('react-native-fbsdk-next') as typeof Facebook)

/** A build without an id has no native part of the service. */
export const hasFacebook = () => Boolean(sdk && settings.FACEBOOK_APP_ID)

export function initializeFacebook() {
  optional(() => sdk?.Settings.initializeSDK())
}

/** Developers' builds talk to an application of Facebook's for each server. */
export function setFacebookApplication(id: string, clientToken: string) {
  sdk?.Settings.setAppID(id)
  sdk?.Settings.setClientToken(clientToken)
}

export async function logOutOfFacebook() {
  sdk?.LoginManager.logOut()
}

const getMe = (fields: string[]) =>
  new Promise<{ id?: string; email?: string }>((resolve, reject) => {
    const parameters = { fields: { string: fields.join(',') } }
    const request = new sdk!.GraphRequest('/me', { parameters }, (error, result) =>
      error ? reject(new Error(String(error.message ?? error))) : resolve(result ?? {}),
    )
    new sdk!.GraphRequestManager().addRequest(request).start()
  })

const getAccessToken = async () =>
  (await sdk?.AccessToken.getCurrentAccessToken())?.accessToken ?? null

/** The native part of expo-tracking-transparency, to which its own functions add nothing here. */
type Tracking = { requestPermissionsAsync(): Promise<{ granted: boolean }> }

/** Without this permission Facebook opens on iPhones a session that answers no question. */
async function mayTrack() {
  const tracking = requireOptionalNativeModule<Tracking>('ExpoTrackingTransparency')
  return !tracking || (await tracking.requestPermissionsAsync()).granted
}

/** Gives nothing when the user cancels, or when Facebook tells too little. */
export async function logInToFacebook(): Promise<FacebookAccount | undefined> {
  if (!sdk) throw new Error('Facebook is missing in this build')
  const isIOS = Platform.OS === 'ios'
  if (isIOS && !(await mayTrack())) {
    await showDialog('', localized('sign_up.auth.exceptions.facebook_tracking'))
    return undefined
  }
  // On Android a session that is still open would answer in the place of the user.
  if (!isIOS && (await getAccessToken())) sdk.LoginManager.logOut()
  const permissions = isIOS ? ['public_profile'] : ['public_profile', 'email']
  const { isCancelled } = await sdk.LoginManager.logInWithPermissions(permissions)
  if (isCancelled) return undefined
  const accessToken = await getAccessToken()
  const me = await getMe(isIOS ? ['id', 'email'] : ['id'])
  if (!accessToken || !me.id) return undefined
  const { email } = isIOS ? me : ((await sdk.Profile.getCurrentProfile()) ?? {})
  return { id: me.id, accessToken, email: email ?? null }
}
