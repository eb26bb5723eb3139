/*
 * Runs the real search sagas in a test store against a test server, then checks the queries that
 * arrived and the state that resulted. `createSearch` supplies the two ways to search: `search`
 * changes the filter and starts anew, while `requestSearch` alone continues with the next page.
 * Tests hold, fail or rewrite responses on the server to force an order of events, and wait with
 * `settled` or `waitFor` before they assert.
 */
import { waitFor } from '@testing-library/dom'
import { LOADING } from 'app/basics/constants'
import { clearReports, reports } from 'app/platform/reports/reports'
import { plainStore } from 'app/platform/storage/plainStore'
import type { SearchFilter } from 'app/records/search/searchFilter'
import {
  clearSearch,
  getSearchIdle,
  getSearchRequest,
  postFiltersRequest,
  restorePlace,
} from 'app/records/search/searchSlice'
import { startTestServer } from 'app/services/startTestServer'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import type { RootState } from 'app/session/rootState'
import { startTestStore } from 'app/store/startTestStore'
import { findListing } from 'server/currentListing'
import { forAllTests } from 'server/forAllTests'
import { priceBooking } from 'server/pricing'
import { keywordsFor } from 'server/seed/activities'
import { listings } from 'server/seed/listings'
import { metros } from 'server/seed/metros'
import { setToday } from 'server/setToday'
import { selectFoundHits, toListingCard } from './derivedSearchSelectors'
import { selectPlacesPredictions } from './placesSelectors'
import { getPlaces } from './placesSlice'
import {
  placesWatchers,
  savedPlaceWatcher,
  searchListingsPricesWatchers,
  searchWatchers,
} from './searchState'

setToday()

const LISTINGS = '/v1/search/listings'

const server = forAllTests(startTestServer)
// Reports and the saved place outlive a store. `savedPlaceWatcher` writes the place, so without
// the removal one test could start in the city of the test before it.
beforeEach(async () => {
  clearReports()
  await plainStore.removeItem('savedLocation')
})

function createSearch() {
  const store = startTestStore([
    ...searchWatchers,
    ...savedPlaceWatcher,
    ...searchListingsPricesWatchers,
  ])
  const { dispatch, getState } = store
  // The activities let a keyword be resolved to an id, as in `use_id: 'photo-shoot'` for 'Photo
  // Shoot'. The cast allows a payload with this one setting.
  dispatch(getEnvUserSettingsSuccess({ searchActivities: keywordsFor('en-US') } as never))

  const requestSearch = (options: object = {}) =>
    dispatch(getSearchRequest({ size: 15, ...options }))
  /** A new search, as a tap on a filter starts it. */
  function search(filter: Partial<SearchFilter>, options?: object) {
    // The filter changes first, so that the request sees it. `getSearchIdle` then makes a pending
    // response stale before the new request goes out.
    dispatch(postFiltersRequest(filter))
    dispatch(getSearchIdle())
    requestSearch(options)
  }
  const getSearch = () => getState().search
  // Can be called right after a request, because the reducer sets LOADING synchronously during the
  // dispatch.
  const settled = () => waitFor(() => expect(getSearch().getSearch.status).not.toBe(LOADING))
  return { dispatch, search, requestSearch, getSearch, settled }
}

/**
 * Total prices are posted below the same path, so the method is checked too. Each parameter is
 * reduced to its first value, which is a string.
 */
const queries = () =>
  server.control
    .received(LISTINGS)
    .filter(({ method }) => method === 'GET')
    .map(({ query }) => Object.fromEntries(Object.entries(query).map(([k, [v]]) => [k, v])))

test('the stale response to a previous filter is dropped, and the new search starts at its first page', async () => {
  const { search, getSearch, settled } = createSearch()
  const releaseResponses = server.control.holdRequests(LISTINGS)
  search({ keyword: 'Photo Shoot' })
  // The first query must have reached the server before the filter changes, or there would be no
  // stale response to drop.
  await waitFor(() => expect(queries()).toHaveLength(1))
  search({ instantBook: true })
  await waitFor(() => expect(queries()).toHaveLength(2))
  releaseResponses()
  await settled()

  // A first page is asked for with -1. Had the second search continued the first, its `from` would
  // be 15.
  expect(queries().map(({ from }) => from)).toEqual(['-1', '-1'])
  const found = Object.values(getSearch().foundListings)
  expect(found).toHaveLength(15)
  expect(found.every((listing) => listing.is_instant_book_active)).toBe(true)
  expect(getSearch().nextIndex).toBe(15)
})

