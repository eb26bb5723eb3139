/*
 * Checks the date, time and opening-hours texts built on `formatDateAs`. The locale passed in
 * decides the order of day and month and the 12-hour or 24-hour clock. Whatever depends on a time
 * zone runs inside `describeInTimeZones`, since a result must not change with the device's zone.
 */
import { inZone, toPlaceTime } from './dates'
import {
  formatTimeByLocale,
  getYearMonthDayFromDateString,
  localizeBookingDate,
  localizeCommonDateString,
  localizeDateTimePanel,
  localizeOpHourItem,
  localizeOpHours,
  localizeTimesRange,
  localizeTimestampDateString,
} from './dateTexts'
import { localized } from './localized'
import { describeInTimeZones } from './testTimeZones'

// The last two rows differ because `localizeBookingDate` takes a bare country: "en-US" isn't one,
// so the day comes first.
test('formats dates in the order of the country', () => {
  const date = new Date(2024, 0, 5)
  expect([
    localizeCommonDateString(date, 'en-US'),
    localizeCommonDateString(date, 'en-CA'),
    localizeCommonDateString(date, 'en-GB', true),
    localizeCommonDateString(undefined, 'en-US'),
    localizeDateTimePanel(date, 'en-US'),
    localizeDateTimePanel(date, 'en-AU'),
    localizeBookingDate(date, 'US'),
    localizeBookingDate(date, 'en-US'),
  ]).toEqual([
    'January 5, 2024',
    '5 January, 2024',
    '5 Jan, 2024',
    '',
    'Fri, Jan 5, 2024',
    'Fri, 5 Jan, 2024',
    'Jan 5',
    '5 Jan',
  ])
})

// Only labels that contain "am" are converted, so hours wholly in the afternoon keep the 12-hour
// clock even in German. Of an array, just the first entry counts. "Closed" must match exactly,
// while "All day" may be part of a longer text.
test.each([
  ['de-DE', '9:00 am - 5:00 pm', '09:00 - 17:00'],
  ['en-US', '9:00 am - 5:00 pm', '9:00 am - 5:00 pm'],
  ['de-DE', ['1:00 pm - 6:00 pm', 'Closed'], '1:00 pm - 6:00 pm'],
  ['en-US', 'Closed', localized('common.placeholders.operating_hours.closed')],
  ['en-US', 'All day long', localized('common.placeholders.operating_hours.all_day')],
  ['en-US', 'closed', 'closed'],
  ['en-US', [], ''],
])('formats opening hours in %s: %p', (locale, value, text) => {
  expect(localizeOpHourItem(value, locale)).toBe(text)
  const rows = [{ key: 'monday', value, open: true }]
  expect(localizeOpHours(rows, locale)).toEqual([{ key: 'monday', value: text, open: true }])
})

describeInTimeZones(() => {
  test.each([
    ['en-US', '2024-01-05T09:00', true, '9 am'],
    ['es-ES', '2024-01-05T09:00', true, '09'],
    ['en-US', '2024-01-05T09:30', true, '9:30 am'],
    ['de-DE', '2024-01-05T14:00', false, '14:00'],
  ])('formats times in %s: %s', (currentLocale, value, shortenedTime, text) => {
    expect(formatTimeByLocale({ value, currentLocale, shortenedTime })).toBe(text)
  })

  test('formats times in the given time zone', () => {
    // In New York, four hours behind UTC in July, these are 22:30 on June 30 and 01:00 on July 1.
    const [start, end] = ['2024-07-01T02:30:00Z', '2024-07-01T05:00:00Z']
    const timezone = 'America/New_York'
    expect(localizeTimesRange(start, end, timezone, 'en-US')).toBe('10:30 pm - 1:00 am')
    expect(localizeTimesRange(start, end, timezone, 'fr-FR')).toBe('22:30 - 01:00')
    // On the hour in New York, but not in India.
    const time = { value: end, currentLocale: 'en-US', shortenedTime: true }
    expect(formatTimeByLocale({ ...time, timezone })).toBe('1 am')
    // The minutes are checked in the given zone: 05:00 UTC is 10:30 in India, so they can't be
    // left out.
    expect(formatTimeByLocale({ ...time, timezone: 'Asia/Kolkata' })).toBe('10:30 am')
    expect(
      localizeTimestampDateString({ timestamp: start, currentLocale: 'en-US', timezone }),
    ).toBe('June 30, 2024')
    // `localizeDateTimePanel` has no time zone option, so the date is shifted with `inZone` first.
    expect(localizeDateTimePanel(inZone(start, timezone), 'en-US')).toBe('Sun, Jun 30, 2024')
  })

  // The German and Spanish punctuation comes from `Intl.DateTimeFormat`. The comma in the en-AU
  // row comes from the pattern itself.
  test.each([
    ['en-US', { shortenedMonth: true, hideYear: true }, 'Jan 5'],
    ['en-GB', { shortenedMonth: true, hideYear: true }, '5 Jan'],
    ['fr-FR', {}, '5 janvier 2024'],
    ['de-DE', { hideYear: true }, '5. Januar'],
    ['es-ES', {}, '5 de enero de 2024'],
    ['en-AU', {}, '5 January, 2024'],
  ])('formats the date of a timestamp in %s', (currentLocale, options, text) => {
    const timestamp = +new Date(2024, 0, 5)
    expect(localizeTimestampDateString({ timestamp, currentLocale, ...options })).toBe(text)
    // A timestamp of 0 counts as missing, not as a day in 1970.
    expect(localizeTimestampDateString({ timestamp: 0, currentLocale, ...options })).toBe('')
  })

  test('the date of a booking in Sydney is the local one there', () => {
    // Dropping "+11:00" leaves 10:00 on December 4 as local time. With the offset, the instant is
    // 23:00 UTC on December 3, which is still that day in America.
    const start = toPlaceTime('2026-12-04T10:00:00.000+11:00')
    expect(localizeCommonDateString(start, 'en-US')).toBe('December 4, 2026')
  })

  // `new Date` would read this string as midnight UTC, which is January 4 west of Greenwich.
  test('parses a date without a time in the device’s time zone', () => {
    expect(getYearMonthDayFromDateString('2024-01-05')).toEqual({ y: 2024, m: 1, d: 5 })
  })
})
