import {
  localizeAllFilters,
  localizeEventAttendancePlaceholder,
  localizeEventDescriptionPlaceholder,
  localizeHostResponsiveness,
  localizeNumberOfSpaces,
  localizeParkingTypes,
  ParkingTypes,
} from './filterLabels'
import { localized, localizedWithArgs } from './localized'

test('gives filters the user’s words and keeps the server’s where there are none', () => {
  const unknown = { canonical_id: 'no-such-thing', display_name: 'no such thing', rank: 3 }
  const filters = { amenities: [unknown], styles: null, others: [unknown] }
  expect(localizeAllFilters(filters)).toEqual({
    space_types: [],
    production_features: [],
    indoor_features: [],
    outdoor_features: [],
    amenities: [{ ...unknown, display_name: 'No such thing', name: 'no-such-thing' }],
    styles: [],
    ranked_space_types: [],
  })
})

test('says within how many hours a host answers', () => {
  const [hour, hours] = ['hour', 'hours'].map((unit) => `common.host_responds_within.${unit}`)
  expect([
    localizeHostResponsiveness({ bucket: 'fast', hours: 1 }),
    localizeHostResponsiveness({ bucket: 'fast', hours: '2' }),
    localizeHostResponsiveness({ bucket: '', hours: 2 }),
    localizeHostResponsiveness(undefined),
  ]).toEqual([localizedWithArgs(hour, 1), localizedWithArgs(hours, 2), null, null])
})

test('counts results', () => {
  expect([0, 1, 57, undefined, -1].map(localizeNumberOfSpaces)).toEqual([
    localized('filter.button.no_spaces'),
    localizedWithArgs('filter.button.view_space', 1),
    localizedWithArgs('filter.button.view_spaces', 57),
    localizedWithArgs('filter.button.view_spaces', 2),
    '',
  ])
})

test('names every kind of parking', () => {
  const names = Object.values(ParkingTypes).map(localizeParkingTypes)
  expect(new Set(names).size).toBe(6)
  expect(names).not.toContain('')
  expect(localizeParkingTypes('07_roof')).toBeUndefined()
})

test.each([
  ['1', '1 person'],
  [250, '250 people'],
  ['12 guests', '12 people'],
  [0, ''],
  [undefined, ''],
])('counts people: %p', (count, text) => {
  expect(localizeEventAttendancePlaceholder(count)).toBe(text)
})

test.each([
  ['Off-Site', 'Meeting'],
  ['Production', 'Production'],
  ['workshop', 'Workshop'],
  [undefined, undefined],
])('names the kind of event: %p', (useType, text) => {
  expect(localizeEventDescriptionPlaceholder(useType)).toBe(text)
})
