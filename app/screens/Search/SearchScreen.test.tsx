/*
 * Tests the search results screen with the app's real reducers. Most tests open it in the full
 * navigator through renderResults and then alternate dispatched actions with presses, checking
 * visible texts, the current route and the search state. Others mount a single hook on a bare
 * store, or call a helper directly. Server answers are simulated by dispatching success and
 * failure actions, so a test decides when a search ends.
 */
import 'app/services/places/registerZones'
import { StackActions } from '@react-navigation/native'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react'
import { Provider } from 'react-redux'
import { CurrentRoute, Dispatch, GoBack, Navigate } from 'app/navigation/navigationService'
import { setLocalValues } from 'app/platform/experiments/localValues'
import type { MapViewport } from 'app/records/search/searchFilter'
import { selectPrefilledDate } from 'app/records/search/searchSelectors'
import {
  choosePlace,
  getAllFiltersSuccess,
  getSearchFailure,
  getSearchIdle,
  getSearchRequest,
  NO_RESULTS,
  getSearchSuccess,
  postFiltersRequest,
  setIsListingCardShowing,
  type SearchHit,
} from 'app/records/search/searchSlice'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import { renderNavigator } from 'app/store/renderNavigator'
import { getDefaultSpaceTypeFiltersForActivity } from './defaultSpaceTypes'
import {
  FULL_SERVICE,
  selectDecoratedListings,
  selectFoundListings,
} from './derivedSearchSelectors'
import { useAugmentedListingData } from './results/useAugmentedListingData'
import { useDropPastDays } from './results/useSearchScreenEffects'
import { useSearch } from './useSearch'

const carousel = {
  'search-filters-contextual-by-activity-v3': { display_carousel: 'contextual_suggested' },
}
const activityId = 'photo-shoot'
/**
 * Lasts until 14:30, which a prefilled date must show as 2:30 pm.
 */
const queriedRange = { start: '2035-06-14T10:00:00', end: '2035-06-14T14:30:00' }

const hit = (_id: string): SearchHit => ({
  _id,
  title: `Space ${_id}`,
  availability_hits: [{ queried_range: queriedRange }],
})

/**
 * The total is independent of the ids: with the default of 40, more listings than the given ones
 * remain to be loaded. The suggested filter is what makes the food and drink row possible.
 */
const searchSuccess = (ids: string[], total = 40) =>
  getSearchSuccess({
    message: '',
    data: Object.fromEntries(ids.map((id) => [id, hit(id)])),
    total,
    nextIndex: ids.length,
    suggestedFilters: [{ name: FULL_SERVICE, display_name: 'Food', estimated_total: 3 }],
  })

// Local experiment values are shared by the whole module, so one test's variant would otherwise
// carry over into the next.
afterEach(() => setLocalValues({ experiments: {} }))

/**
 * Opens the screen with results for photo shoots in Oakland. The ids must include a, because the
 * helper waits for that listing's title. The activity is stored before the filter whose keyword
 * names it.
 */
async function renderResults(ids: string[]) {
  const store = await renderNavigator()
  await act(async () => {
    const searchActivities = [{ id: activityId, dropdown: 'Photo Shoot' }]
    store.dispatch(getEnvUserSettingsSuccess({ searchActivities }))
    store.dispatch(postFiltersRequest({ keyword: 'Photo Shoot', location: 'Oakland' }))
    store.dispatch(searchSuccess(ids))
    Navigate('SearchScreen')
  })
  await waitFor(() => expect(screen.getByText('Space a')).toBeTruthy())
  // The act call is asynchronous, so effects and promises set off by the action have run before
  // the test goes on.
  const put = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => void store.dispatch(action))
  return { store, put }
}

const press = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)))

/**
 * Returns the matches in document order, so comparing the array also checks the order of the rows.
 * It throws if nothing matches.
 */
const texts = (pattern: RegExp) =>
  screen.getAllByText(pattern).map(({ textContent }) => textContent)

