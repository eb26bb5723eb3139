/*
 * Follows a day's booked ranges from filtering to display: the changed booking's own ranges are
 * dropped, ranges enclosing its times are found, and the rest becomes text. The last table covers
 * the labels of start slots with a fixed duration.
 */
import { formPickerTimeValues } from 'app/i18n/pickerTimes'
import { getAvailabilityText, getBookedRanges, getRangesWithBuffers } from './dayAvailability'
import { getRangeLabel } from './slotLabels'

const morning = ['9:00 am', '11:00 am']
const afternoon = ['2:00 pm', '4:00 pm']

it('leaves out the ranges of the booking that is being changed', () => {
  const booked = { '2030-01-05': [morning, afternoon] }
  expect(getBookedRanges('2030-01-05', booked, { '2030-01-05': [[...morning]] })).toEqual([
    afternoon,
  ])
  // An allowed range counts only under its own day key, so both ranges stay.
  expect(getBookedRanges('2030-01-05', booked, { '2030-01-06': [morning] })).toHaveLength(2)
  const night = { '2030-01-05': [['10:00 pm', '12:30 am*']] }
  expect(
    getBookedRanges('2030-01-05', night, { '2030-01-05': [['10:00 pm', '12:30 am']] }),
  ).toEqual([])
  expect(getBookedRanges(undefined, booked, {})).toEqual([])
})

it.each([
  [['9:00 am', '11:00 am'], true],
  [['8:30 am', '11:30 am'], true],
  [['9:00 am', '12:30 am*'], true],
  [['9:30 am', '12:00 pm'], false],
  [['7:00 am', '10:30 am'], false],
  [['--'], false],
])('%j contains a booking from 9 to 11 am: %s', (range, isOwn) => {
  // An end not after its start gets 24 hours: 12:30 am becomes minute 1470, which encloses 540 to
  // 660. A lone "--" has no end, so its comparisons with NaN fail.
  expect(getRangesWithBuffers([range, afternoon], [morning])).toEqual(isOwn ? [range] : [])
})

it.each([
  [
    'en-GB',
    [morning, afternoon],
    undefined,
    'Space is unavailable:\n09:00 - 11:00, \n14:00 - 16:00\n',
  ],
  ['en-US', [morning], 3, 'Space is unavailable:\n9:00 am - 11:00 am\n'],
  ['en-US', [['9:00 am']], undefined, 'Space is unavailable:\n--\n'],
  ['en-US', [], undefined, 'This space is available!'],
  ['en-US', [], 3, 'Your booking includes 3 hours'],
  ['en-US', [], 0, 'Your booking includes 0 hr'],
])('describes a day in %s: %j, fixed hours %s', (locale, bookedRanges, fixedHours, text) => {
  // Booked ranges win over fixed hours.
  expect(getAvailabilityText({ locale, bookedRanges, fixedHours })).toBe(text)
})

it.each([
  ['en-US', 8, '10:00 am - 1:00 pm'],
  ['fr-FR', 14, '13:00 - 16:00'],
  ['en-US', 36, '12:00 am - '],
])('adds the end of a fixed duration in %s to slot %i', (locale, index, label) => {
  const { localizedTimes } = formPickerTimeValues(locale)
  // Three hours are six half-hour slots; with no slot six further on, the end stays empty.
  expect(getRangeLabel(localizedTimes[index], localizedTimes, 3)).toBe(label)
})
