/*
 * Pins down the arithmetic of picking days and hours for a booking: calendar marks, default hours,
 * full-service starts, the minimum length, and conflicts between picked days. Times are slot
 * indexes in half-hour steps, with 6 for 9:00 am, so an hour is 2 steps and the last end, 37, is
 * 12:30 am. The calendar test builds its days from the current date, while the others use fixed
 * values.
 */
import { addDays, formatDateAs } from 'app/i18n/dates'
import { timeSlotTable } from 'app/i18n/timeSlots'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { CalendarDayDisabled, CalendarDayDisabledPartially } from './calendarDayMarks'
import { getFittingStart, getFittingStarts } from './fixedLength'
import { markBookedDays, monthAvailability } from './markBookedDays'
import {
  findReviewDate,
  getChosenDay,
  getNewSelectedTimes,
  getOverlappingReviewDates,
  isBelowMinimum,
  placeReviewDate,
} from './reviewDates'
import { toChosenHours } from './selectedDate'

const booked = ['9:00 am - 11:00 am']
const month = (month_availability: unknown) =>
  parseOrThrow(monthAvailability, { month_availability })

test.each([
  ['fully booked', 1, { is_fully_booked: true }, CalendarDayDisabled],
  ['closed', 1, { operating_hours_strings: ['Closed'] }, CalendarDayDisabled],
  ['partly booked', 1, { is_partially_booked: true }, CalendarDayDisabledPartially],
  ['with one booked time', 1, { booked_times: booked }, CalendarDayDisabledPartially],
  ['free', 1, { operating_hours_strings: ['9:00 am - 5:00 pm'] }, undefined],
  ['fully booked, and today', 0, { is_fully_booked: true }, undefined],
  ['booked, and past', -1, { booked_times: booked }, undefined],
])('the mark of a day that is %s', (_name, distance, availability, mark) => {
  const date = addDays(new Date(), distance)
  // Year and month come from the shifted date, so yesterday and tomorrow stay right across the end
  // of a month.
  const record = { year: date.getFullYear(), month: date.getMonth() + 1, ...availability }
  // Keys 32 and 33 are no days of a month, and the second month has no data: none of them may add
  // a mark or a booked time.
  const { bookedTimes, disabledMonthDays } = markBookedDays(
    {
      any: month({ [date.getDate()]: record, 32: null, 33: { booked_times: booked } }),
      empty: month(null),
    },
    Date.now(),
  )
  const key = formatDateAs(date, 'YYYY-MM-DD')
  expect(disabledMonthDays).toEqual(mark ? { [key]: mark } : {})
  // A past day keeps its booked times, though it gets no mark.
  expect(bookedTimes).toEqual(
    'booked_times' in availability ? { [key]: [['9:00 am', '11:00 am']] } : {},
  )
})

const nineToThree = { startIndex: 6, endIndex: 18 }
const preselected = { startIndex: 6, endIndex: 8, isPreselected: true }
const freeFromNine = [8, 9, 10, 12, 13, 18]

// The minimum asks for an end at the start plus twice its hours, and free ends can shorten it: 4
// hours from 6 ask for 14 and get 13, the last free end before it. Chosen hours keep their end,
// unless a new start leaves less than the minimum: from 16, an end of 18 moves to 20. From 33, 4
// hours would reach 41, so the end is 37.
test.each([
  // The start that the wheel shows, the hours that were chosen last, the minimum, the free ends, the end.
  ['nothing chosen: the minimum', 6, null, 2, freeFromNine, 10],
  ['as much of the minimum as is free', 6, null, 2.5, [8, 9, 10, 11], 11],
  ['the minimum if it is taken as well', 6, null, 2, [14], 10],
  ['an hour without a minimum', 6, null, 0, freeFromNine, 8],
  ['the chosen hours', 6, nineToThree, 2, freeFromNine, 18],
  ['the chosen hours, taken or not', 6, nineToThree, 2, [8], 18],
  ['the chosen hours, however short', 6, { startIndex: 6, endIndex: 8 }, 4, freeFromNine, 8],
  ['preselected ones take the minimum', 6, preselected, 4, freeFromNine, 13],
  ['longer preselected ones stay', 6, preselected, 0, freeFromNine, 8],
  ['but an hour at least', 6, { startIndex: 6, endIndex: 7 }, 2, freeFromNine, 10],
  ['a later start keeps the end', 12, nineToThree, 2, [14, 18], 18],
  ['an earlier start keeps it, too', 2, nineToThree, 2, [4, 6], 18],
  ['a start that leaves too little moves the end on', 16, nineToThree, 2, [18, 20, 22], 20],
  ['so does one beyond the end, also while its own ends are loading', 24, nineToThree, 2, [18], 28],
  ['the end stays within the day', 33, nineToThree, 4, [35, 37], 37],
])('the selected hours: %s', (_name, start, chosen, minimumHours, free, end) => {
  const ends = free.map((time_index) => ({ time: '', time_index, available: true }))
  const hours = { startIndex: start, endIndex: end }
  expect(getNewSelectedTimes(start, chosen, ends, { minimumHours })).toEqual(hours)
  // With isFSV the chosen hours, the free ends and even the last slot don't count: a start at 33
  // gives 41.
  const fixed = { startIndex: start, endIndex: start + 8 }
  expect(getNewSelectedTimes(start, chosen, ends, { isFSV: true, minimumHours: 4 })).toEqual(fixed)
})

