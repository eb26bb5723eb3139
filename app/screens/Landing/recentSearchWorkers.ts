import { call, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { text } from 'app/basics/schema'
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

/** The server writes down this phone's own search a moment after the phone does. */
const OWN_SEARCH_MS = 60_000

const isNewer = (search: PastSearch | undefined, stored: RecentSearch | undefined) =>
  Boolean(search?.searchDate && search.activityId) &&
  (!stored?.searchDate || (search?.searchDate ?? 0) > stored.searchDate + OWN_SEARCH_MS)

/** The server knows of searches on other phones: the newer one counts, when its place is known. */
function* findLastSearch() {
  const server = yield* call(getLastSearchFromServer)
  const parsed = { shouldParseItem: true }
  const stored = recentSearch(yield* call(LocalStorage.getItem<unknown>, RECENT_SEARCH, parsed))
  const activityId = text('')(yield* call(LocalStorage.getItem<unknown>, SAVED_ACTIVITY, parsed))
  if (server && isNewer(server, stored)) {
    const { location = '', placeId: knownPlace, ...search } = server
    const placeId = knownPlace || (yield* call(getPlaceIdFromLocation, location))
    if (placeId) {
      // Results that are open stay where they are.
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

/** Learns from the last search for what the guest hires spaces. */
export function* getInitialUseType() {
  try {
    const { search, activityId } = yield* call(findLastSearch)
    yield* put(setNudgeSearch(search))
    const activity = yield* select(selectEnteredActivityByKeyword(activityId))
    if (!(yield* select(selectFilterKeyword))) {
      yield* put(postFiltersRequest({ keyword: activity?.dropdown ?? '' }))
    }
    const useType = activity?.use_type?.toLowerCase() ?? ''
    // No activity stands for off-sites as a whole; meetings do.
    const key = useType === 'off-site' ? 'meeting' : useType
    yield* put(setIsReturningUser(key !== ''))
    yield* put(
      getInitialUseTypeSuccess((yield* select(selectEnteredActivityByKeyword(key))) ?? undefined),
    )
  } catch (error) {
    reportFailure('landing/getInitialUseType', error)
  }
}

/** The home screen changes with it, which must not hold up the results that cover it. */
const QUIET_MS = 5000

function* becomeReturningUser() {
  const { next } = yield* race({
    quiet: call(userIdleFor, QUIET_MS),
    left: take(clearSearch),
    // Each further page is a search that is remembered, and waits anew.
    next: take(setNudgeSearch),
  })
  if (!next) yield* call(getInitialUseType)
}

/** Remembers a search on the phone. The first one makes a new guest a returning one. */
export function* saveRecentSearch({ payload: record }: ReturnType<typeof searchMade>) {
  try {
    const search = { ...record, searchDate: Date.now() }
    yield* call(LocalStorage.setItem, SAVED_ACTIVITY, record.activityId ?? '')
    yield* call(LocalStorage.setItem, RECENT_SEARCH, search)
    yield* put(setNudgeSearch(search))
    // Detached: it reads the server's history, for which no search should wait.
    if (!(yield* select(selectIsReturningUser))) yield* spawnForSession(becomeReturningUser)
  } catch (error) {
    reportFailure('landing/saveRecentSearch', error)
  }
}

/** The next user of the phone starts without the search of this one, also at the next start. */
export async function forgetRecentSearch() {
  await LocalStorage.setItem(RECENT_SEARCH, null)
  await LocalStorage.setItem(SAVED_ACTIVITY, '')
}
