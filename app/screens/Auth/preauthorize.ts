/*
 * Finds out which grants a user has, for an email address or for an account of Apple, Facebook or
 * Google. The social functions fetch the provider's account first, pass its token or id to
 * `checkGrants`, and return the grants together with the `credentials` for signing in.
 * `withErrorReport` wraps each exported `preauthorizeWith...` function, so a failure is reported
 * under that function's name and still reaches the caller.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { convertToBuffer } from 'app/basics/converters'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { GrantTypes } from 'app/services/server/endpoints'
import { AuthProvider } from './authProvider'
import { isValidEmail } from './authRules'
import { checkGrantsRequest } from './grants'
import { getAppleAccount } from './providers/appleProvider'
import { getFacebookAccount } from './providers/facebookProvider'
import { getGoogleAccount } from './providers/googleProvider'
import { SOCIAL_EXCEPTION } from './showError'

/**
 * Gives undefined for a missing, empty or invalid address, so a social check goes on without a
 * username instead of failing.
 */
export const encodeEmail = (email?: string | null) =>
  email && isValidEmail(email) ? convertToBuffer(email) : undefined

/** Requests the grants. Without any there is no account yet, and the user can sign up. */
async function checkGrants(params: Parameters<typeof checkGrantsRequest>[0]) {
  // One truthy grant rules the sign-up out: `{ a: false, b: true }` gives false for
  // `isSignUpAvailable`, while an empty object gives true.
  const grants = await checkGrantsRequest(params)
  return { grants, isSignUpAvailable: !Object.values(grants).some(Boolean) }
}

/** Reports an error of `run` under `name`, and rethrows it. The worker reports it again. */
const withErrorReport =
  <Args extends unknown[], Result>(name: string, run: (...args: Args) => Promise<Result>) =>
  (...args: Args) =>
    run(...args).catch((error: unknown) => {
      reportFailure(name, error)
      // Without this the promise would resolve to undefined, and the caller would take the failure
      // for a result.
      throw error
    })

export const preauthorizeWithCorvantia = withErrorReport(
  'preauthorizeWithCorvantia',
  async (email: { value: string; isValid: boolean }) => {
    if (!email.isValid) {
      throw new UserFacingError(localized('sign_up.auth.exceptions.incorrect_email_address'))
    }
    return checkGrants({ method: AuthProvider.Email, username: encodeEmail(email.value) })
  },
)

/** The `credentials` that the functions below return sign the user in, if there is an account. */
const socialLogin = { grantType: GrantTypes.SocialLogin }

export const preauthorizeWithApple = withErrorReport('preauthorizeWithApple', async () => {
  const { idToken, email, firstName, lastName } = await getAppleAccount()
  // The token is needed twice below, for the grant check and for the credentials, so there is no
  // point in going on without it.
  if (!idToken)
    throw new UserFacingError(localized('sign_up.auth.exceptions.cannot_get_access_token'))
  const provider = AuthProvider.Apple
  return {
    ...(await checkGrants({ method: provider, token: idToken, username: encodeEmail(email) })),
    credentials: { ...socialLogin, provider, socialAccessToken: idToken },
    idToken,
    username: email ?? undefined,
    firstName,
    lastName,
  }
})

export const preauthorizeWithFacebook = withErrorReport('preauthorizeWithFacebook', async () => {
  const { id: identifier, accessToken, email } = await getFacebookAccount()
  const provider = AuthProvider.Facebook
  // The grant check below uses the Facebook id alone. The email only goes into the result, where
  // null becomes undefined.
  const username = email ?? undefined
  return {
    ...(await checkGrants({ method: provider, token: identifier })),
    credentials: {
      ...socialLogin,
      provider,
      username,
      providerId: identifier,
      socialAccessToken: accessToken,
    },
    accessToken,
    identifier,
    username,
  }
})

const requestGoogleAccount = () =>
  getGoogleAccount().catch((error: unknown) => {
    // Passed on unchanged, so that it can still be recognised by its message. Other errors are
    // replaced with a general text for the user.
    if (error instanceof Error && error.message === SOCIAL_EXCEPTION) throw error
    throw new UserFacingError(localized('sign_up.auth.exceptions.something_went_wrong'))
  })

export const preauthorizeWithGoogle = withErrorReport('preauthorizeWithGoogle', async () => {
  const { id: identifier, email, accessToken, firstName, lastName } = await requestGoogleAccount()
  const provider = AuthProvider.Google
  return {
    ...(await checkGrants({ method: provider, token: identifier, username: encodeEmail(email) })),
    credentials: {
      ...socialLogin,
      provider,
      email,
      providerId: identifier,
      socialAccessToken: accessToken,
    },
    username: email,
    identifier,
    accessToken,
    firstName,
    lastName,
  }
})