const slot = (time: string, time_index: number, available = true) => ({
  time,
  time_index,
  available,
})

const starts = [slot('9:00 am', 6), slot('9:30 am', 7, false)]
const ends = [slot('10:00 am', 8, false), slot('10:30 am', 9), slot('11:00 am', 10)]

test.each([
  ['free times', 6, 10, '11:00 am'],
  ['a taken start', 7, 10, undefined],
  ['a taken end', 6, 8, undefined],
])('a day with %s', (_name, startIndex, endIndex, endTime) => {
  // Both indexes must match an available slot, or else there is no day; its texts are those of the
  // two slots.
  expect(getChosenDay('2030-01-05', { startIndex, endIndex }, starts, ends)).toEqual(
    endTime ? { date: '2030-01-05', startTime: '9:00 am', endTime } : null,
  )
})

test('full service can begin only where all its hours are free', () => {
  // A slot is available if the hour from it is free: up to 26, as 26 + 2 = 28 is 8 pm, and then
  // from 30 to 32.
  const times = timeSlotTable.slice(0, -2).map(({ time, time_index: index }) => ({
    time,
    time_index: index,
    // Taken from 8 to 9 pm, and closed from 11 pm on.
    available: index + 2 <= 28 || (index >= 30 && index + 2 <= 34),
  }))
  // 4 hours are 8 steps, so the last start that ends by 8 pm is slot 20, which is 4:00 pm.
  const free = getFittingStarts(times, 4).filter(({ available }) => available)
  expect(free.at(-1)?.time).toBe('4:00 pm')
  // 2 hours fit from slots 0 to 24, which are 25 starts, and once more from 9 to 11 pm.
  expect(getFittingStarts(times, 2).filter(({ available }) => available)).toHaveLength(26)
  // Later starts are left out, not just marked as taken: 8:30 pm is slot 29, and 29 + 8 = 37.
  expect(getFittingStarts(times, 4).at(-1)?.time).toBe('8:30 pm')
})

// A start that is too late moves back: 31 + 8 = 39 is past the last end, so it becomes 37 - 8 =
// 29.
test.each([
  [28, 0, 28],
  [28, 4, 28],
  [31, 4, 29],
])(
  'full service that is searched for from slot %s on takes %s hours from slot %s on',
  (index, hours, start) => {
    expect(getFittingStart(index, hours)).toBe(start)
  },
)

test.each([
  ['9:00 am', '11:00 am', {}, true],
  ['9:00 am', '11:30 am', {}, false],
  ['10:00 pm', '12:30 am', {}, false],
  ['9:00 am', '9:30 am', { isFSV: true }, false],
  ['9:00 am', '', {}, false],
])('%s to %s with %j is below the minimum: %s', (startTime, endTime, length, expected) => {
  const times = toChosenHours({ startTime, endTime })
  // Exactly 2.5 hours are enough, also across midnight, as from 10:00 pm to 12:30 am.
  expect(isBelowMinimum(times, { minimumHours: 2.5, ...length })).toBe(expected)
})

test('a day replaces the edited one, and conflicts only with those that it overlaps', () => {
  const day = (startTime: string, endTime: string) => ({ date: '2030-01-05', startTime, endTime })
  const [first, second, third] = [
    day('9:00 am', '11:00 am'),
    day('11:00 am', '1:00 pm'),
    day('3:00 pm', '5:00 pm'),
  ]
  const changed = day('4:00 pm', '6:00 pm')
  const all = [first, second, third]
  expect(placeReviewDate([], changed, 0)).toEqual([changed])
  expect(placeReviewDate(all, changed)).toEqual([...all, changed])
  expect(placeReviewDate(all, changed, 1)).toEqual([first, changed, third])
  // The index is that of the replaced day, which can't conflict with its own replacement: 4 to 6
  // pm overlaps the third day, unless it takes that day's place.
  expect(getOverlappingReviewDates(all, changed, 1)).toEqual([third])
  expect(getOverlappingReviewDates(all, changed, 2)).toEqual([])

  // The list may have changed since.
  const earlier = { ...first, date: '2030-01-04' }
  // The index belongs to the older list. The same day is looked up in the new one, here at 2
  // instead of 1; if it is gone, the index stands as long as the new list reaches that far.
  expect(findReviewDate([earlier, ...all], all, 1)).toBe(2)
  expect(findReviewDate([earlier, changed], all, 1)).toBe(1)
  expect(findReviewDate([earlier], all, 1)).toBeUndefined()
  expect(findReviewDate([earlier], [second], 0)).toBe(0)
  // Of two equal days, the one at the same index is meant, not the first match.
  expect(findReviewDate([first, first], [first, first], 1)).toBe(1)

  // 12:30 am has to count as later than 8:00 pm, or this overlap would be missed.
  const night = day('8:00 pm', '12:30 am')
  expect(getOverlappingReviewDates([night], day('10:00 pm', '11:00 pm'))).toEqual([night])
})
