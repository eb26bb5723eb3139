/*
 * Checks how listing cards, price estimates and add-ons are built from incomplete server records.
 * The cases pin down which source of a price wins, which defaults fill the gaps and how units and
 * prices read in another language. The locale is shared state, so the German cases set it, wait
 * for the texts and set it back.
 */
import { waitFor } from '@testing-library/dom'
import { setSavedLocale } from 'app/i18n/localized'
import { addOnsConverter, getAddOnCountLabel } from './addOnsConverter'
import { convertListingItemProps } from './convertListingItemProps'
import { convertPriceEstimateDto } from './convertPriceEstimateDto'

const hourlyRate = (value: number, currency?: string) => ({ type: 'HOURLY_RATE', value, currency })

// The rows go down the order of sources: a `booking_rate` of 0 gives way to `price.hourly`, then
// to the entry in `prices`. In the fourth row 150 comes from `prices` without a currency, so USD
// is expected although `price.currency` is EUR.
test.each([
  [{ detailed_pricing: { booking_rate: 120 }, 'price.currency': 'EUR' }, 120, 'EUR'],
  [{ detailed_pricing: { booking_rate: 0 }, 'price.hourly': 90 }, 90, 'USD'],
  [{ detailed_pricing: { booking_rate: 0 }, prices: [hourlyRate(150, 'GBP')] }, 150, 'GBP'],
  [{ 'price.currency': 'EUR', prices: [hourlyRate(150)] }, 150, 'USD'],
  [{}, 0, 'USD'],
])('the hourly price of %j is %d %s', (record, hourly, currency) => {
  expect(convertListingItemProps(record).price).toMatchObject({ hourly, currency })
})

test('the card of an empty record has all fields; a flat rate adds its own', () => {
  const card = convertListingItemProps({ images: [{ external_id: 'a' }] })
  expect(card).toMatchObject({
    id: null,
    title: '',
    images: [{ externalId: 'a', url: null, sortOrder: 1 }],
    review: { count: 0, stars: 0 },
    location: { lat: null, lon: null },
  })
  // An hourly card lacks the key altogether, whereas `convertPriceEstimateDto` sets it to false.
  expect(card.price).not.toHaveProperty('isFlatRate')
  // The same pricing goes through both converters, whose results spell the key differently:
  // `flatRateFAndBAmount` on the card, `flatRateFandbAmount` in the estimate.
  const detailed_pricing = { is_flat_rate: true, flat_rate_fandb_amount: 5 }
  expect(convertListingItemProps({ detailed_pricing }).price).toMatchObject({
    isFlatRate: true,
    flatRateFAndBAmount: 5,
  })
  expect(convertPriceEstimateDto(detailed_pricing)).toMatchObject({ flatRateFandbAmount: 5 })
  expect(convertPriceEstimateDto({ booking_rate: null })).toMatchObject({ bookingRate: 0 })
})

test('add-ons get defaults for missing fields, and a unit in the user’s language', () => {
  const [plain, long] = addOnsConverter([
    { unit_cost: 1, unit_cost_basis: 'per_person', cost_display_string: '$1 / person', count: 0 },
    {
      description: 'x'.repeat(46),
      category: 'staffing',
      unit_cost_basis: 'per_person',
      unit_cost: 25,
      cost_display_string: '$25 / person',
    },
  ])
  expect(plain).toMatchObject({
    costDisplay: `$1 / ${getAddOnCountLabel(1, 'per_person')}`,
    maxCount: 9999,
    category_id: 'other',
    lengthMore: false,
    active: true,
  })
  expect(long).toMatchObject({
    costDisplay: '$25 / person',
    category_id: 'staffing',
    lengthMore: true,
  })
  expect(getAddOnCountLabel(2, 'per_fee', true)).toBe('fees')
  // A unit without a label gives undefined, not an empty text.
  expect(getAddOnCountLabel(2, 'other')).toBeUndefined()
  expect(addOnsConverter(null)).toEqual([])
})

// The optional fourth item is the currency code. Leaving it out selects USD, but null stays null,
// since a default applies to undefined only; that row keeps "£30" as the server wrote it and
// translates just the unit.
test.each<[string, string, string, (string | null)?]>([
  ['$12 / person', 'per_person', '12\u00a0$ / Person'],
  ['$12 / people', 'per_person', '12\u00a0$ / Personen'],
  ['$4.50 / item', 'per_item', '4,50\u00a0$ / Stück'],
  ['$95 flat fee', 'flat_fee', '95\u00a0$ Pauschale'],
  ['£30 / item', 'per_item', '£30 / Stück', null],
])('German guests read the price %s', async (price, unit_cost_basis, costDisplay, code = 'USD') => {
  setSavedLocale('de-DE')
  // The German texts arrive asynchronously; converting before they are there could still give
  // English units.
  await waitFor(() => expect(getAddOnCountLabel(1, 'per_item')).toBe('Stück'))
  const records = [{ cost_display_string: price, unit_cost_basis, currency: { code } }]
  expect(addOnsConverter(records)).toMatchObject([{ costDisplay }])
  setSavedLocale('en-US')
})
