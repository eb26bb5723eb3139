/*
 * Signs in with Apple and keeps the id token and the email in the secure store until `clearValues`
 * removes them. Storage errors are swallowed, so a sign-in doesn't fail because of them. A sign-in
 * that fails or gives no account is reported with the platform's name and rethrown.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { signInWithApple } from 'app/platform/accounts/appleSignIn'
import { device } from 'app/platform/device/device'
import { secureStore } from 'app/platform/storage/secureStore'
import { SOCIAL_EXCEPTION } from 'app/screens/Auth/showError'

const AppleAuthorizationIdTokenKey = 'appleAuthorizationIdToken'
const AppleAuthorizationUsernameKey = 'appleAuthorizationUsername'

const ignore = () => {}
/**
 * The value is stored as JSON, so null becomes the text `null` and a string keeps its quotes.
 * Whoever reads it has to parse it.
 */
const save = (key: string, value: string | null) =>
  secureStore.setItem(key, JSON.stringify(value)).catch(ignore)

/** Removes what is stored until the account is created. */
export async function clearValues() {
  await secureStore.removeItem(AppleAuthorizationUsernameKey).catch(ignore)
  await secureStore.removeItem(AppleAuthorizationIdTokenKey).catch(ignore)
}

export async function getAppleAccount() {
  try {
    const account = await signInWithApple()
    if (!account) throw new UserFacingError(SOCIAL_EXCEPTION)
    await save(AppleAuthorizationIdTokenKey, account.idToken)
    await save(AppleAuthorizationUsernameKey, account.email)
    return account
  } catch (error) {
    const system = device.osName === 'ios' ? 'IOS' : 'Android'
    reportFailure(`[${system}] AppleAuthorizationManager.login()`, error, 'No message')
    throw error
  }
}
