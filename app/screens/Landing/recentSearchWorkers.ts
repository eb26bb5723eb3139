import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { string } from 'app/basics/schema'
import { userIdleFor } from 'app/platform/device/userIdle'
import type { searchMade } from 'app/records/search/searchMade'
import { selectFilterKeyword, selectIsSearchIdle } from 'app/records/search/searchSelectors'
import { choosePlace, clearSearch, postFiltersRequest } from 'app/records/search/searchSlice'
import { getPlaceIdFromLocation } from 'app/services/places/getPlaceIdFromLocation'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { LocalStorage } from 'app/services/state/LocalStorage'
import { selectEnteredActivityByKeyword } from 'app/session/envSelectors'
import { spawnForSession } from 'app/session/sessionEnded'
import { ssoIdSelector } from 'app/session/userSelectors'
import { fetchHistory } from './fetchHistory'
import type { PastSearch } from './historyApi'
import { selectIsReturningUser } from './landingSelectors'
import { getInitialUseTypeSuccess, setIsReturningUser, setNudgeSearch } from './landingSlice'
import { recentSearch, type RecentSearch } from './nudgeRecords'

const RECENT_SEARCH = 'recentSearch'
const SAVED_ACTIVITY = 'savedActivityId'

function* getLastSearchFromServer() {
  if (!(yield* select(ssoIdSelector))) return undefined
  try {
    const [newest] = yield* call(fetchHistory, { eventName: 'search' } as const)
    return newest?.metadata
  } catch (error) {
    const location = 'landing/getRecentlyViewedListingsFromServer'
    reportServerFailure(location, error)
    return undefined
  }
}

/** The server saves a search of this phone a moment after the phone does, so its copy seems newer. */
const OWN_SEARCH_MS = 60_000

const isNewer = (search: PastSearch | undefined, stored: RecentSearch | undefined) =>
  Boolean(search?.searchDate && search.activityId) &&
  (!stored?.searchDate || (search?.searchDate ?? 0) > stored.searchDate + OWN_SEARCH_MS)

/** The last search on this phone, or a newer one from the server's history if its place is known. */
function* findLastSearch() {
  const serverSearch = yield* call(getLastSearchFromServer)
  const options = { shouldParseItem: true }
  const stored = recentSearch(yield* call(LocalStorage.getItem<unknown>, RECENT_SEARCH, options))
  const activityId = string('')(yield* call(LocalStorage.getItem<unknown>, SAVED_ACTIVITY, options))
  if (serverSearch && isNewer(serverSearch, stored)) {
    const { location = '', placeId: knownPlace, ...search } = serverSearch
    const placeId = knownPlace || (yield* call(getPlaceIdFromLocation, location))
    if (placeId) {
      // Search results that are open keep their place.
      if (yield* select(selectIsSearchIdle)) {
        const place = { title: location, city: location, placeId, place_id: placeId }
        yield* put(choosePlace(place))
        yield* put(postFiltersRequest({ location, home: location, mapViewport: null }))
      }
      return { search, activityId: search.activityId ?? '' }
    }
  }
  return { search: stored, activityId }
}

/** Derives the guest's use type from the last search. */
export function* getInitialUseType() {
  try {
    const { search, activityId } = yield* call(findLastSearch)
    yield* put(setNudgeSearch(search))
    const activity = yield* select(selectEnteredActivityByKeyword(activityId))
    if (!(yield* select(selectFilterKeyword))) {
      yield* put(postFiltersRequest({ keyword: activity?.dropdown ?? '' }))
    }
    const useType = activity?.use_type?.toLowerCase() ?? ''
    // There is no activity for off-sites in general, so they count as meetings.
    const key = useType === 'off-site' ? 'meeting' : useType
    yield* put(setIsReturningUser(key !== ''))
    yield* put(
      getInitialUseTypeSuccess((yield* select(selectEnteredActivityByKeyword(key))) ?? undefined),
    )
  } catch (error) {
    reportFailure('landing/getInitialUseType', error)
  }
}

/** Waits until the user is idle: re-rendering the home screen would block the search results above it. */
const IDLE_MS = 5000

function* becomeReturningUser() {
  const { next } = yield* race({
    quiet: call(userIdleFor, IDLE_MS),
    left: take(clearSearch),
    // Each further page of results is stored as another search, which starts its own wait.
    next: take(setNudgeSearch),
  })
  if (!next) yield* call(getInitialUseType)
}

/** Stores a search on the phone. The first one makes a new guest a returning one. */
export function* saveRecentSearch({ payload: record }: ReturnType<typeof searchMade>) {
  try {
    const search = { ...record, searchDate: Date.now() }
    yield* call(LocalStorage.setItem, SAVED_ACTIVITY, record.activityId ?? '')
    yield* call(LocalStorage.setItem, RECENT_SEARCH, search)
    yield* put(setNudgeSearch(search))
    // Detached: it fetches the server's history, and no search should wait for that.
    if (!(yield* select(selectIsReturningUser))) yield* spawnForSession(becomeReturningUser)
  } catch (error) {
    reportFailure('landing/saveRecentSearch', error)
  }
}

/** Clears the stored search, so that the next user of the phone doesn't start with it, even after a restart. */
export async function forgetRecentSearch() {
  await LocalStorage.setItem(RECENT_SEARCH, null)
  await LocalStorage.setItem(SAVED_ACTIVITY, '')
}