// With exactly two listings the suggestion comes last; with three it is inserted before the third.
test.each([
  ['a b', 'a b suggestive'],
  ['a b c', 'a b suggestive c'],
])('food and drink is suggested after two listings: %s', (found, rows) => {
  const store = configureStore({ reducer: combineReducers(reducers) })
  store.dispatch(searchSuccess(found.split(' ')))
  const { result } = renderHook(useAugmentedListingData, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  expect(result.current.augmentedListingData.map(({ _id }) => _id).join(' ')).toBe(rows)
})

test('a further page is added to the list, but not to one of another filter', () => {
  const store = configureStore({ reducer: combineReducers(reducers) })
  const { result } = renderHook(useSearch, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const found = () => Object.keys(store.getState().search.foundListings)
  result.current.performSearch()
  store.dispatch(searchSuccess(['a', 'b']))
  // The same call means two things, depending on the filter. Here the filter is unchanged, so the
  // next page is loaded and the listings stay.
  result.current.performSearch({}, { idle: false })
  expect(found()).toEqual(['a', 'b'])
  store.dispatch(postFiltersRequest({ instantBook: true }))
  // Now the filter differs from the one that found a and b, so keeping them would mix two searches
  // in one list.
  result.current.performSearch({}, { idle: false })
  expect(found()).toEqual([])
})

// Months count from zero, so the faked time is 4 June, 06:59 UTC. San Francisco is seven hours
// behind in summer, which makes it 23:59 on 3 June. A minute later 3 June is past there and is
// dropped, while 4 June stays.
test('open results drop a selected day once it is past in the searched place', () => {
  // One minute to midnight in San Francisco.
  jest.useFakeTimers({ now: Date.UTC(2030, 5, 4, 6, 59) })
  const store = configureStore({ reducer: combineReducers(reducers) })
  const days = () => store.getState().search.filter.dates
  // This box around San Francisco is what ties the search to a place, and so to a time zone.
  const mapViewport: MapViewport = [37.9, -122.6, 37.6, -122.2]
  store.dispatch(postFiltersRequest({ dates: ['2030-06-03', '2030-06-04'], mapViewport }))
  renderHook(useDropPastDays, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const before = days()
  act(() => void jest.advanceTimersByTime(60_000))
  // Restored before the check, so that a failing expectation cannot leave fake timers behind for
  // later tests.
  jest.useRealTimers()
  expect([before, days()]).toEqual([['2030-06-03', '2030-06-04'], ['2030-06-04']])
})

test('food and drink is suggested, and explained once it is chosen', async () => {
  // Must precede the rendering, so that the first render already sees the variant.
  setLocalValues({ experiments: carousel })
  const { store, put } = await renderResults(['a'])
  expect(screen.getByText('40 photo shoot spaces')).toBeTruthy()
  // With a single listing the suggestion follows directly after it.
  expect(texts(/^Space \w$|^Explore now$/)).toEqual(['Space a', 'Explore now'])

  await press('Explore now')
  const { filter, foundListings } = store.getState().search
  // The chosen filter has its own display name and not the shorter one, Food, that came with the
  // suggestion.
  expect(filter.features).toEqual([{ name: FULL_SERVICE, display_name: 'Food and drink included' }])
  expect(filter.imageFilters).toEqual([FULL_SERVICE])
  expect(foundListings).toEqual({})
  // The results were just cleared, and the explanation waits for new ones.
  expect(screen.queryByText(/^These venues/)).toBeNull()

  await put(searchSuccess(['a']))
  // No row may appear or disappear while a further page loads: the list would jump.
  await put(getSearchRequest({}))
  expect(screen.queryByText('Explore now')).toBeNull()
  // The explanation is now the first row, above the listings, and has taken the place of the
  // suggestion.
  const [first, ...others] = texts(/^Space \w$|^These venues/)
  expect(first).toMatch(/^These venues/)
  expect(others).toEqual(['Space a'])
})

test('a failed search is not shown as one that found nothing, and keeps the current results', async () => {
  const { store, put } = await renderResults(['a', 'b'])
  // An unusual size makes the request recognisable: the retry must repeat it, not start one with
  // default values.
  await put(getSearchRequest({ size: 15 }))
  await put(getSearchFailure({ message: 'Network Error' }))
  expect(screen.getByText('40 photo shoot spaces')).toBeTruthy()
  expect(screen.getByText('Space b')).toBeTruthy()
  await press('Try again')
  expect(store.getState().search).toMatchObject({
    getSearch: { status: 'STATUS_LOADING' },
    lastRequest: { size: 15 },
  })

  // Going idle first drops the current results, so this failure happens with an empty list, unlike
  // the one above.
  await put(getSearchIdle())
  await put(getSearchRequest({}))
  // While loading there is no count in the heading, since 0 would claim that nothing was found.
  expect(texts(/shoot spaces$/)).toEqual(['photo shoot spaces'])
  await put(getSearchFailure({ message: 'Network Error' }))
  expect(texts(/shoot spaces$|listings|Try again/)).toEqual(['photo shoot spaces', 'Try again'])
  // This message marks a search that worked but found nothing. Only then do the count of 0 and the
  // empty text appear, and there is nothing to retry.
  await put(getSearchFailure({ message: NO_RESULTS }))
  expect(texts(/shoot spaces$|listings|Try again/)).toEqual([
    '0 photo shoot spaces',
    'No listings found',
  ])
})

test('a listing opens with the day that it was found for, and only with that', async () => {
  const { store, put } = await renderResults(['a', 'b'])
  const prefilled = () => selectPrefilledDate(store.getState() as RootState)
  await put(postFiltersRequest({ dates: ['2035-06-14'] }))
  await press('Space a')
  expect(CurrentRoute()).toBe('ListingScreen')
  expect(prefilled()).toMatchObject({ dateString: '2035-06-14', endTime: '2:30 pm' })

  await act(async () => GoBack())
  // Both hits still carry an availability range, so the null below proves that a range alone
  // prefills nothing: a day must be selected in the filter. It also shows that the day from the
  // first listing is not left over.
  await put(postFiltersRequest({ dates: [] }))
  await press('Space b')
  expect(prefilled()).toBeNull()
})

test('a listing whose own page has led to the results opens above them', async () => {
  const store = await renderNavigator()
  // Puts a page for listing a below the results, so that the press has an existing route with the
  // same id to confuse it with.
  await act(async () => Navigate('ListingScreen', { _id: 'a' }))
  await act(async () => {
    store.dispatch(searchSuccess(['a']))
    Navigate('SearchScreen')
  })
  await waitFor(() => expect(screen.getByText('Space a')).toBeTruthy())
  await press('Space a')
  expect(CurrentRoute()).toBe('ListingScreen')
  // Returning to the results proves that the listing was opened on top. Had the press gone back to
  // the older page, the results would no longer be beneath it.
  await act(async () => GoBack())
  expect(CurrentRoute()).toBe('SearchScreen')
})

test('leaving clears the results, the filters and the card over the map, but not place and activity', async () => {
  const { store, put } = await renderResults(['a'])
  await put(postFiltersRequest({ instantBook: true }))
  expect(screen.getByText('Filters | 1')).toBeTruthy()
  // The flag is in the store and not in the screen, so it would survive leaving and show a card on
  // the next visit unless it is cleared.
  await put(setIsListingCardShowing(true))
  await act(async () => void fireEvent.click(screen.getByLabelText('Go back')))
  const { filter, foundListings, isListingCardShowing } = store.getState().search
  // Place and activity are kept because a following search is likely to need them; instantBook
  // returns to its default.
  expect(filter).toMatchObject({ keyword: 'Photo Shoot', location: 'Oakland', instantBook: false })
  expect(foundListings).toEqual({})
  expect(isListingCardShowing).toBe(false)
})

test('default space types are removed with their activity, those that the guest has chosen stay', async () => {
  const { store, put } = await renderResults(['a'])
  const chosen = () => store.getState().search.filter.spaceTypes.map(({ name }) => name)
  const options = ['restaurant', 'bar', 'loft'].map((name) => ({
    name,
    display_name: name,
    canonical_id: name,
  }))
  // Here the dropdown texts equal the ids, so a keyword such as restaurant names its activity
  // directly.
  const searchActivities = ['restaurant', 'photo-shoot'].map((id) => ({ id, dropdown: id }))
  await put(getEnvUserSettingsSuccess({ searchActivities }))
  await put(getAllFiltersSuccess({ activityId, data: { space_types: options } }))
  await put(postFiltersRequest({ keyword: 'restaurant' }))
  // Loft is on offer too, but is not a default of this activity.
  await waitFor(() => expect(chosen()).toEqual(['restaurant', 'bar']))
  await put(postFiltersRequest({ keyword: 'photo-shoot' }))
  await waitFor(() => expect(chosen()).toEqual([]))

  await put(postFiltersRequest({ keyword: 'restaurant' }))
  await waitFor(() => expect(chosen()).toEqual(['restaurant', 'bar']))
  // Dropping bar turns the remaining default into the guest's own choice, although it is the same
  // option object as before.
  await put(postFiltersRequest({ spaceTypes: options.slice(0, 1) }))
  // Another place loads the options again.
  await put(getAllFiltersSuccess({ activityId: 'restaurant', data: { space_types: [...options] } }))
  // Loading options must not add the defaults again, or bar would return against the guest's
  // choice.
  expect(chosen()).toEqual(['restaurant'])
  await put(postFiltersRequest({ keyword: 'photo-shoot' }))
  // Compare with the first change to photo-shoot, which emptied the list: there restaurant was
  // only a default.
  expect(chosen()).toEqual(['restaurant'])
})

test('choices that a new activity does not offer are removed from the search', async () => {
  const { store, put } = await renderResults(['a'])
  const [loft, studio, bright, wifi] = ['loft', 'studio', 'bright', 'wifi'].map((name) => ({
    name,
    display_name: name,
    canonical_id: name,
  }))
  const all = { space_types: [loft, studio], styles: [bright], amenities: [wifi] }
  await put(getAllFiltersSuccess({ activityId, data: all }))
  const chosen = { spaceTypes: [loft, studio], styles: [bright], features: [wifi] }
  await put(postFiltersRequest(chosen))
  // Ends the search for these choices, so the loading status checked last belongs to a new one.
  await put(searchSuccess(['a']))
  // Two space types, one style and one feature.
  expect(screen.getByText('Filters | 4')).toBeTruthy()
  // Loft is gone and so is the whole styles group, which must be treated like an empty one. That
  // leaves studio and wifi, hence the count of 2.
  const others = { space_types: [studio], amenities: [wifi] }
  await put(getAllFiltersSuccess({ activityId, data: others }))
  await waitFor(() => expect(screen.getByText('Filters | 2')).toBeTruthy())
  const { filter, getSearch } = store.getState().search
  expect(filter).toMatchObject({ spaceTypes: [studio], styles: [], features: [wifi] })
  // Removing the choices changes the filter, and the results on screen no longer match it, so a
  // search has to start.
  expect(getSearch.status).toBe('STATUS_LOADING')
})

// Filter and place live in one shared store, while several results screens can be in the stack.
// The test changes both above the first screen and expects that screen to put its own values back.
test('results restore their search after other results above them have closed', async () => {
  const { store, put } = await renderResults(['a'])
  await put(choosePlace({ title: 'Oakland', placeId: 'oakland' }))
  await put(getSearchRequest({}))
  // Searches automatically.
  await put(postFiltersRequest({ instantBook: true }))
  await put(searchSuccess(['a']))
  await press('Space a')
  // From here on the actions imitate a second search, made while the listing covers the first
  // results.
  await put(choosePlace({ title: 'Los Angeles', placeId: 'la' }))
  await put(postFiltersRequest({ keyword: 'Dinner', location: 'Los Angeles' }))
  await put(searchSuccess(['b']))
  // A push adds another SearchScreen even though one is already in the stack.
  await act(async () => Dispatch(StackActions.push('SearchScreen')))
  await act(async () => GoBack())
  // The listing lies between the two results screens, so closing the upper one must not start a
  // search yet.
  expect(store.getState().search.getSearch.status).toBe('STATUS_IDLE')
  expect(CurrentRoute()).toBe('ListingScreen')
  await act(async () => GoBack())
  // Only when the first results are uncovered do they restore their filter and search again.
  await waitFor(() => expect(store.getState().search.getSearch.status).toBe('STATUS_LOADING'))
  expect(store.getState().search).toMatchObject({
    filter: { keyword: 'Photo Shoot', location: 'Oakland', instantBook: true },
    place: { placeId: 'oakland' },
  })
})

test('listings that stay keep their objects, so that their cards do not re-render', async () => {
  const { store, put } = await renderResults(['a', 'b'])
  const read = () => {
    const state = store.getState() as RootState
    return [selectFoundListings(state), selectDecoratedListings(state)]
  }
  const before = read()
  // Adds a third listing as a further page would, without a request before it, so a and b remain.
  await put(searchSuccess(['c']))
  const after = read()
  expect(after[0]).toHaveLength(3)
  for (const list of [0, 1]) {
    // Checks identity, not equality: memoized cards re-render if a selector rebuilds an equal
    // object for a listing that did not change. This must hold for the plain list and for the
    // decorated one.
    expect(after[list][0]).toBe(before[list][0])
    expect(after[list][1]).toBe(before[list][1])
  }
})

// An activity without defaults yields an empty list, and bar yields the same pair in the same
// order as restaurant.
test.each([
  ['restaurant', ['restaurant', 'bar']],
  ['bar', ['restaurant', 'bar']],
  ['dog-party', ['outdoor_space']],
  ['photo-shoot', []],
])('%s is searched in %s', (id, expected) => {
  // The repeated outdoor_space must be chosen only once, as the dog-party row expects.
  const catalogue = ['restaurant', 'loft', 'bar', 'outdoor_space', 'outdoor_space'].map((name) => ({
    name,
    display_name: name,
    canonical_id: name,
  }))
  const chosen = getDefaultSpaceTypeFiltersForActivity(catalogue, { id })
  expect(chosen.map(({ name }) => name)).toEqual(expected)
  // Until the options have loaded there is no catalogue, and the result is empty instead of an
  // error.
  expect(getDefaultSpaceTypeFiltersForActivity(undefined, { id })).toEqual([])
})
