import { call, put, select, take } from 'typed-redux-saga'
import { userIdleFor } from 'app/platform/device/userIdle'
import {
  selectFilterLocation,
  selectIsPlaceGuessed,
  selectIsSearchIdle,
} from 'app/records/search/searchSelectors'
import { choosePlace, clearSearch, postFiltersRequest } from 'app/records/search/searchSlice'
import { getPlaceName } from 'app/services/places/savedLocation'
import { selectClosestLocationToCurrent } from 'app/session/envSelectors'
import { getPopularListings } from './landingSlice'

/** The home screen changes only while the user isn't touching or scrolling it. */
const IDLE_MS = 500

/**
 * The position may be known long after the app has guessed a place at start-up: indoors, or when the user answers a
 * browser's prompt late. Replaces the guess with the user's city, but not a place that the user has chosen, and not
 * while search results are open.
 */
export function* moveToUsersCity() {
  if (!(yield* select(selectIsPlaceGuessed))) return
  yield* call(userIdleFor, IDLE_MS)
  while (!(yield* select(selectIsSearchIdle))) {
    yield* take(clearSearch)
    yield* call(userIdleFor, IDLE_MS)
  }
  const city = yield* select(selectClosestLocationToCurrent)
  if (!city || !(yield* select(selectIsPlaceGuessed))) return
  const location = getPlaceName(city)
  const isGuessRight = location === (yield* select(selectFilterLocation))
  yield* put(choosePlace(city))
  yield* put(postFiltersRequest({ location, home: location, mapViewport: null }))
  // The home screen reloads its rows itself, but only while it has the focus.
  if (!isGuessRight) yield* put(getPopularListings())
}
