import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { signOutOfGoogle } from 'app/platform/googleSignIn'

const refused = () => new Error(localized('auth.exceptions.google.sign_out'))

export async function googleLogout() {
  try {
    await signOutOfGoogle()
  } catch (error) {
    reportFailure('GoogleAuthorizationManager.logout()', error)
    throw refused()
  }
}

/** Whoever signs out reports the failure. */
export async function googleOneTapLogout() {
  await signOutOfGoogle().catch(() => {
    throw refused()
  })
}
