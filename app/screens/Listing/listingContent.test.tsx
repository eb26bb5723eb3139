/*
 * Checks what the listing page derives from a listing: its sections and their order, the detail
 * and cleaning categories, amenity names, total price texts and the event inquiry. Each case
 * builds a plain listing on top of the default one, passes it to a function or renders a hook with
 * it, and compares the titles, labels or keys that come out. The inquiry hook reads Redux, so it
 * is rendered inside a provider. Experiment values live outside the rendered hooks, so the test
 * that sets them also resets them.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { DEFAULT_LISTING, type ListingDetails } from 'app/records/listings/listingDetails'
import { reducers } from 'app/store/reducers'
import { createListingCategories } from './details/createListingCategories'
import { getTotalPriceLabel, getTotalSubtitle } from './pricing/totalPriceTexts'
import { createCleaningCategories } from './sections/createCleaningCategories'
import { localizeAmenity } from './sections/localizeAmenity'
import { useEventFaqInquiry } from './useEventFaqInquiry'
import { useListingSections } from './useListingSections'

/**
 * The default listing answers some production questions with false, and a false counts as an
 * answer: it would add rows such as 'No nudity allowed'. Emptying `production_details` leaves
 * those questions unanswered. `fields` is spread last, so a test can still supply its own.
 */
const listing = (fields: Partial<ListingDetails>): ListingDetails => ({
  ...DEFAULT_LISTING,
  production_details: {},
  ...fields,
})

/**
 * Has what each optional section of the first case needs. The coordinates [0, 0] are a real place,
 * so the location section must appear even though both numbers are falsy.
 */
const full = listing({
  parentSpaceId: 'space-1',
  space_review_count: 2,
  amenities: [{ name: 'WiFi' }],
  location: { coordinates: [0, 0] },
  addOns: { inventory: [{ type: 'optional' }] },
  hasOptionalAddOns: true,
})

test.each([
  [
    'everything but a full service',
    full,
    'photos about_this_space amenities addons location things_to_know reviews recommended_listings',
  ],
  [
    'a full service without reviews, whose add-ons are all included',
    { ...full, full_service: { active: true }, space_review_count: 0, hasOptionalAddOns: false },
    'photos whats_included about_this_space amenities location things_to_know recommended_listings',
  ],
  ['nothing', listing({}), 'photos about_this_space things_to_know recommended_listings'],
])('the page of a listing with %s', (_name, shown, expected) => {
  const { result } = renderHook(() => useListingSections(shown, false))
  // Joining the section names lets one string comparison check both which sections are present and
  // their order.
  const keys = result.current.filteredSections.map(({ section }) => section)
  expect(keys.join(' ')).toBe(expected)
})

test('similar spaces move up in their experiment', () => {
  // Without the variant the same listing ends with recommended_listings, as in the first case
  // above. With it, reviews come last.
  setLocalValues({ experiments: { recommended_listings_v2: { variant: true } } })
  const { result, unmount } = renderHook(() => useListingSections(full, false))
  expect(result.current.filteredSections.at(-1)?.section).toBe('reviews')
  // The hook goes away before the values are reset, so it is not mounted while they change.
  // Without the reset, the variant would still be set for the tests that follow.
  unmount()
  setLocalValues({ experiments: {} })
})

/**
 * One set of answers serves all three use types, so the differences in the result come from
 * `use_type` alone. Event reads the event answers, Production the electrical description, and
 * Off-Site neither; parking is shown for each of them.
 */
const answers = {
  eventFaqDetails: { tables: { quantity: 4 }, is_dj_allowed: false, is_live_music_allowed: true },
  production_details: { has_soundproofing: false, electrical_system_description: 'Two phases' },
  parking_info: { is_available: false, types: ['03_free_street'] },
}

test.each([
  ['Event', ['Furniture', 'AV and music', 'Parking']],
  ['Production', ['Electrical', 'Parking']],
  ['Off-Site', ['Parking']],
])('the details of a space for %s', (use_type, titles) => {
  const categories = createListingCategories(listing({ use_type, ...answers }))
  expect(categories.map(({ title }) => title)).toEqual(titles)
  // `is_available: false` outweighs the listed parking type: the category holds the one sentence
  // and no row for free street parking.
  expect(categories.at(-1)?.content).toEqual([
    { subtitle: 'There is no parking available at this space.' },
  ])
})

test('a description counts as a yes, and quiet hours without a time are omitted', () => {
  // Flattens the categories into their subtitles. A category may lack `content`, hence the empty
  // default.
  const subtitles = (fields: Partial<ListingDetails>) =>
    createListingCategories(listing(fields)).flatMap(({ content = [] }) =>
      content.map(({ subtitle }) => subtitle),
    )
  // Neither `has_off_limit_areas` nor `has_separate_crew_area` is set here; the descriptions alone
  // must produce the two positive rows.
  const written = {
    off_limit_areas_description: 'The bedroom upstairs is off limits.',
    separate_crew_area_description: 'The winter garden.',
  }
  // The exterior row appears although `can_film_exterior` is absent, so for a production a missing
  // answer to that question reads as a no.
  expect(subtitles({ use_type: 'Production', production_details: written })).toEqual([
    'Staging area is available',
    'Some rooms are off-limits for shooting',
    'Shooting the exterior of the building is not allowed',
  ])
  // Without a use type the age row is shown too. No age is set here, so it comes from the default
  // `min_age` of 0.
  expect(subtitles({ production_details: { nudity_allowed: false } })).toEqual([
    'All ages are allowed in the space',
    'No nudity allowed',
  ])
  // Goes one level deeper than `subtitles`, to the labels of the items inside each content row.
  const quiet = (eventFaqDetails: ListingDetails['eventFaqDetails']) =>
    createListingCategories(listing({ use_type: 'Event', eventFaqDetails })).flatMap(
      ({ content = [] }) => content.flatMap(({ items = [] }) => items.map(({ label }) => label)),
    )
  expect(quiet({ has_quiet_hours: true })).toEqual([])
  // The time is on a 24-hour clock: hour 22 and minute 0 become 10:00 pm in the label.
  expect(quiet({ has_quiet_hours: true, loud_music_ends_by: { h: 22, m: 0 } })).toEqual([
    'Any loud music or noise must end by 10:00 pm',
  ])
})

