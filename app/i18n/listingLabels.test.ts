/*
 * Covers the labels of a listing: response time, parking, number of people and kind of event. The
 * cases mix numbers, numeric strings and missing values, which the functions accept alike.
 */
import {
  localizeEventAttendancePlaceholder,
  localizeEventDescriptionPlaceholder,
  localizeHostResponsiveness,
  localizeParkingTypes,
  ParkingTypes,
} from './listingLabels'
import { localizedWithArgs } from './localized'

test('formats within how many hours a host responds', () => {
  // `as const` keeps the keys as literal types, so that they are accepted as text keys.
  const [hour, hours] = (['hour', 'hours'] as const).map(
    (unit) => `common.host_responds_within.${unit}` as const,
  )
  expect([
    localizeHostResponsiveness({ bucket: 'fast', hours: 1 }),
    localizeHostResponsiveness({ bucket: 'fast', hours: '2' }),
    localizeHostResponsiveness({ bucket: '', hours: 2 }),
    localizeHostResponsiveness(undefined),
  ]).toEqual([localizedWithArgs(hour, 1), localizedWithArgs(hours, 2), null, null])
})

test('names every kind of parking', () => {
  const names = Object.values(ParkingTypes).map(localizeParkingTypes)
  // Six different names prove that no two codes share a text; a missing text would be an empty
  // string.
  expect(new Set(names).size).toBe(6)
  expect(names).not.toContain('')
  expect(localizeParkingTypes('07_roof')).toBeUndefined()
})

// `parseInt` takes the 12 from "12 guests"; undefined becomes NaN, which gives an empty string
// just as 0 does.
test.each([
  ['1', '1 person'],
  [250, '250 people'],
  ['12 guests', '12 people'],
  [0, ''],
  [undefined, ''],
])('counts people: %p', (count, text) => {
  expect(localizeEventAttendancePlaceholder(count)).toBe(text)
})

// "Off-Site" has a text of its own, whereas "workshop" has no key and is shown with a capital
// letter.
test.each([
  ['Off-Site', 'Meeting'],
  ['Production', 'Production'],
  ['workshop', 'Workshop'],
  [undefined, undefined],
])('names the kind of event: %p', (useType, text) => {
  expect(localizeEventDescriptionPlaceholder(useType)).toBe(text)
})
