/*
 * Checks the `availability` text in both directions, from chosen days, weekdays or months to
 * ranges and from ranges back to filter fields. A fixed `now` makes the expected dates independent
 * of the day on which the tests run.
 */
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { timeSlotTable } from 'app/i18n/timeSlots'
import {
  getAvailabilityFromString,
  getAvailabilityParamValFromCalDates,
  getAvailabilityParamValFromFlexible,
  getNthDaysOfMonth,
} from './availability'

/**
 * A label that is absent from the table gives undefined, and the builder would then leave the
 * times out.
 */
const slot = (time: string) => timeSlotTable.find((item) => item.time === time)
const day = { startTime: slot('9:00 am'), endTime: slot('5:00 pm') }
/**
 * The starred label is an overnight slot, so the expected range ends on 8 March.
 */
const night = { startTime: slot('8:00 pm'), endTime: slot('12:30 am*') }
/** A Wednesday. */
const now = new Date(2025, 2, 5, 15)

test.each([
  [['2025-03-07', '2025-03-14'], {}, '[[2025-03-07,2025-03-07],[2025-03-14,2025-03-14]]'],
  [['2025-03-07'], day, '[[2025-03-07T09:00,2025-03-07T17:00]]'],
  [['2025-03-07'], night, '[[2025-03-07T20:00,2025-03-08T00:30]]'],
  [['2025-03-07'], { startTime: day.startTime }, '[[2025-03-07,2025-03-07]]'],
  [[], {}, '[]'],
])('the days %j', (dates, slots, text) => {
  expect(getAvailabilityParamValFromCalDates(dates, slots)).toBe(text)
})

const days = (...dates: string[]) => `[${dates.map((date) => `[${date},${date}]`).join(',')}]`

// From Wednesday 5 March, Friday is 2 days ahead and Monday 5, and Wednesday itself moves on to
// the 12th.
test.each([
  [
    { dows: [5, 1], months: [] },
    days('2025-03-07', '2025-03-14', '2025-03-21', '2025-03-10', '2025-03-17', '2025-03-24'),
  ],
  [{ dows: [3], months: [] }, days('2025-03-12', '2025-03-19', '2025-03-26')],
  [
    { dows: [], months: ['2025-03', '2025-04'] },
    '[[2025-03-05,2025-03-31],[2025-04-01,2025-04-30]]',
  ],
  [{ dows: [], months: ['2025-04'], ...day }, '[[2025-04-01,2025-04-30,09:00,17:00]]'],
])('the flexible choice %j', (choice, text) => {
  expect(getAvailabilityParamValFromFlexible(choice, now)).toBe(text)
})

// Wednesdays are the 5th, 12th, 19th and 26th; the Fridays and Mondays left in the month are four
// each.
test('weekdays of the current month include today', () => {
  expect(getNthDaysOfMonth('2025-03', [3], now)).toHaveLength(4)
  expect(getNthDaysOfMonth('2025-03', [5, 1], now)).toHaveLength(8)
})

// Each expectation is partial, so a row checks just the fields that it names.
test.each([
  [
    '[[2025-04-01,2025-04-30,09:00,17:00]]',
    {
      months: ['2025-04'],
      dates: [],
      calendarType: CalendarTypeEnum.FLEXIBLE,
      startIndex: 6,
      endIndex: 22,
    },
  ],
  [
    '[[2025-03-07T20:00,2025-03-08T00:30]]',
    { dates: ['2025-03-07'], startIndex: 28, endIndex: night.endTime?.time_index },
  ],
  ['[["2025-03-07","2025-03-09"]]', { dates: ['2025-03-07', '2025-03-08', '2025-03-09'] }],
  ['[[2025-03-07,2025-03-08,09:00,17:00]]', { dates: ['2025-03-07', '2025-03-08'] }],
  ['', { dates: [], months: [], calendarType: CalendarTypeEnum.MULTIPLE }],
])('%s is parsed as %j', (text, expected) => {
  expect(getAvailabilityFromString(text)).toMatchObject(expected)
})
