import { reportFailure } from 'app/analytics/reportFailure'
import { addGoogleScopes } from 'app/platform/accounts/googleSignIn'
import { googleApi } from 'app/services/places/googleApi'

/** The user's phone numbers and basic profile. */
const GOOGLE_API_SCOPES = ['user.phonenumbers.read', 'userinfo.profile'].map(
  (scope) => `https://www.googleapis.com/auth/${scope}`,
)

/** What Google tells of a new user beside the name. Without it the user is asked later. */
export async function askForAdditionalGoogleInfo(accessToken: string) {
  const guard =
    (step: string) =>
    (error: unknown): null => {
      reportFailure(`askForAdditionalGoogleInfo.${step}`, error)
      return null
    }
  await addGoogleScopes(GOOGLE_API_SCOPES).catch(guard('addScopes'))
  const phones = await googleApi
    .fetchPhoneNumbersApi(accessToken)
    .catch(guard('fetchPhoneNumbersApi'))
  const photos = await googleApi.fetchAvatarApi(accessToken).catch(guard('fetchAvatarApi'))
  return { phoneData: phones?.data ?? null, avatarData: photos?.data ?? null }
}