test('a throttled search is not sent once the guest has left', async () => {
  const { dispatch, search, getSearch } = createSearch()
  search({ keyword: 'Photo Shoot' })
  // Falls into the 500 ms throttle window that the first search opened, so it is still waiting
  // when `clearSearch` arrives.
  search({ instantBook: true })
  dispatch(clearSearch())
  // Longer than the 500 ms window, so the waiting search gets its turn and has to notice that it
  // is no longer wanted.
  await new Promise((resolve) => setTimeout(resolve, 800))
  expect(queries()).toHaveLength(0)
  expect(getSearch().foundListings).toEqual({})
})

test('further pages continue where the last one ended, and do not refetch the prices', async () => {
  const { search, requestSearch, getSearch, settled } = createSearch()
  search({ keyword: 'Photo Shoot' }, { totalPrice: true })
  await settled()
  const first = Object.keys(getSearch().foundListings)
  requestSearch({ totalPrice: true })
  await settled()

  expect(queries().map(({ from }) => from)).toEqual(['-1', '15'])
  const both = Object.keys(getSearch().foundListings)
  expect(both).toHaveLength(30)
  expect(both.slice(0, 15)).toEqual(first)
  expect(server.control.received(`${LISTINGS}/prices`)).toHaveLength(1)
})

const DEFAULT_TIMES = '/v1/search/default-times'

// The columns are `isPreselected`, the path whose responses are held, and the expected start and
// end. In the second row the default times stay away longer than the worker's `MAX_WAIT` of 2000
// ms, so the search goes out with the old times.
test.each([
  ['nobody has turned become those of another activity', true, '', 'T09:00', 'T17:00'],
  ['nobody has turned stay if those are late', true, DEFAULT_TIMES, 'T18:00', 'T22:00'],
  ['the guest has turned stay', false, '', 'T18:00', 'T22:00'],
])('times that %s', async (_name, isPreselected, late, start, end) => {
  const { search, requestSearch, getSearch, settled } = createSearch()
  const release = late ? server.control.holdRequests(late) : () => {}
  // The times belong to 'Birthday Party' while the search is for 'Meeting'. This mismatch makes
  // `followActivity` ask for new times, unless `isPreselected` is false.
  const calendar = { timeSelected: true, isPreselected, activity: 'Birthday Party' }
  const date = '2030-06-05'
  // Time indexes count half hours from 6:00: 24 is 6 + 12 = 18:00, and 32 is 6 + 16 = 22:00.
  search({ keyword: 'Meeting', dates: [date], startIndex: 24, endIndex: 32, calendar })
  await settled()
  expect(queries()[0].availability).toBe(`[[${date}${start},${date}${end}]]`)

  // The next page belongs to the same search.
  expect(getSearch().isFilterSearched).toBe(true)
  requestSearch({ from: 15 })
  await waitFor(() => expect(queries()).toHaveLength(2))
  // Two pages, but at most one request for times: after the first one the calendar carries the
  // searched activity, even if the answer was late.
  expect(server.control.received(DEFAULT_TIMES)).toHaveLength(isPreselected ? 1 : 0)
  release()
})

test.each([
  ['nobody has turned', 'its minimum', true, 8],
  ['the guest has turned', 'them alone', false, 1],
])(
  'for hours that %s, a listing names the price of %s',
  async (_, _price, isPreselected, hours) => {
    // The listing needs a day discount, so that eight hours and one hour differ by more than their
    // number.
    const { id: listingId } = listings.find(
      (one) => one.dayDiscount && !one.isFullService && !one.closedOn.length,
    )!
    // The minimum is longer than the one hour searched below, so the two cases lead to different
    // totals.
    server.state.listingChanges.set(listingId, { minimum_duration: 8 })
    // From 15:00, eight hours end at 23:00 and include three hours at this evening rate, whereas a
    // single hour ends at 16:00 and misses it. A price that just multiplied the base rate would
    // fail the first case.
    const evening = {
      all_day: false,
      start: { time: { h: 20, m: 0 } },
      end: { time: { h: 23, m: 0 } },
    }
    const rate = { group_id: 'rate', name: '', dows: [1, 2, 3, 4, 5, 6, 7], hourly_rate: 900 }
    server.state.calendarRates.push({ ...evening, ...rate, listingId })
    const { search, getSearch, settled } = createSearch()
    // Indexes 18 and 20 stand for 15:00 and 16:00.
    const times = { dates: ['2030-06-05'], startIndex: 18, endIndex: 20 }
    // The large page is there to make the chosen listing part of the response.
    search({ ...times, calendar: { isPreselected } }, { size: 999 })
    await settled()

    const date = { y: 2030, m: 6, d: 5 }
    const [start, end] = [15, 15 + hours].map((h) => ({ date, time: { h, m: 0 } }))
    const listing = findListing(server.state, listingId)!
    const booking = { hours, schedule: [{ start, end }], withoutSalesTax: true }
    // The expected amounts come from the server's pricing of an actual booking, so the card has to
    // agree with what a booking would cost.
    const { payment: total, subtotal, discount, discountPercent } = priceBooking(listing, booking)
    const { price } = toListingCard(getSearch().foundListings[listingId])
    expect(price).toMatchObject({ totalHours: hours, total, subtotal, discountPercent })
    // Compared loosely, since fractions may differ in their last digits.
    expect(price.discount).toBeCloseTo(discount)
    expect(price.minDurationTotal).toBeUndefined()
  },
)

