import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'
import type * as Facebook from 'react-native-fbsdk-next'
import { localized } from 'app/i18n/localized'
import { optional } from 'app/platform/device/optional'
import { settings } from 'app/platform/settings/settings'
import { showDialog } from 'app/platform/views/dialog'
import type { FacebookAccount } from './providerAccounts'

const sdk = optional(() => require('react-native-fbsdk-next') as typeof Facebook)

/** A build without an app id lacks the native module. */
export const hasFacebook = () => Boolean(sdk && settings.FACEBOOK_APP_ID)

export function initializeFacebook() {
  optional(() => sdk?.Settings.initializeSDK())
}

/** Development builds use a different Facebook app for each server. */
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

/** The native module of expo-tracking-transparency: its JavaScript adds nothing that is needed here. */
type Tracking = { requestPermissionsAsync(): Promise<{ granted: boolean }> }

/** Without this permission Facebook's session on iOS can't be used for requests. */
async function mayTrack() {
  const tracking = requireOptionalNativeModule<Tracking>('ExpoTrackingTransparency')
  return !tracking || (await tracking.requestPermissionsAsync()).granted
}

/** Undefined when the user cancels or denies tracking, or when Facebook returns no token or id. */
export async function logInToFacebook(): Promise<FacebookAccount | undefined> {
  if (!sdk) throw new Error('Facebook is missing in this build')
  const isIOS = Platform.OS === 'ios'
  if (isIOS && !(await mayTrack())) {
    await showDialog('', localized('sign_up.auth.exceptions.facebook_tracking'))
    return undefined
  }
  // On Android a session that is still open would log in without asking the user.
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
