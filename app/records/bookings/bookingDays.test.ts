import { addDays, formatDateAs } from 'app/i18n/dates'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { CalendarDayDisabled, CalendarDayDisabledPartially } from './calendarDayMarks'
import { getFittingStart } from './fixedLength'
import { markBookedDays, monthAvailability } from './markBookedDays'
import {
  getChosenDay,
  getEndIndex,
  getOverlappingReviewDates,
  getWholeMinimumHours,
  isBelowMinimum,
  placeReviewDate,
} from './reviewDates'
import { getSelectedDate, toTimeFields } from './selectedDate'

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
  const record = { year: date.getFullYear(), month: date.getMonth() + 1, ...availability }
  const { bookedTimes, disabledMonthDays } = markBookedDays(
    {
      any: month({ [date.getDate()]: record, 32: null, 33: { booked_times: booked } }),
      empty: month(null),
    },
    Date.now(),
  )
  const key = formatDateAs(date, 'YYYY-MM-DD')
  expect(disabledMonthDays).toEqual(mark ? { [key]: mark } : {})
  expect(bookedTimes).toEqual(
    'booked_times' in availability ? { [key]: [['9:00 am', '11:00 am']] } : {},
  )
})

test.each([
  ['a full-service booking has its fixed length', 10, 12, { isFSV: true, minimumHours: 4 }, 18],
  ['a start at the end moves the end on by the minimum', 8, 8, { minimumHours: 3 }, 14],
  ['so does one that leaves less than the minimum', 6, 8, { minimumHours: 2.5 }, 12],
  ['the end stays within the day', 34, 8, { minimumHours: 4 }, 37],
  ['without a minimum a booking takes an hour', 8, 8, { minimumHours: 0 }, 10],
  ['an earlier start keeps the end', 2, 8, { minimumHours: 3 }, 8],
  ['without an end the booking takes the minimum', 2, null, { minimumHours: 3 }, 8],
])('%s', (_name, startIndex, endIndex, listing, expected) => {
  expect(getEndIndex({ startIndex, endIndex }, listing)).toBe(expected)
})

test('the minimum duration is rounded up to whole hours', () => {
  expect([undefined, 2, 2.5].map((hours) => getWholeMinimumHours(hours))).toEqual([1, 2, 3])
})

const slot = (time: string, time_index: number, available = true) => ({
  time,
  time_index,
  available,
})

const starts = [slot('9:00 am', 6), slot('9:30 am', 7, false)]
const ends = [slot('10:00 am', 8, false), slot('10:30 am', 9), slot('11:00 am', 10)]

test.each([
  ['free times', 6, 10, {}, '11:00 am'],
  ['a taken start', 7, 10, {}, undefined],
  ['a taken end', 6, 8, {}, undefined],
  ['the length that full service has', 6, 9, { isFSV: true }, '11:00 am'],
])('a day with %s', (_name, startTimeIndex, endTimeIndex, length, endTime) => {
  const date = { ...getSelectedDate(new Date(2030, 0, 5)), startTimeIndex, endTimeIndex }
  expect(getChosenDay(date, starts, ends, { minimumHours: 2, ...length })).toEqual(
    endTime ? { date: '2030-01-05', startTime: '9:00 am', endTime } : null,
  )
})

test.each([
  [28, 0, 28],
  [28, 4, 28],
  [31, 4, 29],
])(
  'full service that is searched for from slot %s on takes %s hours from slot %s on',
  (index, hours, start) => {
    expect(getFittingStart(index, hours).time_index).toBe(start)
  },
)

test.each([
  ['9:00 am', '11:00 am', {}, true],
  ['9:00 am', '11:30 am', {}, false],
  ['10:00 pm', '12:30 am', {}, false],
  ['9:00 am', '9:30 am', { isFSV: true }, false],
  ['9:00 am', '', {}, false],
])('%s to %s with %j is below the minimum: %s', (startTime, endTime, length, expected) => {
  const times = toTimeFields({ date: '2030-01-05', startTime, endTime })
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
  expect(getOverlappingReviewDates(all, changed, 1)).toEqual([third])
  expect(getOverlappingReviewDates(all, changed, 2)).toEqual([])
  const night = day('8:00 pm', '12:30 am')
  expect(getOverlappingReviewDates([night], day('10:00 pm', '11:00 pm'))).toEqual([night])
})
