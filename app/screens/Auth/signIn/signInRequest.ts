/*
 * Exchanges credentials for a session at the sign-in endpoint. The grant type decides which fields
 * are sent, and the response is parsed into a session. A failure is reported with its real cause
 * and then replaced by a UserFacingError, so callers can only tell failures apart by the message.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { object, string } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import type { AuthProviderName } from 'app/screens/Auth/authProvider'
import { Endpoints, GrantTypes } from 'app/services/server/endpoints'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { postRequest } from 'app/services/server/request'
import { getSsoHandshakeToken } from 'app/services/session/handshake'
import { parseNewSession, type Session } from 'app/services/session/session'

/** The server rejects the sign-in because the account is no longer active. */
export const INACTIVE_ACCOUNT_EXCEPTION = 'INACTIVE_ACCOUNT_EXCEPTION'

/** Fields that the grant type doesn't use are ignored. */
export type SignInArguments = {
  grantType: string
  username?: string
  password?: string
  email?: string
  provider?: AuthProviderName
  providerId?: string
  socialAccessToken?: string
  refresh_token?: string
  isGoogleOneTap?: boolean
}

/**
 * Picks the fields of the grant and renames them for the server, such as providerId to
 * provider_id. It runs inside the try of signInRequest, so an unknown grant is reported and
 * reaches the caller as a UserFacingError too.
 */
function bodyOf(args: SignInArguments) {
  const { grantType: grant_type, username, password, email, provider, refresh_token } = args
  const { providerId: provider_id, socialAccessToken: social_access_token } = args
  switch (grant_type) {
    case GrantTypes.Password:
      return { grant_type, username, password }
    case GrantTypes.SocialLogin:
      return { grant_type, email, provider, provider_id, social_access_token }
    case GrantTypes.RefreshToken:
      return { grant_type, refresh_token }
    default:
      throw new Error(`No such grant: ${grant_type}`)
  }
}

const errorSchema = object({ error_description: object({ id: string(), message: string() }) })

/**
 * An inactive account yields the constant itself and not a text, because showError compares the
 * message with it to offer the support button. A body that doesn't match the schema gets the
 * general message.
 */
function messageFor(error: unknown) {
  const reason = parseErrorBody(errorSchema, error)?.error_description
  if (reason?.id === 'inactive_account') return INACTIVE_ACCOUNT_EXCEPTION
  return localized(
    reason?.message === 'Invalid Password'
      ? 'sign_up.auth.exceptions.incorrect_combination'
      : 'common.exceptions.something_went_wrong',
  )
}

/** Turns a password, a social account or a refresh token into a session. */
export async function signInRequest(args: SignInArguments): Promise<Session> {
  try {
    // The handshake token is fetched within the try, so failing to get it is handled like a failed
    // request.
    const { data } = await postRequest({
      endpoint: Endpoints.SignIn,
      data: bodyOf(args),
      options: { useAccessToken: false, authToken: await getSsoHandshakeToken() },
    })
    return parseNewSession(data)
  } catch (error) {
    reportFailure('signInRequest', error)
    throw new UserFacingError(messageFor(error))
  }
}