test('listings stay in the order of the responses, and a repeated one keeps its place', async () => {
  // Integer-like keys of an object are enumerated in ascending order, so `foundListings` alone
  // would yield 10, 20, 30. These ids show that the order is kept separately.
  let ids = ['30', '10', '20']
  // The callback reads `ids` when a response is made, so the assignment below changes the second
  // page.
  server.control.rewrite(LISTINGS, (body) => {
    const hits = { hits: ids.map((_id) => ({ _id })), total: 40, page_total: 3 }
    return { hits: { ...(body as { hits: object }).hits, ...hits } }
  })
  const { search, requestSearch, getSearch, settled } = createSearch()
  search({ keyword: 'Photo Shoot' })
  await settled()
  ids = ['10', '5']
  requestSearch()
  await settled()
  const found = selectFoundHits({ search: getSearch() } as RootState)
  // '10' comes again on the second page but stays second; '5' is new and goes to the end.
  expect(found.map(({ _id }) => _id)).toEqual(['30', '10', '20', '5'])
})

test('a map search replaces the list, and further pages are appended to it', async () => {
  const { search, requestSearch, getSearch, settled } = createSearch()
  const ids = () => selectFoundHits({ search: getSearch() } as RootState).map(({ _id }) => _id)
  search({ keyword: 'Photo Shoot' })
  await settled()
  // `from: 0` together with `fromMap` starts a new list, although no `getSearchIdle` was
  // dispatched.
  requestSearch({ fromMap: true, from: 0, size: 24 })
  await settled()
  const onMap = ids()
  expect(onMap).toHaveLength(24)
  requestSearch()
  await settled()
  // The 24 listings of the map search plus a page of 15.
  expect(ids()).toHaveLength(39)
  expect(ids().slice(0, 24)).toEqual(onMap)
})

const box = '[37.943,-122.585,37.578,-122.219]'
/**
 * Numbers are strings here because they are read back from the query string.
 */
const plain = { ffilter: 'iphone-search', from: '-1', size: '15' }

// Each row holds a name, the filter, the request options and the complete query. A viewport
// replaces both `bbox_of_interest` and `geo_exp`. With total prices, the hourly limits 50 and 200
// are left out. `dateless_availability` is sent without days but dropped once a day is chosen, and
// a single day becomes a range from that day to itself. Keywords are trimmed, lowercased and
// hyphenated, so 'neon Signs, Brick ' turns into 'neon-signs,brick', while a style keeps its name
// as it is.
test.each<[string, Partial<SearchFilter>, object, object]>([
  ['nothing chosen', {}, {}, { ...plain, bbox_of_interest: box, geo_exp: 'control' }],
  [
    'the part of the map in view',
    { mapViewport: [2, 1, 1, 2] },
    { fromMap: true, from: 0, size: 24 },
    { ...plain, from: '0', size: '24', viewport_bbox: '[2,1,1,2]' },
  ],
  [
    'total prices, whatever the hourly limits are',
    { priceLow: 50, priceHigh: 200, totalPriceLow: 300 },
    { totalPrice: true, dateless_availability: true },
    {
      ...plain,
      bbox_of_interest: box,
      geo_exp: 'control',
      total_price_min: '300',
      dateless_availability: 'true',
    },
  ],
  [
    'choices and days',
    {
      keyword: 'Photo Shoot',
      dates: ['2030-03-07'],
      spaceTypes: [{ name: 'Loft Space', display_name: '' }],
      styles: [{ name: 'Industrial Chic', display_name: '' }],
      keywords: [{ name: 'neon Signs, Brick ', display_name: '' }],
    },
    { dateless_availability: true },
    {
      ...plain,
      bbox_of_interest: box,
      geo_exp: 'control',
      kw_search_feature: 'neon-signs,brick',
      kw_search_space_type: 'loft-space',
      kw_search_style: 'Industrial Chic',
      availability: '[[2030-03-07,2030-03-07]]',
      use_id: 'photo-shoot',
    },
  ],
])('the query for %s', async (_case, filter, options, expected) => {
  const { search, settled } = createSearch()
  search(filter, options)
  await settled()
  // An exact comparison, so a second request or an extra parameter fails too.
  expect(queries()).toEqual([expected])
})

