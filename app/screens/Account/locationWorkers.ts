import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { convertLocation } from 'app/basics/converters'
import { getDeviceLocale } from 'app/i18n/localized'
import { device, getTimeZone } from 'app/platform/device/device'
import { readPosition, requestPositionPermission } from 'app/platform/device/position'
import { selectFilterLocation, selectSearchedPlace } from 'app/records/search/searchSelectors'
import {
  choosePlace,
  getSearchIdle,
  postFiltersRequest,
  restorePlace,
} from 'app/records/search/searchSlice'
import { readSavedLocation, type SavedLocation } from 'app/services/places/savedLocation'
import { findClosestLocations } from 'app/session/closestLocations'
import { updateEnvironment } from 'app/session/envRequests'
import { selectDefaultLocations } from 'app/session/envSelectors'
import { getUsersLocationFailure, getUsersLocationSuccess } from 'app/session/userSlice'
import { guessCityFromTimezone } from './guessCity'

/** Keeps a place that was chosen before; else `place` becomes the chosen one. */
function* choosePlaceOnce(place?: SavedLocation | null) {
  const chosen = yield* select(selectSearchedPlace)
  if (chosen.title || chosen.city || chosen.placeId || !place) return chosen
  yield* put(choosePlace(place))
  return place
}

/** Android phones without a clear view of the sky answer only the rougher question. */
const watchUsersPosition = () =>
  device.osName === 'android'
    ? readPosition().catch(() => readPosition({ isPrecise: false }))
    : readPosition()

function* loadMetros() {
  const metros = yield* select(selectDefaultLocations)
  if (metros?.length) return metros
  const { data } = yield* call(updateEnvironment)
  return convertLocation(data?.metros)
}

function* locate() {
  const permission = yield* call(requestPositionPermission)
  if (permission !== 'granted') throw new Error(permission)
  const { latitude, longitude } = yield* call(watchUsersPosition)
  yield* put(getSearchIdle())
  const metros = yield* call(loadMetros)
  const closest = findClosestLocations(metros, latitude, longitude).at(0)
  if (!closest) throw new Error('No closest locations found')
  const place = yield* call(choosePlaceOnce, closest)
  const location = place.title || place.city || ''
  yield* put(postFiltersRequest({ location, home: location, mapViewport: null }))
  const data = { country: closest.country, latitude, longitude }
  yield* put(getUsersLocationSuccess({ data, message: 'Location fetched.' }))
}

/** Decides from which city home screen and search start. It always ends, whatever the user allows. */
export function* getUsersLocationRequest() {
  const hadLocation = Boolean(yield* select(selectFilterLocation))
  yield* put(restorePlace(yield* call(readSavedLocation)))
  try {
    yield* call(locate)
  } catch (error) {
    const message = reportFailure('getUsersLocationRequest', error)
    const metros = yield* select(selectDefaultLocations)
    const guess = guessCityFromTimezone(getTimeZone(), getDeviceLocale(), metros)
    const place = yield* call(choosePlaceOnce, guess)
    if (!hadLocation) yield* put(postFiltersRequest({ location: place.title || place.city || '' }))
    yield* put(getUsersLocationFailure({ message }))
  }
}
