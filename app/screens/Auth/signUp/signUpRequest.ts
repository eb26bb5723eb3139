/*
 * Creates an account at the sign-up endpoint and parses the response into a session. Both kinds of
 * sign-up share the first part of the body and differ in the rest. A failure is reported with its
 * cause, but callers only get the general message.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { device } from 'app/platform/device/device'
import type { AuthProviderName } from 'app/screens/Auth/authProvider'
import type { RwgToken } from 'app/screens/Auth/rwgToken'
import { Endpoints, GrantTypes } from 'app/services/server/endpoints'
import { postRequest } from 'app/services/server/request'
import { parseNewSession, type Session } from 'app/services/session/session'

/**
 * One type serves both grants, so a field can be set and still not be sent. The password and
 * unsubscribe go out only with SignUp, the provider, name and phone fields only with SocialSignUp.
 * signUpWithCorvantia, for example, passes a provider that never gets into the body.
 */
export type SignUpArguments = {
  grantType: typeof GrantTypes.SignUp | typeof GrantTypes.SocialSignUp
  /** The e-mail address. */
  username: string
  password?: string
  /** The user opts out of marketing e-mails. */
  unsubscribe?: boolean
  provider?: AuthProviderName
  providerId?: string
  socialAccessToken?: string
  /** The e-mail address from the provider. */
  email?: string
  firstName?: string
  lastName?: string
  /** In the international format, such as "+14155550172". */
  phone?: string
  phoneCountry?: string
  phoneCountryCode?: string
  isGoogleOneTap?: boolean
  /** The referral that the user has followed, and the kind of source. */
  entitlementId?: string
  source?: string
  projectInviteId?: string
  rwgToken?: RwgToken
  /** The device's id in the fraud prevention service. */
  fcToken?: string
}

function bodyOf(args: SignUpArguments) {
  const { fcToken, rwgToken } = args
  // The device and reservation objects are built only if their token is present, so the server
  // doesn't get a half-filled one.
  const account = {
    grant_type: args.grantType,
    username: args.username,
    entitlement_id: args.entitlementId,
    source: args.source,
    forterMobileData: fcToken && {
      forterMobileUID: fcToken,
      mobileAppVersion: device.version,
      mobileOSType: device.osName,
      mobileDeviceBrand: device.brand,
      mobileDeviceModel: device.model,
    },
    gmaps_booking: rwgToken && { rwg_token: rwgToken.token, exp: rwgToken.expiration },
  }
  if (args.grantType === GrantTypes.SignUp) {
    return { ...account, password: args.password, unsubscribe: args.unsubscribe }
  }
  // The provider workers pass one address as both username and email. continueWithEmailSaga passes
  // only the username, as that address was typed in by the user and didn't come from the provider.
  return {
    ...account,
    social_data: { email: args.email },
    provider: args.provider,
    provider_id: args.providerId,
    social_access_token: args.socialAccessToken,
    first_name: args.firstName,
    last_name: args.lastName,
    phone: args.phone,
    phone_country: args.phoneCountry,
    phone_country_code: args.phoneCountryCode,
  }
}

/** Creates an account and returns its first session. */
export async function signUpRequest(args: SignUpArguments): Promise<Session> {
  try {
    const { socialAccessToken, projectInviteId: project_invite_id } = args
    // The invitation travels in the query and not in the body. A social token is sent twice, as
    // the bearer token and in the body; a password sign-up has no token to authorize with.
    const { data } = await postRequest({
      endpoint: Endpoints.SignUp,
      data: bodyOf(args),
      query: { project_invite_id },
      options: {
        useAccessToken: false,
        authToken: socialAccessToken ? `Bearer ${socialAccessToken}` : null,
      },
    })
    return parseNewSession(data)
  } catch (error) {
    reportFailure('signUpRequest', error)
    // The cause is lost to callers from here on, which is why signUpWithCorvantia checks the
    // password itself after a failure.
    throw new Error(localized('common.exceptions.something_went_wrong'))
  }
}
