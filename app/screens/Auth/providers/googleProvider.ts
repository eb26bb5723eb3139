/*
 * Signs in with Google, either through the regular sign-in or through the One Tap prompt. Both run
 * `configure` first, which sets the client id for the platform and the server in use. The regular
 * sign-in throws `SOCIAL_EXCEPTION` when no account comes back, and One Tap turns each of its
 * errors into that. One Tap also stores the time at which Google refused the prompt as closed too
 * often, and later calls compare it with the cool-down.
 */
import { TrackGoogleOneTapViewed } from 'app/analytics/accountEvents'
import { getGoogleOneTapCoolDown } from 'app/analytics/remoteConfig'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import {
  configureGoogle,
  getGoogleAccessToken,
  hasGoogle,
  signInWithGoogle,
  signInWithOneTap,
} from 'app/platform/accounts/googleSignIn'
import { device } from 'app/platform/device/device'
import { settings } from 'app/platform/settings/settings'
import { plainStore } from 'app/platform/storage/plainStore'
import { SOCIAL_EXCEPTION } from 'app/screens/Auth/showError'
import { getVariableFromEnv } from 'app/services/server/getVariableFromEnv'

const GOOGLE_ONE_TAP_LIMIT_KEY = 'GOOGLE_ONE_TAP_LIMIT_KEY'

/** Google's code for a prompt that the user has closed too often. */
const TOO_OFTEN = '16'

/**
 * Picked once, when the module loads. On Android, alpha and beta share one setting, while the
 * other platforms have one for each server.
 */
const clientIds =
  device.osName === 'android'
    ? {
        production: settings.ANDROID_GOOGLE_OAUTH2_CLIENT_ID,
        alpha: settings.BETA_ANDROID_GOOGLE_OAUTH2_CLIENT_ID,
        beta: settings.BETA_ANDROID_GOOGLE_OAUTH2_CLIENT_ID,
      }
    : {
        production: settings.IOS_GOOGLE_OAUTH2_CLIENT_ID,
        alpha: settings.IOS_ALPHA_GOOGLE_OAUTH2_CLIENT_ID,
        beta: settings.IOS_BETA_GOOGLE_OAUTH2_CLIENT_ID,
      }

/** The client id depends on the server, so one of them is enough here. */
export const isGoogleOffered = () => Object.values(clientIds).some(hasGoogle)

/** Must run before any other call to Google. */
export async function configure() {
  const errorMessage = localized('sign_up.auth.exceptions.apple.cannot_get_id_or_access_token')
  const clientId = (await getVariableFromEnv({ ...clientIds, errorMessage })) ?? ''
  configureGoogle(clientId)
  return clientId
}

export async function getGoogleAccount() {
  await configure()
  const account = await signInWithGoogle()
  if (!account) throw new UserFacingError(SOCIAL_EXCEPTION)
  // The access token takes a separate call, which is made only once there is an account.
  return { ...account, accessToken: await getGoogleAccessToken() }
}

/** Shows the One Tap prompt, unless the user has closed it too often and its cool-down isn't over. */
export async function getOneTapAccount() {
  try {
    const clientId = await configure()
    const closedAt = await plainStore.getItem(GOOGLE_ONE_TAP_LIMIT_KEY)
    // With a cool-down of 60000 ms, a prompt refused at 1000000 is held back at 1059999 and shown
    // again at 1060000. The error thrown here has no `code`, so the catch below doesn't store a
    // new time, and trying again doesn't prolong the wait.
    if (closedAt && Date.now() - Number(closedAt) < getGoogleOneTapCoolDown()) {
      throw new Error('GOOGLE_ONE_TAP_LIMIT_ERROR')
    }
    TrackGoogleOneTapViewed()
    const account = await signInWithOneTap(clientId)
    if (closedAt) await plainStore.removeItem(GOOGLE_ONE_TAP_LIMIT_KEY)
    return account
  } catch (error) {
    reportFailure('GoogleOneTapLoginManager.login()', error)
    if (error instanceof Error && 'code' in error && error.code === TOO_OFTEN) {
      await plainStore.setItem(GOOGLE_ONE_TAP_LIMIT_KEY, String(Date.now()))
    }
    throw new UserFacingError(SOCIAL_EXCEPTION)
  }
}
