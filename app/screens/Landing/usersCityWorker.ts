import { call, put, select, take } from 'typed-redux-saga'
import { userIdleFor } from 'app/platform/device/userIdle'
import { selectIsPlaceGuessed, selectIsSearchIdle } from 'app/records/search/searchSelectors'
import { choosePlace, clearSearch, postFiltersRequest } from 'app/records/search/searchSlice'
import { selectClosestLocationToCurrent } from 'app/session/envSelectors'
import { getPopularListings } from './landingSlice'

/** Nothing on the home screen changes under a finger. */
const REST_MS = 500

/**
 * A browser's user may say where they are long after the start has guessed it. What was chosen meanwhile stays,
 * and so do results while they are open.
 */
export function* moveToUsersCity() {
  if (!(yield* select(selectIsPlaceGuessed))) return
  yield* call(userIdleFor, REST_MS)
  while (!(yield* select(selectIsSearchIdle))) {
    yield* take(clearSearch)
    yield* call(userIdleFor, REST_MS)
  }
  const city = yield* select(selectClosestLocationToCurrent)
  if (!city || !(yield* select(selectIsPlaceGuessed))) return
  const location = city.title || city.city || ''
  yield* put(choosePlace(city))
  yield* put(postFiltersRequest({ location, home: location, mapViewport: null }))
  // The home screen itself does so only while it is shown.
  yield* put(getPopularListings())
}