test('forbidden items are struck through and labelled; guests may amplify music only where that is allowed', () => {
  // Reads the items of the first row in the first category. `spokenLabel` falls back on `label`,
  // so an item without a spoken text of its own is compared by its visible one.
  const music = (isLoud: boolean) =>
    createListingCategories(
      listing({
        use_type: 'Event',
        eventFaqDetails: {
          is_dj_allowed: false,
          is_amplified_music_allowed: isLoud,
          is_connected_amplified_music_allowed: true,
        },
      }),
    )[0].content[0].items?.map(({ label, strikethroughLabel, spokenLabel = label }) => [
      strikethroughLabel,
      spokenLabel,
    ])
  const noDJs = [true, 'DJs are not allowed']
  // `is_connected_amplified_music_allowed` is true in both calls, yet its row is missing here: it
  // depends on amplified music being allowed at all.
  expect(music(false)).toEqual([noDJs, [true, 'Amplified music is not allowed']])
  expect(music(true)).toEqual([
    noDJs,
    [false, 'Amplified music is allowed'],
    [false, expect.stringMatching(/^Guests may amplify music/)],
  ])
})

test('an empty list of cleaning measures still counts as an answer', () => {
  // Pairs each title with the number of its entries, which is enough to tell an empty category
  // from a missing one.
  const titles = (cleaning_info: ListingDetails['cleaning_info']) =>
    createCleaningCategories({ cleaning_info }).map(({ title, data }) => [title, data.length])
  // Without any cleaning info there is still a Cleaning category, with four entries. The empty
  // list below replaces them with none, while the one sign makes a category of its own.
  expect(titles(undefined)).toEqual([['Cleaning', 4]])
  expect(titles({ signage: ['arrows'], cleaning_measures: [] })).toEqual([
    ['Cleaning', 0],
    ['Signage', 1],
  ])
})

test('known amenities are localised; others keep their name', () => {
  expect(localizeAmenity('Street level access').name).toBe('Street-level access')
  expect(localizeAmenity('Natural Light').name).toBe('Natural light')
  expect(localizeAmenity('wifi').name).toBe('wifi')
})

test('totals are rounded up in the collapsed sheet', () => {
  // `prices` is empty, so the amounts below can come from nothing but the quoted total.
  const total = { listing: { prices: [] }, preferredLang: 'en-US', datesSelected: true }
  const label = (quoteTotalPrice: number, expanded: boolean) =>
    getTotalPriceLabel({ ...total, quoteTotalPrice, expanded })
  // One cent over 1234 gives $1,235 when collapsed, where rounding to the nearest dollar would
  // give $1,234. The expanded sheet keeps the cents.
  expect([label(1234.01, false), label(1234.01, true)]).toEqual(['$1,235', '$1,234.01'])
  // A whole amount has no decimals in either state.
  expect([label(1200, false), label(1200, true)]).toEqual(['$1,200', '$1,200'])
  expect(getTotalSubtitle({ ...total, duration: 4, includedItemsCost: 500 })).toBe(
    '4 hours · $500 for menu items',
  )
})

test('an inquiry shows three categories at most, the most asked for first', () => {
  // These answers fill four categories, one more than the collapsed inquiry shows.
  const eventFaqDetails = {
    food_beverage_rules: 'outside_food_beverage_allowed',
    standard_restrooms: { quantity: 2 },
    speakers: {},
    has_quiet_hours: false,
    are_pets_allowed: true,
  }
  const titles = (details: ListingDetails['eventFaqDetails'], showAll: boolean) => {
    // A new store for each call keeps one rendering from affecting the next.
    const store = configureStore({ reducer: combineReducers(reducers) })
    const asked = listing({ use_type: 'Event', eventFaqDetails: details })
    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    )
    const { result } = renderHook(() => useEventFaqInquiry(asked, showAll), { wrapper })
    const { listingItems, showEventFaqDetails } = result.current
    return [showEventFaqDetails, ...listingItems.map(({ key }) => key)]
  }
  // Restrooms come second in the full list but are the ones dropped here. The cut goes by demand,
  // not by position, and the remaining three keep their order.
  expect(titles(eventFaqDetails, false)).toEqual([true, 'food_beverage', 'av_music', 'rules'])
  expect(titles(eventFaqDetails, true)).toEqual([
    true,
    'food_beverage',
    'restrooms',
    'av_music',
    'rules',
  ])
  // A single answer about pets is not enough: the inquiry is hidden and its list is empty.
  expect(titles({ are_pets_allowed: true }, false)).toEqual([false])
})
