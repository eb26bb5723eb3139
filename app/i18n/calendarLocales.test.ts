/*
 * Checks that calendar names follow the saved app language, and that the order of the week follows
 * the country of a locale or, without a code, the device. Both settings are global state, so the
 * device's languages and en-US are put back after each test.
 */
import {
  getCalendarNames,
  getFirstDayOfWeek,
  getLocalDaysOfWeek,
  transformDayKey,
} from './calendarLocales'
import { formatDateAs } from './dates'
import { saveAppLocale } from './saveAppLocale'

const ownLanguages = navigator.languages
const setLanguages = (languages: string[]) =>
  Object.defineProperty(navigator, 'languages', { value: languages, configurable: true })

afterEach(() => {
  setLanguages([...ownLanguages])
  saveAppLocale('en-US')
})

test('calendars and dates follow the saved language', () => {
  const may = () => [getCalendarNames().monthNames[4], formatDateAs(new Date(2024, 4, 1), 'MMMM')]
  // This first read fills the cache, so the checks below fail unless a change of language makes
  // `getCalendarNames` build the names again.
  expect(getCalendarNames().monthNames[4]).toBe('May')
  saveAppLocale('de-DE')
  expect(may()).toEqual(['Mai', 'Mai'])
  saveAppLocale('es-ES')
  expect(may()).toEqual(['mayo', 'mayo'])
  // A country code alone selects no language: the names are English.
  saveAppLocale('FR')
  expect(may()).toEqual(['May', 'May'])
  expect(getCalendarNames().dayNamesShort).toEqual('Sun Mon Tue Wed Thu Fri Sat'.split(' '))
})

// The country in a code wins over the device: en-CA starts on Sunday even on a German phone.
test.each([
  ['en-US', 'de-DE', 0],
  ['en-CA', 'de-DE', 0],
  ['en-GB', 'en-US', 1],
  [undefined, 'en-US', 0],
  [undefined, 'fr-FR', 1],
])('weeks of %s on a device set to %s', (code, language, firstDay) => {
  setLanguages([language])
  expect(getFirstDayOfWeek(code)).toBe(firstDay)
  expect(getLocalDaysOfWeek(code).join('')).toBe(firstDay ? 'MTWTFSS' : 'SMTWTFS')
})

test.each([
  ['2024-5-3', '2024-05-03'],
  ['2024-12-3', '2024-12-03'],
  ['2024-12-31', '2024-12-31'],
])('pads the day key %s', (key, padded) => {
  expect(transformDayKey(key)).toBe(padded)
})
