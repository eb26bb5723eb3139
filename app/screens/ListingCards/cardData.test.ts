/*
 * Checks the card's texts, photo URLs and tags on models built by convertListingItemProps, so a
 * change in that conversion can fail these tests too. Labels are compared in lower case, which
 * leaves the capitals of the translations free to change.
 */
import {
  convertListingItemProps,
  type ListingItemRecord,
} from 'app/services/listings/convertListingItemProps'
import { getHighTouchProps, getImageUrl, getPriceLabel, getPriceSublabel } from './cardData'

const listing = (detailed_pricing = {}, more: Partial<ListingItemRecord> = {}) =>
  convertListingItemProps({ ...more, detailed_pricing })

// An hourly rate keeps its cents, while a total is rounded up, from 120.2 to 121, and replaces the
// hourly rate of 150. Without any price there are no modal params either.
test.each([
  [{ booking_rate: 150 }, 'from $150/hr', false],
  [{ booking_rate: 149.5 }, 'from $149.50/hr', false],
  [{ booking_rate: 150, total: 120.2 }, '$121 total', true],
  [{}, '', false],
])('the price of %j', (pricing, label, showQuestionIcon) => {
  const price = getPriceLabel(listing(pricing).price, 'en-US')
  expect(price.label.toLowerCase()).toBe(label)
  expect(price.showQuestionIcon).toBe(showQuestionIcon)
  // The price sheet only checks whether this key exists.
  expect('isFlatRate' in (price.modalProps ?? {})).toBe(showQuestionIcon)
})

/**
 * Has both kinds of hours: `total_hours` is what the caption falls back to when the flat rate has
 * no hours of its own.
 */
const flatRate = {
  is_flat_rate: true,
  flat_rate_fandb_amount: 500.4,
  total: 900,
  total_hours: 3,
}

// 500.4 is rounded up to 501. With 0 flat-rate hours the caption becomes the one for an ordinary
// total, with 3 hours. The last row shows that a sponsored listing needs no price for its caption.
test.each([
  [{ ...flatRate, flat_rate_number_hours: 4 }, false, ['4', '$501']],
  [{ ...flatRate, flat_rate_number_hours: 0 }, false, ['3']],
  [{ total: 900, total_hours: 3 }, true, ['3', 'Sponsored']],
  [{}, true, ['Sponsored']],
])('the captions of %j', (pricing, is_paid_boosted, parts) => {
  const captions = getPriceSublabel(listing(pricing, { is_paid_boosted }), 'en-US')
  const text = captions.map((caption) => caption.text).join(' · ')
  for (const part of parts) expect(text.toLowerCase()).toContain(part.toLowerCase())
})

const image = {
  externalId: null,
  url: 'plain.jpg',
  urlLarge: 'large.jpg',
  urlSmall: null,
  sortOrder: 1,
}

test('a photo without an id of the image service keeps its own URL at any width', () => {
  expect([0, 300].map((width) => getImageUrl(image, width))).toEqual(['plain.jpg', 'plain.jpg'])
  expect(getImageUrl({ ...image, externalId: 'loft' }, 300.7)).toContain('w_300')
  // With all three URLs null the result is an empty string, not null.
  expect(getImageUrl({ ...image, url: null, urlLarge: null }, 0)).toBe('')
})

// Both venues also have a top host, so the icon of the bar proves that the type comes first. A
// music studio has no entry in spaceTypeIconNames, so its label stands without an icon.
test.each([
  [{ isFullService: true, spaceTypeTag: 'bar' }, 'DrinkAlcoholic20'],
  [{ isFullService: true, spaceTypeTag: 'music_studio' }, undefined],
])('a full-service venue shows its type: %j', (tag, iconName) => {
  const { label, iconName: icon } = getHighTouchProps({ isDravelHost: true, ...tag })
  expect(label).toBeTruthy()
  expect(icon).toBe(iconName)
})

// The type is ignored here because the venue isn't full-service.
test('a venue without a type shows its top host, or nothing', () => {
  const venue = { isFullService: false, spaceTypeTag: 'bar' }
  expect(getHighTouchProps({ ...venue, isDravelHost: true }).label).toBeTruthy()
  expect(getHighTouchProps({ ...venue, isDravelHost: false })).toEqual({})
})