test('stale place predictions never replace those for a newer text', async () => {
  const { dispatch, getState } = startTestStore(placesWatchers)
  const found = () => selectPlacesPredictions(getState()).map(({ description }) => description)
  const type = (locationValue: string) => dispatch(getPlaces({ locationValue, sessionToken: '' }))
  const lookups = () => server.control.received('/maps/api/place')
  // Holds back one request, the one for 'Oakland', while the later lookup is answered.
  const releaseResponses = server.control.holdRequests('/maps/api/place', 1)
  type('Oakland')
  await waitFor(() => expect(lookups()).toHaveLength(1))
  // Waits for the rest of the 1000 ms throttle window. Its lookup then cancels the pending one
  // through `takeLatest`.
  type('Los Angeles')
  await waitFor(() => expect(found()).toContain('Los Angeles, CA, US'))
  releaseResponses()
  // Gives the released response time to arrive; without the pause the last check would prove
  // nothing.
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(found()).toContain('Los Angeles, CA, US')
})

test('a place that a board names is looked up, and is the saved one from then on', async () => {
  const { dispatch, search, settled } = createSearch()
  // Oakland is the current place, so the location searched below has a title that doesn't match
  // the known place id.
  dispatch(restorePlace({ title: 'Oakland, CA', placeId: 'oakland' }))
  const { title, place_id } = metros.find(({ city }) => city === 'Los Angeles')!
  search({ location: title })
  await settled()
  expect(queries()).toMatchObject([{ place_id, full_location_str: title }])
  // The box starts with a latitude: 34 belongs to Los Angeles, whereas Oakland lies near 37.
  expect(queries()[0].bbox_of_interest).toMatch(/^\[34\./)
  expect(await plainStore.getItem('savedLocation')).toContain(place_id)
})

test('a place that the map service does not know is searched by its name, not in the previous one', async () => {
  const { dispatch, search, settled } = createSearch()
  dispatch(restorePlace({ title: 'Oakland, CA', placeId: 'oakland' }))
  search({ location: 'Atlantis' })
  await settled()
  const [query] = queries()
  expect(query.full_location_str).toBe('Atlantis')
  // An id or a box left over from Oakland would return listings there under the name 'Atlantis'.
  expect(query).not.toHaveProperty('place_id')
  expect(query).not.toHaveProperty('bbox_of_interest')
})

test('a search fails if the lookup of its place fails, and can be retried', async () => {
  const { dispatch, search, requestSearch, getSearch, settled } = createSearch()
  dispatch(restorePlace({ title: 'Oakland, CA', placeId: 'oakland' }))
  const { title, place_id } = metros.find(({ city }) => city === 'New York')!
  server.control.failNext('/maps/api/place')
  search({ location: title })
  await settled()
  expect(getSearch().getSearch.status).toBe('STATUS_FAILURE')
  // The place is looked up before the listings, so its failure keeps the listing query from being
  // sent.
  expect(queries()).toEqual([])
  // `lastRequest` holds the options of the failed request, so the retry repeats that request.
  requestSearch(getSearch().lastRequest)
  await settled()
  expect(queries()).toMatchObject([{ place_id, full_location_str: title }])
})

test('a failed page keeps the current results, and can be retried', async () => {
  const { search, requestSearch, getSearch, settled } = createSearch()
  search({ keyword: 'Photo Shoot' })
  await settled()
  const { maxResults, foundListings } = getSearch()
  server.control.failNext(LISTINGS, 404)
  requestSearch()
  await settled()
  expect(getSearch()).toMatchObject({ maxResults, getSearch: { status: 'STATUS_FAILURE' } })
  // The very same object, not an equal copy: a failure must not touch the results.
  expect(getSearch().foundListings).toBe(foundListings)

  requestSearch(getSearch().lastRequest)
  await settled()
  // The failed page and its retry both start at 15, so no page is skipped and the two pages add up
  // to 30.
  expect(queries().map(({ from }) => from)).toEqual(['-1', '15', '15'])
  expect(Object.keys(getSearch().foundListings)).toHaveLength(30)
})

test('an empty first page fails, but is still tracked as a search', async () => {
  const { search, getSearch, settled } = createSearch()
  // A group size that no seeded listing is meant to hold, which gives an empty response.
  search({ attendeesLow: 9000 })
  await settled()
  const { searchId, maxResults, getSearch: request } = getSearch()
  expect([request.message, maxResults]).toEqual(['No results were returned', 0])
  expect(searchId).not.toBe('')
  const names = reports.analytics.map(({ name }) => name)
  // Other events may be reported as well; these two must be among them.
  expect(names).toEqual(
    expect.arrayContaining(['Viewed Product Category', 'Viewed Search Result iOS']),
  )
})
