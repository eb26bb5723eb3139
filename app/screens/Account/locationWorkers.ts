import { call, join, put, race, select, spawn } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { convertLocation } from 'app/basics/converters'
import { getDeviceLocale } from 'app/i18n/localized'
import { device, getTimeZone } from 'app/platform/device/device'
import {
  readPosition,
  requestPositionPermission,
  startupDeadline,
} from 'app/platform/device/position'
import { selectFilterLocation, selectSearchedPlace } from 'app/records/search/searchSelectors'
import {
  choosePlace,
  getSearchIdle,
  guessPlace,
  postFiltersRequest,
  restorePlace,
} from 'app/records/search/searchSlice'
import {
  getPlaceName,
  readSavedLocation,
  type SavedLocation,
} from 'app/services/places/savedLocation'
import { findClosestLocations } from 'app/session/closestLocations'
import { updateEnvironment } from 'app/session/envRequests'
import { selectDefaultLocations } from 'app/session/envSelectors'
import { getUsersLocationFailure, getUsersLocationSuccess } from 'app/session/userSlice'
import { guessCityFromTimezone } from './guessCity'

/** Searches in `place`, unless another place was set before. Returns the one that is used. */
function* setInitialPlace(
  place: SavedLocation | null,
  setPlace: typeof choosePlace | typeof guessPlace,
) {
  const chosen = yield* select(selectSearchedPlace)
  if (chosen.title || chosen.city || chosen.placeId || !place) return chosen
  yield* put(setPlace(place))
  return place
}

/** Android phones without GPS reception return only a low-accuracy position. */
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

/** The city closest to the user; null if the position is unknown. */
function* locate(permission: ReturnType<typeof requestPositionPermission>) {
  try {
    const answer = yield* call(() => permission)
    if (answer !== 'granted') throw new Error(answer)
    const { latitude, longitude } = yield* call(watchUsersPosition)
    const metros = yield* call(loadMetros)
    const closest = findClosestLocations(metros, latitude, longitude).at(0)
    if (!closest) throw new Error('No closest locations found')
    const data = { country: closest.country, latitude, longitude }
    yield* put(getUsersLocationSuccess({ data, message: 'Location fetched.' }))
    return closest
  } catch (error) {
    const message = reportFailure('getUsersLocationRequest', error)
    yield* put(getUsersLocationFailure({ message }))
    return null
  }
}

/**
 * Sets the city with which the home screen and the search start, whether or not the user shares their position.
 * If the position takes too long, the city is a guess at first, which `moveToUsersCity` corrects.
 */
export function* getUsersLocationRequest() {
  const hadLocation = Boolean(yield* select(selectFilterLocation))
  yield* put(restorePlace(yield* call(readSavedLocation)))
  const permission = requestPositionPermission()
  const locating = yield* spawn(locate, permission)
  const { closest } = yield* race({
    closest: join(locating),
    isLate: call(startupDeadline, permission),
  })
  if (closest) {
    yield* put(getSearchIdle())
    const place = yield* call(setInitialPlace, closest, choosePlace)
    const location = getPlaceName(place)
    yield* put(postFiltersRequest({ location, home: location, mapViewport: null }))
    return
  }
  const metros = yield* select(selectDefaultLocations)
  const guess = guessCityFromTimezone(getTimeZone(), getDeviceLocale(), metros)
  const setPlace = locating.isRunning() ? guessPlace : choosePlace
  const place = yield* call(setInitialPlace, guess, setPlace)
  if (!hadLocation) yield* put(postFiltersRequest({ location: getPlaceName(place) }))
}
