/*
 * Checks the texts derived from a listing (address, cancellation policy, floor area) and the
 * country rules for credits and referrals. The two `use…` functions are called outside a
 * component, which works because they use no React state.
 */
import { allowShowCredits, allowShowReferrals } from 'app/services/places/countryRules'
import {
  localizeUnitsOfMeasurementsOnListing,
  useCancellationPolicy,
  useListingAddress,
} from './listingTexts'

/**
 * There is no `locality`, so the city has to come from the county, "Alameda".
 */
const canonical_loc_data = {
  administrative_area_level_1: { short_name: 'CA' },
  administrative_area_level_2: { long_name: 'Alameda' },
}

// The listing's own `state` only decides whether a state is shown; the text "CA" comes from
// `canonical_loc_data`.
test.each([
  [{ canonical_loc_data, neighborhood: 'West', state: 'CA' }, 'West, Alameda, CA', 'Alameda, CA'],
  [{ canonical_loc_data, neighborhood: 'West', state: '' }, 'West, Alameda', 'Alameda'],
  [{}, '', ''],
  [null, '', ''],
])('formats the address of %j', (listing, address, nonNeighborhoodAddress) => {
  expect(useListingAddress(listing)).toMatchObject({ address, nonNeighborhoodAddress })
})

test("a policy is looked up in the user's language", () => {
  const policies = [{ id: 'a' }, { id: 'b', title: 'Flexible' }]
  const usePolicy = (...args: Parameters<typeof useCancellationPolicy>) =>
    useCancellationPolicy(...args).localizedCancellationPolicy
  expect(usePolicy(policies, { cancellation_policy: { id: 'b' } })).toBe(policies[1])
  expect(usePolicy(policies, { id: 'b' }, true)).toBe(policies[1])
  expect([
    usePolicy([], { id: 'b' }, true),
    usePolicy(policies, {}),
    usePolicy(policies, null),
  ]).toEqual([null, null, null])
})

// A metric locale overrides the listing's unit: 1000 sqft reads as 93 in German. Without a unit
// the label is empty, which leaves the space after "93 ".
test.each([
  ['sqft', 'en-GB', '1,000 sq ft'],
  ['sqft', 'de-DE', /^93 \S+$/],
  ['sqm', 'en-US', '93 m²'],
  [undefined, 'en-US', '93 '],
] as const)('an area in %s is shown to %s as %s', (unitsArea, locale, text) => {
  const shown = localizeUnitsOfMeasurementsOnListing({ unitsArea, sqm: 93, sqft: 1000 }, locale)
  expect(shown).toEqual(typeof text === 'string' ? text : expect.stringMatching(text))
})

test('credits and referrals are shown only in the US', () => {
  // Credits need the exact upper-case code and an amount above 0, while referrals accept "us" as
  // well.
  expect([allowShowCredits('US', 1), allowShowCredits('us', 1), allowShowCredits('US', 0)]).toEqual(
    [true, false, false],
  )
  expect([allowShowReferrals('us'), allowShowReferrals('en-US'), allowShowReferrals(null)]).toEqual(
    [true, false, false],
  )
})
