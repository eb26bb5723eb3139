/*
 * Checks how bookings and time ranges are compared, using the slots of the real time picker. The
 * cases concentrate on boundaries: ranges that only touch, bookings that run past midnight, labels
 * that can't be parsed and a clock close to the end of the day. Tests that depend on the current
 * time set a fake clock first, and a shared hook restores the real one.
 */
import { formPickerTimeValues } from './pickerTimes'
import {
  getAllOverlappingTimeRanges,
  getDateFromTime,
  getOnlyValidTimesInRange,
  getTimeRangeOverlapped,
  timeOverlaps,
  type TimePair,
} from './timeRanges'

/**
 * The expected labels and the index 8 used below depend on this list, so a change to the picker's
 * slots can fail these tests.
 */
const { allTimes: slots } = formPickerTimeValues('en-US', true)
/**
 * Reduces slots to their labels, so that expectations needn't repeat the other fields.
 */
const labels = (list: { time: string }[]) => list.map(({ time }) => time)

// Without this, a clock fixed in one test would still be in force in the next.
afterEach(() => jest.useRealTimers())

test('places times on tomorrow’s date', () => {
  // On the evening of 31 December, tomorrow changes the day, the month and the year at once.
  jest.useFakeTimers({ now: new Date(2024, 11, 31, 22) })
  // The label's case doesn't matter. "12:30 PM" is 750 minutes since midnight, which setHours
  // turns into 12:30.
  expect(getDateFromTime(['9:00 am', '12:30 PM'])).toEqual({
    startDate: new Date(2025, 0, 1, 9),
    endDate: new Date(2025, 0, 1, 12, 30),
  })
})

test('finds the pairs that contain the start or the end of a range', () => {
  const pairs: TimePair[] = [
    ['9:00 am', '11:00 am'],
    ['11:00 am', '1:00 pm'],
    ['3:00 pm', '5:00 pm'],
  ]
  // Only 10:00 am lies inside a pair. The second pair falls wholly within the range but contains
  // neither of its ends, and the third begins exactly at 3:00 pm, which doesn't count as inside.
  expect(timeOverlaps(pairs, ['10:00 am', '3:00 pm'])).toEqual([pairs[0]])
  // A label that can't be parsed becomes NaN, which fails both comparisons, so 4:00 pm alone
  // decides the match.
  expect(timeOverlaps(pairs, ['unread', '4:00 pm'])).toEqual([pairs[2]])
})

test('leaves out slots that are booked or past', () => {
  const booked: TimePair[] = [
    ['6:00 am', '9:30 pm'],
    ['10:30 pm', '12:00 am*'],
  ]
  // The "*" puts the end on the following day, so the booking is cut to 11:30 pm and takes every
  // slot from 6:00 am on. Taken as minutes, 12:30 am would be 30, which is before the start.
  expect(getOnlyValidTimesInRange(slots, false, [['6:00 am', '12:30 am*']])).toEqual([])
  // The start and the end of a booking are taken too: 9:30 pm and 10:30 pm both drop out, leaving
  // just the slot between them.
  expect(labels(getOnlyValidTimesInRange(slots, false, booked))).toEqual(['10:00 pm'])
  jest.useFakeTimers({ now: new Date(2024, 0, 5, 22, 30) })
  // The slot must be strictly later than now, so 10:30 pm itself is left out at 10:30 pm.
  expect(labels(getOnlyValidTimesInRange(slots, true))).toEqual(['11:00 pm', '11:30 pm'])
  jest.setSystemTime(new Date(2024, 0, 5, 23, 45))
  // No slot is later than 11:45 pm, so the fallback applies. It picks 11:30 pm from the full list,
  // not from the free slots, which is why the booking until midnight doesn't remove it.
  expect(labels(getOnlyValidTimesInRange(slots, true, booked))).toEqual(['11:30 pm'])
})

test('finds the ranges that contain the selected slot, by index or label', () => {
  // Upper-case labels match the lower-case ones of the slots because both are compared as minutes.
  const ranges = [
    { startTime: '9:00 AM', endTime: '10:00 AM' },
    { startTime: '10:00 AM', endTime: '11:00 AM' },
    { startTime: '1:00 PM', endTime: '2:00 PM' },
  ]
  // Index 8 is 10:00 am, or 600 minutes. It ends the first range and starts the second, and
  // boundaries count here, so both are returned.
  expect(getTimeRangeOverlapped('end', slots, [], 8, ranges)).toEqual(ranges.slice(0, 2))
  // For the start side the third argument is searched, and a label works in place of an index:
  // 1:30 pm is 810, between 780 and 840.
  expect(getTimeRangeOverlapped('start', [], slots, '1:30 pm', ranges)).toEqual([ranges[2]])
  // The start list is empty, and the filled end list isn't used instead. The result is undefined
  // rather than an empty array.
  expect(getTimeRangeOverlapped('start', slots, [], 8, ranges)).toBeUndefined()
})

// Each row gives ranges as text and the indexes expected to overlap. In the first, the range until
// 5:00 pm must stay the reference after the short one at 10:00 am, or the overlap at 4:00 pm would
// be missed. The second has ranges that only touch, given out of order. In the third, the morning
// range overlaps nothing and is left out.
test.each([
  ['9:00 am-5:00 pm 10:00 am-11:00 am 4:00 pm-6:00 pm', [0, 1, 2]],
  ['10:00 am-11:00 am 9:00 am-10:00 am', []],
  ['1:00 pm-2:00 pm 6:00 am-8:00 am 1:30 pm-3:00 pm', [0, 2]],
  ['', []],
])('finds overlaps in %s', (text, expected) => {
  // Each match yields a start and an end label, all on one date. The empty text has no match and
  // so tests an empty list.
  const ranges = [...text.matchAll(/(\S+ .m)-(\S+ .m)/g)].map(([, startTime, endTime]) => ({
    date: '2024-03-09',
    startTime,
    endTime,
  }))
  const found = getAllOverlappingTimeRanges(ranges)
  // Searching by identity works because the function returns the original objects, not the copies
  // with dates added. A range that overlaps several others is still listed once.
  expect(found.map((range) => ranges.indexOf(range))).toEqual(expected)
  // Moves each range to a day of its own, 10 March for the first, 11 March for the second, so the
  // same times no longer overlap.
  const otherDays = ranges.map((range, day) => ({ ...range, date: `2024-03-1${day}` }))
  expect(getAllOverlappingTimeRanges(otherDays)).toEqual([])
})
