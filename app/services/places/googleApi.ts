import axios from 'axios'
import { localized } from 'app/i18n/localized'
import { device } from 'app/platform/device/device'
import { settings } from 'app/platform/settings/settings'
import { getVariableFromEnv } from 'app/services/server/getVariableFromEnv'

const askMaps = <Answer>(path: string, params: Record<string, string>) =>
  axios.get<Answer>(`${settings.GOOGLE_MAPS_URL}maps/api/${path}`, {
    params: { ...params, key: settings.GOOGLE_KEY },
    timeout: 10000,
    // The key is restricted to the app by this header, on both systems.
    headers: { 'x-ios-bundle-identifier': device.bundleId },
  })

export type PlacePrediction = {
  description: string
  place_id?: string
  structured_formatting?: { main_text?: string }
}

export type PlacesAnswer = { predictions?: PlacePrediction[] }

type Corner = { lat: number; lng: number }

export type GeocodeAnswer = {
  results?: { geometry: { viewport: { northeast: Corner; southwest: Corner } }; types: string[] }[]
}

/** The people service's key belongs to the server that the build talks to. */
const peopleKey = () =>
  getVariableFromEnv({
    production: settings.GOOGLE_PEOPLE_KEY,
    alpha:
      device.osName === 'ios' ? settings.ALPHA_GOOGLE_PEOPLE_KEY : settings.BETA_GOOGLE_PEOPLE_KEY,
    beta: settings.BETA_GOOGLE_PEOPLE_KEY,
    errorMessage: localized('sign_up.auth.exceptions.apple.cannot_get_id_or_access_token'),
  })

const askAboutMe = async <Answer>(personFields: string, accessToken: string) =>
  axios.get<Answer>(`${settings.GOOGLE_PEOPLE_URL}v1/people/me/`, {
    params: { personFields, key: await peopleKey() },
    headers: { Authorization: `Bearer ${accessToken}` },
  })

type PhoneNumber = { metadata?: { primary?: boolean }; type?: string; canonicalForm?: string }

/** Google's services that the app asks itself. A failure reaches the caller. */
export const googleApi = {
  fetchPlacesApi: (input: string) =>
    askMaps<PlacesAnswer>('place/autocomplete/json', { input, types: 'geocode' }),
  fetchViewportApi: (place_id: string) =>
    askMaps<GeocodeAnswer>('geocode/json', { place_id, fields: 'geometry,type' }),
  fetchPhoneNumbersApi: (accessToken: string) =>
    askAboutMe<{ phoneNumbers?: PhoneNumber[] }>('phoneNumbers', accessToken),
  fetchAvatarApi: (accessToken: string) =>
    askAboutMe<{ photos?: { default?: boolean; url?: string }[] }>('photos', accessToken),
}
