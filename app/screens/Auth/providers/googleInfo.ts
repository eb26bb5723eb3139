import { reportFailure } from 'app/analytics/reportFailure'
import { addGoogleScopes } from 'app/platform/accounts/googleSignIn'
import { googleApi } from 'app/services/places/googleApi'

/** The user's phone numbers and basic profile. */
const GOOGLE_API_SCOPES = ['user.phonenumbers.read', 'userinfo.profile'].map(
  (scope) => `https://www.googleapis.com/auth/${scope}`,
)

/** Fetches a new user's phone numbers and photos. If that fails, a later step of the sign-up asks for them. */
export async function askForAdditionalGoogleInfo(accessToken: string) {
  const nullOnError =
    (step: string) =>
    (error: unknown): null => {
      reportFailure(`askForAdditionalGoogleInfo.${step}`, error)
      return null
    }
  await addGoogleScopes(GOOGLE_API_SCOPES).catch(nullOnError('addScopes'))
  const phones = await googleApi
    .fetchPhoneNumbersApi(accessToken)
    .catch(nullOnError('fetchPhoneNumbersApi'))
  const photos = await googleApi.fetchAvatarApi(accessToken).catch(nullOnError('fetchAvatarApi'))
  return { phoneData: phones?.data ?? null, avatarData: photos?.data ?? null }
}
