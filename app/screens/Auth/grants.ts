import { reportFailure } from 'app/analytics/reportFailure'
import { boolean, object } from 'app/basics/schema'
import { convertToSentenceCase } from 'app/i18n/labels'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest } from 'app/services/server/request'
import { AuthProvider, type AuthProviderName } from './authProvider'

/** The sign-in methods of an account. If all are false, there is no account. */
export type Grants = Record<AuthProviderName, boolean>

const grantsSchema = object({
  email: boolean(false),
  facebook: boolean(false),
  apple: boolean(false),
  google: boolean(false),
})

function convertCheckGrants(response: unknown): Grants {
  const { email, facebook, apple, google } = parseOrThrow(grantsSchema, response)
  return { email, facebook, apple, google }
}

type GrantsParams = {
  method?: AuthProviderName
  /** The e-mail address in Base64. */
  username?: string
  /** Apple's identity token, or the user's id at the other providers. */
  token?: string
  /** The identity token of Google One Tap. */
  idToken?: string
}

function queryOf({ method, username, token, idToken }: GrantsParams) {
  switch (method) {
    case AuthProvider.Email:
      return { username }
    case AuthProvider.Apple:
      return { apple_id_token: token }
    case AuthProvider.Facebook:
      return { facebook_id: token }
    case AuthProvider.Google:
      return idToken ? { google_id_token: idToken, username } : { google_id: token, username }
  }
}

/** Checks whether an e-mail address or a provider's user has an account here, and with which sign-in methods. */
export async function checkGrantsRequest(params: GrantsParams): Promise<Grants> {
  try {
    const credential = params.token ?? params.username
    const { data } = await getRequest({
      endpoint: Endpoints.CheckGrants,
      query: queryOf(params),
      options: { useAccessToken: false, authToken: credential ? `Bearer ${credential}` : null },
    })
    return convertCheckGrants(data)
  } catch (error) {
    reportFailure('checkGrantsRequest', error)
    throw new UserFacingError(localized('sign_up.auth.exceptions.something_went_wrong'))
  }
}

const grantedMethod = (grants: Grants) =>
  Object.entries(grants).findLast(([, isGranted]) => isGranted === true)?.[0] ?? AuthProvider.Email

/** The account's sign-in method as a label, such as "Google". */
export const getGrantedMethodName = (grants: Grants) => convertToSentenceCase(grantedMethod(grants))

/** Throws an error that tells the user which sign-in method the account has. */
export function handleGrantsError({
  grants,
  isSignUp = false,
}: {
  grants: Grants
  isSignUp?: boolean
}): never {
  const advice = `${isSignUp ? 'sign_up' : 'sign_in'}.auth.exceptions` as const
  throw new UserFacingError(
    grantedMethod(grants) === AuthProvider.Email
      ? localized(`${advice}.use_email_pw`)
      : localizedWithArgs(`${advice}.use_other_method`, getGrantedMethodName(grants)),
  )
}
