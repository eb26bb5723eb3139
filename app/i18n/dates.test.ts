/*
 * Checks formatting and parsing with both token sets, the conversion to time zones, and the
 * differences between languages. When no language is given, formatting and parsing use the saved
 * app locale, which is shared state, so each test ends by setting en-US again. The checks that
 * depend on zones run inside `describeInTimeZones`.
 */
import { CLASSIC_PAYMENT_FORMATTING, LocalesFormatting } from './datePatterns'
import { formatTimeUseCountry, getLocaleFromString, inZone, toDate, formatDateAs } from './dates'
import { saveAppLocale } from './saveAppLocale'
import { describeInTimeZones } from './testTimeZones'

afterEach(() => saveAppLocale('en-US'))

describeInTimeZones(() => {
  // Both token sets can express "am" and "pm": the classic "a" gives "pm" and "A" gives "PM",
  // while "aaa" passes through unchanged. Text in quotes is never converted.
  test.each([
    [LocalesFormatting.MonthDayYear, '01-05-2024'],
    [LocalesFormatting.DayMonth, '05 Jan'],
    [LocalesFormatting.MonthDayYearPretty, 'Jan 5, 2024'],
    [LocalesFormatting.DayFirstDayMonthPretty, 'Friday, Jan 5'],
    ['ddd, D MMMM', 'Fri, 5 January'],
    ['h:mm a', '2:05 pm'],
    ['hh:mm A', '02:05 PM'],
    ['LT', '2:05 PM'],
    ["MMMM d',' yyyy", 'January 5, 2024'],
    ['yyyy-MM-dd HH:mm', '2024-01-05 14:05'],
    ['LLL d, h aaa', 'Jan 5, 2 pm'],
  ])('formats %s', (pattern, text) => {
    expect(formatDateAs(new Date(2024, 0, 5, 14, 5), pattern)).toBe(text)
  })

  // Without a pattern, a string is read as ISO 8601 in local time. A day that doesn't exist, such
  // as February 31, gives an invalid date, which is formatted as an empty string. The month of an
  // object counts from 0, so 2 is March.
  test.each([
    ['2024-01-05', undefined, '2024-01-05 00:00'],
    ['2024-1-5 6:5', 'YYYY-MM-DD HH:mm', '2024-01-05 06:05'],
    ['2024-01-05 12:30 AM', 'YYYY-MM-DD hh:mm A', '2024-01-05 00:30'],
    ['2024-02-31', 'YYYY-MM-DD', ''],
    ['soon', undefined, ''],
    [undefined, undefined, ''],
    [{ year: 2025, month: 2, day: 7 }, undefined, '2025-03-07 00:00'],
  ])('parses %p with the pattern %p', (value, pattern, text) => {
    expect(formatDateAs(toDate(value, pattern), 'YYYY-MM-DD HH:mm')).toBe(text)
  })

  // The first two instants are a minute apart, across the hour skipped in spring. In November 1:30
  // am occurs twice, and GMT-8 marks the second one. 18:15 UTC plus 5:45 is exactly midnight,
  // which some engines write as hour 24: unless that is reduced to 0, the date would be a day
  // late.
  test.each([
    ['2024-03-10T09:59:00Z', 'America/Los_Angeles', 'Sun Mar 10 1:59 am GMT-8'],
    ['2024-03-10T10:00:00Z', 'America/Los_Angeles', 'Sun Mar 10 3:00 am GMT-7'],
    ['2024-11-03T09:30:00Z', 'America/Los_Angeles', 'Sun Nov 3 1:30 am GMT-8'],
    ['2024-12-31T18:15:00Z', 'Asia/Kathmandu', 'Wed Jan 1 12:00 am GMT+5:45'],
  ])('formats %s in %s', (instant, zone, text) => {
    const pattern = 'ddd MMM D h:mm a O'
    expect(formatDateAs(instant, pattern, { timezone: zone })).toBe(text)
    // date-fns copies the date while formatting, so this also fails if a copy loses the zone of
    // `inZone`.
    expect(formatDateAs(inZone(instant, zone), pattern)).toBe(text)
  })

  // `Intl.DateTimeFormat` throws for such a name, and `getZoneOffset` then returns the device's
  // own offset.
  test('falls back to the device’s time zone for an unknown one', () => {
    expect(formatDateAs('2024-01-05T14:05:00', 'HH:mm', { timezone: 'Mars/Olympus' })).toBe('14:05')
  })
})

