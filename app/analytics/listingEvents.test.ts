/*
 * Checks the properties computed from a listing, the label for the origin of a tap, and the paging
 * and filter counts in the two events of a search. The search test reads the events back from
 * `reports.analytics`, where sent events are collected.
 */
import { reports } from 'app/platform/reports/reports'
import { convertOrigin, CuratedListingData, type ListingForEvents } from './curatedListingData'
import { ViewedProductCategory, ViewedSearchResult } from './searchResultEvents'

// Each pair is a listing and the part of the result that matters; `toMatchObject` ignores the
// other properties.
test.each([
  [{ min_age: 0 }, { min_age: 'All ages' }],
  [
    { cleaning_fee: { obj_state: 'ACTIVATED', value: 50 } },
    { cleaning_fee_set: true, cleaning_fee_amount: 50 },
  ],
  [
    { cleaning_fee: { obj_state: 'DEACTIVATED', value: 50 } },
    { cleaning_fee_set: false, cleaning_fee_amount: 0 },
  ],
  [{ cleaning_fee_set: true, cleaning_fee_amount: 7 }, { cleaning_fee_amount: 7 }],
  [{ 'price.currency': 'EUR', currency: 'USD' }, { currency: 'EUR' }],
  [
    { prices: [{ currency: 'GBP' }], uses: [{ name: 'Event' }] },
    { currency: 'GBP', use_type: 'Event' },
  ],
])('the event data of %j', (listing, expected) => {
  expect(CuratedListingData(listing as ListingForEvents)).toMatchObject(expected)
})

test('the origin of a tap', () => {
  // `map` also passes the index and the array, which `convertOrigin` ignores because it takes one
  // parameter.
  expect(['map', 'explore', 'search', undefined].map(convertOrigin)).toEqual([
    'map pin',
    'explore',
    'thumbnail',
    'thumbnail',
  ])
})

test('the two events of a search count its unused filters differently', () => {
  // Starting at result 15 with 15 per page means one full page was skipped, hence page 2 in both
  // events.
  const search = { from: 15, size: 15, price_hourly_min: 50, price_hourly_max: 9999 }
  ViewedSearchResult({ params: search, results: [], totalHits: 0, searchId: 's' })
  ViewedProductCategory({ ...search, filter: {} })
  // Relies on each of the two calls adding exactly one report, in the order of the calls.
  const [result, category] = reports.analytics.slice(-2).map(({ properties }) => properties)
  expect(result).toMatchObject({ page: 2, number_of_amenities_filters_applied: 0, price_min: 50 })
  // An unused style filter is left out of the first event but is an explicit null in the second,
  // so the two assertions aren't interchangeable.
  expect(result).not.toHaveProperty('number_of_style_filters_applied')
  expect(result).not.toHaveProperty('price_max')
  expect(category).toMatchObject({ page: 2, number_of_style_filters_applied: null })
})
