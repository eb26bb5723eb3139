/*
 * Wraps the calls to Google's maps and people services and passes each response through a schema.
 * The maps calls share `requestMaps`, which needs only the app's key; the profile calls share
 * `requestOwnProfile`, which also needs the user's access token.
 */
import axios from 'axios'
import {
  boolean,
  array,
  required,
  number,
  object,
  string,
  type Schema,
  type Infer,
} from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { device } from 'app/platform/device/device'
import { settings } from 'app/platform/settings/settings'
import { getVariableFromEnv } from 'app/services/server/getVariableFromEnv'
import { parseResponse } from 'app/services/server/parseResponse'

/**
 * `key` comes after the spread, so `params` can't replace it. A request that takes longer than 10
 * seconds fails.
 */
const requestMaps = <T>(schema: Schema<T>, path: string, params: Record<string, string>) =>
  parseResponse(
    schema,
    axios.get(`${settings.GOOGLE_MAPS_URL}maps/api/${path}`, {
      params: { ...params, key: settings.GOOGLE_KEY },
      timeout: 10000,
      // The key is restricted to the app by this header, on both systems.
      headers: { 'x-ios-bundle-identifier': device.bundleId },
    }),
  )

/**
 * `place_id` is optional, which is why `findPlaceId` falls back to an empty text.
 */
const prediction = object({
  description: required(string()),
  place_id: string(),
  structured_formatting: object({ main_text: string() }),
})

export type PlacePrediction = Infer<typeof prediction>

const placesResponse = object({ predictions: array(prediction) })

export type PlacesResponse = Infer<typeof placesResponse>

const corner = object({ lat: required(number()), lng: required(number()) })
const viewport = object({ northeast: required(corner), southwest: required(corner) })

/**
 * `types` defaults to an empty list, but `results` has no default, so callers must expect it to be
 * absent.
 */
const geocodeResponse = object({
  results: array(
    object({
      geometry: required(object({ viewport: required(viewport) })),
      types: array(string(), []),
    }),
  ),
})

/** The key for the people service depends on the server that the build uses. */
const peopleKey = () =>
  getVariableFromEnv({
    production: settings.GOOGLE_PEOPLE_KEY,
    alpha:
      device.osName === 'ios' ? settings.ALPHA_GOOGLE_PEOPLE_KEY : settings.BETA_GOOGLE_PEOPLE_KEY,
    beta: settings.BETA_GOOGLE_PEOPLE_KEY,
    errorMessage: localized('sign_up.auth.exceptions.apple.cannot_get_id_or_access_token'),
  })

/**
 * The key is awaited before the request is made, so if it can't be obtained, nothing is sent and
 * the promise rejects.
 */
const requestOwnProfile = async <T>(schema: Schema<T>, personFields: string, accessToken: string) =>
  parseResponse(
    schema,
    axios.get(`${settings.GOOGLE_PEOPLE_URL}v1/people/me/`, {
      params: { personFields, key: await peopleKey() },
      headers: { Authorization: `Bearer ${accessToken}` },
    }),
  )

const phoneNumber = object({
  metadata: object({ primary: boolean() }),
  type: string(),
  canonicalForm: string(),
})

/** The services of Google that the app calls directly. Errors are thrown to the caller. */
export const googleApi = {
  // The `geocode` type limits the suggestions to addresses and areas, without businesses.
  fetchPlacesApi: (input: string) =>
    requestMaps(placesResponse, 'place/autocomplete/json', { input, types: 'geocode' }),
  fetchViewportApi: (place_id: string) =>
    requestMaps(geocodeResponse, 'geocode/json', { place_id, fields: 'geometry,type' }),
  // The name "phoneNumbers" occurs twice for a reason: it selects the field to return and is the
  // key under which the response holds it.
  fetchPhoneNumbersApi: (accessToken: string) =>
    requestOwnProfile(object({ phoneNumbers: array(phoneNumber) }), 'phoneNumbers', accessToken),
  fetchAvatarApi: (accessToken: string) =>
    requestOwnProfile(
      object({ photos: array(object({ default: boolean(), url: string() })) }),
      'photos',
      accessToken,
    ),
}