test.each([
  ['en-US', 'Feb 5, 2024', 'February 5'],
  ['en-GB', '5 Feb 2024', '5 February'],
  ['en-AU', '5 Feb 2024', '5 February'],
])('the order of day and month is that of %s', (locale, payment, day) => {
  saveAppLocale(locale)
  const date = new Date(2024, 1, 5)
  const patterns = [CLASSIC_PAYMENT_FORMATTING, LocalesFormatting.MonthDayYearPretty, 'MMMM D']
  expect(patterns.map((pattern) => formatDateAs(date, pattern))).toEqual([payment, payment, day])
})

test('formats months and weekdays in the app’s language, but "am" and "pm" in English', () => {
  const date = new Date(2024, 1, 5, 14, 5)
  const written = ['en-US', 'fr-FR', 'de-DE', 'es-ES'].map((locale) => {
    saveAppLocale(locale)
    const payment = formatDateAs(date, CLASSIC_PAYMENT_FORMATTING)
    // Parsing uses the names of the current app language, so this must run before the loop saves
    // the next locale.
    expect(toDate(payment, CLASSIC_PAYMENT_FORMATTING)).toEqual(new Date(2024, 1, 5))
    return formatDateAs(date, 'dddd D MMMM h:mm a')
  })
  expect(written).toEqual([
    'Monday 5 February 2:05 pm',
    'lundi 5 février 2:05 pm',
    'Montag 5 Februar 2:05 pm',
    'lunes 5 febrero 2:05 pm',
  ])
  // The loop leaves the app in Spanish, so a French name proves that the `language` option wins.
  const named = { language: getLocaleFromString('fr-FR') }
  expect(formatDateAs(date, 'MMMM', named)).toBe('février')
})

test('the first day of a month is "1er" in French', () => {
  saveAppLocale('fr-FR')
  const date = new Date(2026, 11, 1, 13, 1)
  const patterns = ['MMM D', 'dddd, MMMM D, YYYY', CLASSIC_PAYMENT_FORMATTING, 'h aaa', 'HH:mm O']
  const [day, long, payment, ...times] = patterns.map((pattern) => formatDateAs(date, pattern))
  expect([day, long, payment]).toEqual(['1er déc.', 'mardi 1er décembre 2026', '1er déc. 2026'])
  // "1 pm" has only two letters after the digit, and the 1 in "13:01 GMT" doesn't start a number,
  // so neither is taken for the first of a month.
  expect(times.join()).not.toContain('er')
  expect(toDate(payment, CLASSIC_PAYMENT_FORMATTING)).toEqual(new Date(2026, 11, 1))
  expect(formatDateAs(new Date(2026, 11, 21), 'MMM D')).toBe('21 déc.')
})

// The code may be a locale or a bare country. A date is first turned into a 12-hour label, then
// converted like one: 12 am becomes 00:00 and 12 pm stays 12:00. A label that isn't a time is
// returned as it is.
test.each([
  ['fr-FR', '12:00 am', '00:00'],
  ['fr-FR', '12:00 PM', '12:00'],
  ['en-US', '12:00 am', '12:00 am'],
  ['GB', '6:00 pm', '18:00'],
  ['de-DE', new Date(2024, 0, 5, 6), '06:00'],
  ['en-AU', new Date(2024, 0, 5, 18, 30), '6:30 pm'],
  ['de-DE', 'later', 'later'],
  ['de-DE', null, ''],
])('formatTimeUseCountry(%s, %s) returns %s', (code, time, text) => {
  expect(formatTimeUseCountry(code, time)).toBe(text)
})
