import { call, delay, put, race, select, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { createSubject } from 'app/basics/createSubject'
import { localizeAllFilters } from 'app/i18n/filterLabels'
import { toReviewDates } from 'app/records/bookings/selectedDate'
import { selectEnteredActivity } from 'app/records/search/searchedActivity'
import type { SearchFilter } from 'app/records/search/searchFilter'
import {
  filterSelector,
  selectDefaultTimesForActivity,
  selectDefaultTimesLoaded,
  selectFilterKeyword,
  selectIsSearchLoading,
  selectSearchParamsForPrices,
} from 'app/records/search/searchSelectors'
import {
  getAllFiltersFailure,
  getAllFiltersRequest,
  getAllFiltersSuccess,
  getDefaultTimesByActivityFailure,
  getDefaultTimesByActivitySuccess,
  getSearchFailure,
  getSearchSuccess,
  getDefaultTimesByActivityRequest,
  movePreselectedTimes,
  postFiltersRequest,
  type getSearchRequest,
} from 'app/records/search/searchSlice'
import { googleApi, type PlacePrediction } from 'app/services/places/googleApi'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { inChunks } from 'app/services/state/inChunks'
import { selectEnvSearchActivities } from 'app/session/envSelectors'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import { getDefaultHours } from './dates/defaultHours'
import { getDefaultTimePayloadForSelections } from './dates/defaultTimeDays'
import { toListingCard } from './derivedSearchSelectors'
import { performSearch } from './performSearch'
import { getPlacesFailure, getPlacesSuccess, type getPlaces } from './placesSlice'
import {
  searchListingsPricesFailure,
  searchListingsPricesSuccess,
  type searchListingsPricesRequest,
} from './searchListingsPricesSlice'
import {
  fetchDefaultTimesByActivityRequest,
  fetchFiltersRequest,
  postSearchListingsPricesRequest,
} from './searchRequests'

/** Milliseconds that a search waits for the default times of its activity. */
const MAX_WAIT = 2000

/** Times that nobody has turned are the default ones of an activity. After a change of activity, its own replace them. */
function* followActivity() {
  const { calendar, keyword, ...choice } = yield* select(filterSelector)
  const { timeSelected, isPreselected, activity } = calendar
  if (!timeSelected || !isPreselected || activity === keyword) return
  const days = getDefaultTimePayloadForSelections(choice) ?? []
  const { isLate } = yield* race({
    loaded: call(getDefaultTimesByActivityRequestWorker, getDefaultTimesByActivityRequest(days)),
    isLate: delay(MAX_WAIT),
  })
  // Without an answer the times stay, and the next page doesn't ask again.
  const times: Partial<SearchFilter> = { calendar: { ...calendar, activity: keyword } }
  if (!isLate && (yield* select(selectDefaultTimesLoaded))) {
    const hours = getDefaultHours(yield* select(selectDefaultTimesForActivity))
    const { startTime, endTime } = toReviewDates('', hours)
    Object.assign(times, hours, { startTime, endTime })
  }
  yield* put(movePreselectedTimes(times))
}

export function* getSearchRequestWorker({ payload }: ReturnType<typeof getSearchRequest>) {
  yield* call(followActivity)
  // The guest may have left while the search was throttled.
  if (!(yield* select(selectIsSearchLoading))) return
  try {
    const result = yield* call(performSearch, payload)
    // Fills the cache of `toListingCard` in chunks, before the list and the map render the cards.
    yield* call(inChunks, Object.values(result.data), toListingCard)
    yield* put(getSearchSuccess(result))
  } catch (error) {
    yield* put(getSearchFailure({ message: stringifyError(error) }))
  }
}

/** After a change of language, translates the searched activity and refetches the filter options. */
export function* relocalizeSearch() {
  let previousActivities = yield* select(selectEnvSearchActivities)
  for (;;) {
    yield* take(getEnvUserSettingsSuccess)
    const activities = yield* select(selectEnvSearchActivities)
    const keyword = yield* select(selectFilterKeyword)
    const id = previousActivities.find(({ dropdown }) => dropdown === keyword)?.id
    const name = activities.find((activity) => activity.id === id)?.dropdown
    previousActivities = activities
    if (!name || name === keyword) continue
    yield* put(postFiltersRequest({ keyword: name }))
    yield* put(getAllFiltersRequest())
  }
}

export function* getAllFiltersRequestWorker() {
  try {
    const activity = yield* select(selectEnteredActivity)
    if (!activity) throw new Error('No activity selected.')
    const { data } = yield* call(fetchFiltersRequest, activity.id)
    yield* put(getAllFiltersSuccess({ activityId: activity.id, data: localizeAllFilters(data) }))
  } catch (error) {
    yield* put(getAllFiltersFailure({ message: stringifyError(error) }))
  }
}

export function* getDefaultTimesByActivityRequestWorker({
  payload: dow,
}: ReturnType<typeof getDefaultTimesByActivityRequest>) {
  try {
    const activity = yield* select(selectEnteredActivity)
    if (!activity?.id) throw new Error('No activity selected.')
    const data = yield* call(fetchDefaultTimesByActivityRequest, { activity_id: activity.id, dow })
    yield* put(getDefaultTimesByActivitySuccess({ data }))
  } catch {
    // The request has already reported its error. A missing activity isn't reported.
    yield* put(getDefaultTimesByActivityFailure())
  }
}

/** Emits the places found for an address whose link was tapped on a listing page (`LocationSearchLink`). */
export const LocationSearchLink$ = createSubject<{ locations: PlacePrediction[] }>()

/** The `from` of those lookups. */
const LOCATION_LINK = 'LocationSearchLink'

export function* getPlacesWorker({
  payload: { locationValue, from },
}: ReturnType<typeof getPlaces>) {
  const message = 'Places fetched.'
  if (locationValue.length < 2) {
    yield* put(getPlacesSuccess({ data: {}, message }))
    return
  }
  try {
    const { data } = yield* call(googleApi.fetchPlacesApi, locationValue)
    yield* put(getPlacesSuccess({ data, message }))
    if (from === LOCATION_LINK) LocationSearchLink$.next({ locations: data.predictions ?? [] })
  } catch (error) {
    yield* put(getPlacesFailure({ message: reportFailure('getPlaces', error) }))
    // Without a place, the link searches around its listing.
    if (from === LOCATION_LINK) LocationSearchLink$.next({ locations: [] })
  }
}

export function* searchListingsPricesWorker({
  payload,
}: ReturnType<typeof searchListingsPricesRequest>) {
  try {
    const body = payload ?? (yield* select(selectSearchParamsForPrices))
    const { data } = yield* call(postSearchListingsPricesRequest, body)
    const { total_prices: listingPrices, price_currency: currencyCode = 'USD' } = data
    yield* put(searchListingsPricesSuccess({ listingPrices, currencyCode }))
  } catch {
    // The request has already reported its error.
    yield* put(searchListingsPricesFailure('Error fetching prices'))
  }
}
