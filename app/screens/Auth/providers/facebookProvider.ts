import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { logInToFacebook, setFacebookApplication } from 'app/platform/accounts/facebook'
import { device } from 'app/platform/device/device'
import { settings } from 'app/platform/settings/settings'
import { SOCIAL_EXCEPTION } from 'app/screens/Auth/showError'
import { getVariableFromEnv } from 'app/services/server/getVariableFromEnv'

/** Sets the Facebook app of the chosen test server. Production builds have theirs in the native project. */
async function initBaseOnURL() {
  const errorMessage = localized('sign_up.auth.exceptions.apple.cannot_get_id_or_access_token')
  const id = await getVariableFromEnv({
    alpha: settings.ALPHA_FACEBOOK_KEY,
    beta: settings.BETA_FACEBOOK_KEY,
    errorMessage,
  })
  const clientToken = await getVariableFromEnv({
    alpha: settings.ALPHA_FACEBOOK_CLIENT_TOKEN,
    beta: settings.BETA_FACEBOOK_CLIENT_TOKEN,
    errorMessage,
  })
  if (id === null) return
  if (!clientToken)
    throw new UserFacingError(localized('sign_up.auth.exceptions.client_token_empty'))
  setFacebookApplication(id, clientToken)
}

/** A failed login counts as a cancelled one: Facebook has shown the error already. */
export async function getFacebookAccount() {
  const isAndroid = device.osName === 'android'
  if (isAndroid) await initBaseOnURL()
  const account = await logInToFacebook().catch((error: unknown) => {
    reportFailure(`Facebook.login${isAndroid ? 'Android' : 'IOS'}()`, error)
  })
  if (!account) throw new UserFacingError(SOCIAL_EXCEPTION)
  return account
}
