/*
 * Runs the filter screen in the navigator against a test server, and checks which choices start a
 * search, how often, and what ends up in the store. openFilters prepares the store and waits for a
 * first search; expectSearches then counts the requests that an action causes. Searches can start
 * late because of the throttle, so the counting relies on settle to wait them out before the next
 * step begins.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { CurrentRoute, Navigate, StartOver } from 'app/navigation/navigationService'
import { setLocalValues } from 'app/platform/experiments/localValues'
import {
  getAllFiltersSuccess,
  getSearchRequest,
  postFiltersRequest,
} from 'app/records/search/searchSlice'
import { searchListingsPricesRequest } from 'app/screens/Search/searchListingsPricesSlice'
import { searchListingsPricesWatchers, searchWatchers } from 'app/screens/Search/searchState'
import { startTestServer } from 'app/services/startTestServer'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import { renderNavigator } from 'app/store/renderNavigator'
import { forAllTests } from 'server/forAllTests'

const server = forAllTests(startTestServer)
// Experiments and gates are set outside the test's store, so without this reset they would carry
// over to the next test.
afterEach(() => setLocalValues({ experiments: {}, gates: {} }))

/**
 * One string serves as name and label, so a test finds a checkbox by the same word that it expects
 * in the store.
 */
const option = (name: string) => ({ name, display_name: name, canonical_id: name })
const options = {
  amenities: ['wifi', 'parking', 'is_full_service'].map(option),
  indoor_features: ['fireplace', 'stage'].map(option),
  styles: 'abcdefgh'.split('').map(option),
}

/**
 * Price requests and those that aren't GET are left out, so that a reload of the histogram doesn't
 * count as a search.
 */
const searches = () =>
  server.control
    .received('/v1/search/listings')
    .filter(({ path, method }) => method === 'GET' && !path.endsWith('prices')).length

const press = (element: HTMLElement) => act(async () => void fireEvent.click(element))
const tick = (name: string) => press(screen.getByRole('checkbox', { name }))

/** Waits until no search is pending, and none has started for longer than the throttle's interval. */
async function settle() {
  // No count equals -1, so at least one round of 600 ms runs. If the count goes from 3 to 4 during
  // a round, before is still 3 and another round follows.
  let before = -1
  while (before !== searches() || server.control.pending) {
    before = searches()
    await act(() => new Promise((resolve) => setTimeout(resolve, 600)))
  }
}

async function expectSearches(count: number, action: () => Promise<void>) {
  const before = searches()
  await action()
  // This waits for the expected number to arrive; the check after settling catches a surplus
  // search. With a count of 0 this one can pass at once, and only the later one shows that nothing
  // came afterwards.
  await waitFor(() => expect(searches() - before).toBe(count))
  await settle()
  expect(searches() - before).toBe(count)
}

/**
 * With areOverResults the filters open on top of the results of a requested search. Otherwise they
 * open without SearchScreen below, and the helper requests no search itself.
 */
async function openFilters(areOverResults = false) {
  const store = await renderNavigator({
    watchers: [...searchWatchers, ...searchListingsPricesWatchers],
  })
  await act(async () => {
    store.dispatch(getAllFiltersSuccess({ activityId: 'party', data: options }))
    store.dispatch(postFiltersRequest({ location: 'Oakland', keyword: 'party' }))
    if (!areOverResults) return
    store.dispatch(getSearchRequest({}))
    Navigate('SearchScreen')
  })
  await act(async () => Navigate('FilterScreen'))
  // The tests compare counts and results with those of this first search, so it must finish before
  // they act.
  await waitFor(() => expect(store.getState().search.getSearch.status).toBe('STATUS_SUCCESS'))
  return store
}

const spaces = () => screen.getByTestId('viewSpacesBtn').textContent

test('a tap searches at once, and only a tap does', async () => {
  const store = await openFilters()
  const all = spaces()
  await expectSearches(1, () => tick('fireplace'))
  // An indoor choice lands in two fields: as an object in indoors and as a bare name in
  // imageFilters.
  const { filter } = store.getState().search
  expect(filter).toMatchObject({ indoors: [{ name: 'fireplace' }], imageFilters: ['fireplace'] })
  expect(spaces()).not.toBe(all)
  const minimum = screen.getByRole('slider', { name: 'Minimum' })
  await expectSearches(1, () =>
    act(async () => void fireEvent.keyDown(minimum, { key: 'ArrowRight' })),
  )

  // Clearing empties the choices but keeps location and keyword, so the button must return to the
  // text it had before the first tick.
  await expectSearches(1, () => press(screen.getByTestId('cleanAllBtn')))
  expect(store.getState().search.filter).toMatchObject({
    indoors: [],
    imageFilters: [],
    location: 'Oakland',
    keyword: 'party',
  })
  expect(spaces()).toBe(all)

  await press(screen.getByTestId('viewSpacesBtn'))
  expect(CurrentRoute()).toBe('LandingScreen')
  const { foundListings } = store.getState().search
  await expectSearches(0, () => act(async () => Navigate('FilterScreen')))
  // toBe compares identity: reopening the filters must leave the very same object in place, not
  // load an equal one.
  expect(store.getState().search.foundListings).toBe(foundListings)
})

