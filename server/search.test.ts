/*
 * Tests the listing search through HTTP requests to the test server, all sent as "guest-1". Most
 * expectations are computed from the seed listings with a predicate, so they follow the seed when
 * it changes. The price tests compare a card's `detailed_pricing` with a real quote, with price
 * limits or with a changed minimum duration. Their dates lie in 2040, far ahead of the clock.
 */
import { AttendeesVariants } from 'app/screens/Search/filterSections'
import { createTestClient } from './createTestClient'
import { forAllTests } from './forAllTests'
import { listings, type Listing } from './seed/listings'

const server = forAllTests(createTestClient)

/**
 * Asks for up to 999 hits, so that the page size doesn't cut off the lists that are compared.
 * `query` is spread last and could override this.
 */
async function search(query: Record<string, string>) {
  const path = `v1/search/listings?${new URLSearchParams({ size: '999', ...query })}`
  const { body } = await server.requestAs('guest-1', 'GET', path)
  return body.hits.hits as { id: string; detailed_pricing: Record<string, number> }[]
}

// Each row has a keyword and the rule for the seed listings it must find. "submarine" fits none
// and checks that an unknown keyword gives an empty list, not all listings.
test.each<[string, (listing: Listing) => boolean]>([
  ['pergola', ({ title }) => title.includes('Pergola')],
  [
    'string-lights',
    ({ features, title }) => features.includes('string-lights') || /String Lights/.test(title),
  ],
  ['outdoor_space', ({ kind }) => kind.id === 'garden'],
  ['bohemian', ({ styles }) => styles.includes('bohemian')],
  ['workshop', ({ kind, title }) => kind.uses.includes('Off-Site') || title.includes('Workshop')],
  ['submarine', () => false],
])('the keyword "%s" matches titles, features and activities', async (keyword, fits) => {
  const found = await search({ kw_search_feature: keyword })
  // Compares the order, too: hits must come in the order of the seed.
  expect(found.map(({ id }) => id)).toEqual(listings.filter(fits).map(({ id }) => id))
})

// Leaves out the first variant. The others are split at the dash into a minimum and a maximum.
test.each(AttendeesVariants.slice(1))(
  'for $value guests all spaces with enough room',
  async (one) => {
    const [min_guest, max_guest] = one.value.split('-')
    const found = await search({ min_guest, max_guest })
    // Only the minimum counts: for 10 to 20 guests, a space for 100 must be found as well.
    expect(found).toHaveLength(listings.filter(({ guests }) => guests >= Number(min_guest)).length)
  },
)

test.each(['event', 'production', 'off-site'])(
  '%s finds all kinds of spaces that it offers',
  async (use_id) => {
    const path = `v1/search/filters/list?activity_type=${use_id}`
    const { space_types } = (await server.requestAs('guest-1', 'GET', path)).body
    const offered = space_types.map((type: { canonical_id: string }) => type.canonical_id)
    // The home screen links to outdoor spaces for every activity.
    for (const type of ['outdoor_space', ...offered]) {
      // The type stands on both sides so that a failure shows which type found nothing.
      expect([type, await search({ use_id, kw_search_space_type: type })]).not.toEqual([type, []])
    }
  },
)

test.each([true, false])(
  'full service costs on a card what its booking costs (at a flat rate: %s)',
  async (isFlat) => {
    // A listing with closed days could be missing on the fixed date, so only those without any
    // qualify.
    const { id, hours } = listings.find(
      (one) => one.isFullService && one.isFlatRate === isFlat && !one.closedOn.length,
    )!
    const availability = '[[2040-05-04T12:00,2040-05-04T22:00]]'
    const card = (await search({ availability })).find((hit) => hit.id === id)!
    const date = { y: 2040, m: 5, d: 4 }
    // The quote books the listing's own `hours` from noon: 8 hours end at 20:00.
    const [start, end] = [12, 12 + hours].map((h) => ({ date, time: { h, m: 0 } }))
    const info = { listing_id: id, schedule: [{ start, end }], number_of_guests: 1 }
    const quote = { items: [{ type: 'BOOKING', info }], sales_tax_disable: true }
    const { body } = await server.requestAs(
      'guest-1',
      'POST',
      'v1/contracts/request/guest/quote',
      quote,
    )
    expect(card.detailed_pricing.total).toBe(body.guest_payment_method_details.total)
  },
)

test('a limit for total prices applies to the minimum of a listing, too', async () => {
  const availability = '[[2040-05-04T12:00,2040-05-04T13:00]]'
  const found = await search({ availability })
  // The search is for one hour, so a longer minimum makes the two totals differ.
  const { id, detailed_pricing } = found.find((hit) => hit.detailed_pricing.min_duration_hours > 1)!
  const { total, min_duration_total } = detailed_pricing
  expect(min_duration_total).toBeGreaterThan(total)
  const findBelow = async (limit: number) =>
    (await search({ availability, total_price_max: String(limit) })).some((hit) => hit.id === id)
  // A limit equal to the price of the searched hour must hide the listing, since its minimum costs
  // more. A limit equal to the minimum's total must still show it, so the limit is inclusive.
  expect([await findBelow(total), await findBelow(min_duration_total)]).toEqual([false, true])
})

// The columns are the name, the minimum, the start and the expected hours. From 19:30, 2.5 hours
// are left, less than the minimum of 4; from 21:00 only the searched hour is left, so no minimum
// is expected on the card.
test.each([
  ['the minimum', 4, '12:00', 4],
  ['the minimum in whole hours', 2.5, '12:00', 3],
  ['what is left until the space closes', 4, '19:30', 2.5],
  ['the searched hour, if no more is left', 4, '21:00', undefined],
])(
  'after a search for an hour, a card has the price of %s',
  async (_what, minimum, start, hours) => {
    const { id } = listings.find(
      ({ kind, closedOn }) => kind.id === 'photo-studio' && !closedOn.length,
    )!
    server.state.listingChanges.set(id, { minimum_duration: minimum })
    // Moves only the hour: "19:30" becomes "20:30".
    const end = start.replace(/^\d+/, (hour) => String(Number(hour) + 1))
    const found = await search({ availability: `[[2040-05-04T${start},2040-05-04T${end}]]` })
    const { min_duration_hours, min_duration_price, booking_rate } = found.find(
      (hit) => hit.id === id,
    )!.detailed_pricing
    // In the last row `hours` is undefined, and `&&` makes the expected price undefined, too.
    expect([min_duration_hours, min_duration_price]).toEqual([hours, hours && booking_rate * hours])
  },
)
