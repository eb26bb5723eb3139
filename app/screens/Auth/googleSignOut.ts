/*
 * Signs the user out of Google or of One Tap, and turns a failure of either into the same
 * translated error. `googleLogout` reports the original error before it throws, while
 * `googleOneTapLogout` drops it.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { signOutOfGoogle, signOutOfOneTap } from 'app/platform/accounts/googleSignIn'
import { configure } from './providers/googleProvider'

const signOutError = () => new UserFacingError(localized('auth.exceptions.google.sign_out'))

export async function googleLogout() {
  try {
    // Configuration has to finish before the sign-out starts, and its failure is handled the same
    // way.
    await configure()
    await signOutOfGoogle()
  } catch (error) {
    reportFailure('GoogleAuthorizationManager.logout()', error)
    throw signOutError()
  }
}

/** The caller reports the error. */
export async function googleOneTapLogout() {
  await signOutOfOneTap().catch(() => {
    throw signOutError()
  })
}