test('a choice made right before leaving is searched', async () => {
  const store = await openFilters(true)
  const all = store.getState().search.maxResults
  // Both clicks fall into one act, so the screen is left before the search for the choice can have
  // been answered.
  await act(async () => {
    fireEvent.click(screen.getByRole('checkbox', { name: 'fireplace' }))
    fireEvent.click(screen.getByTestId('viewSpacesBtn'))
  })
  expect(CurrentRoute()).toBe('SearchScreen')
  await waitFor(() => {
    const { maxResults, foundListings } = store.getState().search
    // A smaller total shows that the new choice took part in the search, not just that some search
    // finished.
    expect(maxResults).toBeLessThan(all)
    expect(Object.keys(foundListings).length).toBeGreaterThan(0)
  })
  expect(store.getState().search.filter.indoors).toHaveLength(1)
})

test('with suggested filters an amenity searches once', async () => {
  setLocalValues({
    experiments: {
      'search-filters-contextual-by-activity-v3': { display_carousel: 'contextual_suggested' },
    },
  })
  const store = await openFilters()
  // Taking whichever amenity comes first keeps the test independent of how the suggestions are
  // ordered.
  const amenity = within(screen.getByTestId('amenitiesCnt')).getAllByRole('checkbox')[0]
  await expectSearches(1, () => press(amenity))
  expect(store.getState().search.filter.features).toHaveLength(1)
})

test('a price counts if the prices reload before its field is left, and an unchanged one brings the results back', async () => {
  setLocalValues({ gates: { show_total_price: true, show_total_price_filter_histogram: true } })
  const store = await openFilters()
  const minimum = screen.getByRole<HTMLInputElement>('textbox', { name: 'Minimum' })
  await waitFor(() => expect(minimum.readOnly).toBe(false))
  const type = async (price: string) => {
    // The reload starts between typing and leaving the field, so the field turns read-only while
    // its price isn't yet in the filter. The blur has to store it all the same.
    fireEvent.focus(minimum)
    fireEvent.change(minimum, { target: { value: price } })
    await act(async () => void store.dispatch(searchListingsPricesRequest()))
    expect(minimum.readOnly).toBe(true)
    fireEvent.blur(minimum)
  }
  await type('300')
  expect(store.getState().search.filter.totalPriceLow).toBe(300)
  await settle()
  // The same 300 leaves the filter as it was, yet the listings are empty right after it. A search
  // must still follow, or the guest would be left without results.
  await type('300')
  expect(store.getState().search.foundListings).toEqual({})
  await waitFor(() => expect(store.getState().search.getSearch.status).toBe('STATUS_SUCCESS'))
})

test('a long list shows its first options until the guest shows all', async () => {
  await openFilters()
  const styles = within(screen.getByTestId('stylesCnt'))
  const names = () => styles.getAllByRole('checkbox').map(({ textContent }) => textContent)
  // Joining the labels checks number and order at once: six of the eight styles show at first, and
  // the button adds g and h. The three amenities fit, so their section has no such button.
  expect(names().join('')).toBe('abcdef')
  await press(styles.getByTestId('showAllBtn'))
  expect(names().join('')).toBe('abcdefgh')
  expect(within(screen.getByTestId('amenitiesCnt')).queryByTestId('showAllBtn')).toBeNull()
})

test('filters that are closed together with the results no longer search', async () => {
  const store = await openFilters(true)
  await expectSearches(1, () => tick('fireplace'))
  // StartOver closes the results along with the filters, so a search that starts after it would
  // fill the store with listings for a screen that is gone.
  await expectSearches(0, () => act(async () => StartOver()))
  expect(store.getState().search.foundListings).toEqual({})
})

test('options that failed to load are refetched when the filters open', async () => {
  const path = '/v1/search/filters/list'
  server.control.failNext(path)
  const store = await renderNavigator({ watchers: searchWatchers })
  await act(async () => {
    const searchActivities = [{ id: 'party', dropdown: 'Party' }]
    store.dispatch(getEnvUserSettingsSuccess({ searchActivities }))
    store.dispatch(postFiltersRequest({ location: 'Oakland', keyword: 'Party' }))
    store.dispatch(getSearchRequest({}))
    Navigate('SearchScreen')
  })
  // The failing request must be made before the filters open, or it would be the opening's own
  // request that fails.
  await waitFor(() => expect(server.control.received(path)).not.toHaveLength(0))
  await press(screen.getByTestId('filtersBtn'))
  const spaceTypes = within(await screen.findByTestId('spaceTypeCnt'))
  await waitFor(() => expect(spaceTypes.queryAllByRole('checkbox')).not.toHaveLength(0))
})
