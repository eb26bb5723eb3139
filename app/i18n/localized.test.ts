/*
 * Tests how the app picks its locale, looks up texts and fills in their values. The locale is
 * module state: it is read from the device once and then kept until another one is saved. Tests of
 * the start therefore load a fresh copy of the module, while the others save a locale first. After
 * each test both the browser's languages and the saved locale are put back, so the order of tests
 * doesn't matter.
 */
import { convertLocaleCodeToShort, getCountryFromLocale, normalizeLocale } from './locale'
import type * as Lookup from './localized'
import { getDeviceLocale, localized, localizedWithArgs } from './localized'
import { formatHours } from './localizedCount'
import { saveAppLocale } from './saveAppLocale'
import type { TextKey } from './textKeys'

const ownLanguages = navigator.languages
/**
 * `configurable` lets the next call define the property again; without it the second call would
 * throw.
 */
const setLanguages = (languages: string[]) =>
  Object.defineProperty(navigator, 'languages', { value: languages, configurable: true })

afterEach(() => {
  setLanguages([...ownLanguages])
  saveAppLocale('en-US')
})

test.each([
  [['fr-FR', 'de-DE'], 'fr-FR'],
  [['fr', 'fr-FR', 'en-US'], 'fr-FR'],
  [['fr-CA'], 'en-US'],
  [['de', 'en-US'], 'de-DE'],
  [[], 'en-US'],
])('starts in the language of a device set to %p', (languages, locale) => {
  setLanguages(languages)
  // The module imported above may already have its locale, so only a fresh copy reads the
  // languages set here.
  jest.isolateModules(() => {
    const fresh = jest.requireActual<typeof Lookup>('./localized')
    const key = 'common.actions.alerts.phone_number_verified'
    expect(fresh.localized(key)).toBe(localized(key, locale))
    expect(fresh.getDeviceLocale()).toBe(locale)
  })
})

// "FR" stays as it is because bare country codes count as supported, but "fr-CA" becomes American
// English although French is supported.
test.each([
  ['de-DE', 'de-DE'],
  ['en_GB', 'en-GB'],
  ['fr-CA', 'en-US'],
  ['', 'en-US'],
  ['FR', 'FR'],
])('saving %p sets the locale to %s', (code, locale) => {
  saveAppLocale(code)
  expect(getDeviceLocale()).toBe(locale)
})

test('falls back to English and never shows a key', () => {
  const key = 'languages.supported.en-GB'
  expect(localized(key, 'en-AU')).toBe('English United Kingdom')
  // A bare country code has no texts of its own, so even "FR" gets the English ones.
  expect(localized(key, 'FR')).toBe('English United Kingdom')
  const lost = 'booking_statuses.lost' as TextKey
  expect(localized(lost, 'fr-FR')).toBe('')
  expect(localizedWithArgs(lost, 1)).toBe('')
})

test('replaces placeholders with values', () => {
  const counter = 'booking_review.sections.reviews_counter'
  expect(localizedWithArgs(counter, 3, 10)).toBe('3 of 10 reviews')
  // Only placeholders that have an argument are replaced. An explicit undefined is an argument and
  // becomes an empty string.
  expect(localizedWithArgs(counter, 3)).toBe('3 of {1} reviews')
  expect(localizedWithArgs(counter, 3, undefined)).toBe('3 of  reviews')
  // In a replacement string "$&" stands for the matched text and would bring "{0}" back. The
  // replacer function inserts it literally, at both places where this text has the placeholder.
  const expired = localizedWithArgs(
    'manage_booking.host_status.invite_to_book.expired.subtitle',
    '$&',
  )
  expect(expired.match(/\$&/g)).toHaveLength(2)
  expect(expired).not.toContain('{0}')

  // A function, so that the text is looked up again after the locale changes.
  const total = () => localizedWithArgs('common.labels.for_hrs', 2.5)
  expect(total()).toContain('2.5')
  saveAppLocale('de-DE')
  expect(total()).toContain('2,5')
})

// 1234 is large enough for `toLocaleString`, which in Spanish leaves four digits ungrouped. French
// shortens "de" before the vowel of "Ana"; Spanish keeps it.
test.each([
  ['en-US', '1,234 spaces', 'Booking from Ana'],
  ['de-DE', '1.234 Räume', 'Buchung von Ana'],
  ['fr-FR', '1 234 lieux', 'Réservation d’Ana'],
  ['es-ES', '1234 espacios', 'Reserva de Ana'],
])('formats thousands, and names after a preposition, in %s', (locale, spaces, booking) => {
  saveAppLocale(locale)
  const count = localizedWithArgs('search_screen.results.count.many', 1234)
  // The French thousands separator is a special space, which is turned into a plain one for the
  // comparison.
  expect(count.replace(/\s/g, ' ')).toBe(spaces)
  expect(localizedWithArgs('host_calendar.text.booking_from', 'Ana')).toBe(booking)
})

// Only the first underscore is replaced, so "zh_Hans_CN" becomes "zh-Hans_CN", which is not
// supported and ends as "en-US".
test.each([
  ['en-US', '', 'en', 'en-US'],
  ['en-CA', 'ca/', 'en', 'en-CA'],
  ['en-GB', 'uk/', 'en', 'en-GB'],
  ['es-ES', 'es/', 'es', 'es-ES'],
  ['US', '', 'en', 'US'],
  ['zh_Hans_CN', '', 'en', 'en-US'],
  [undefined, '', 'en', 'en-US'],
])('knows the web pages, the language and the locale of %s', (code, prefix, language, locale) => {
  expect(getCountryFromLocale(code)).toBe(prefix)
  expect(convertLocaleCodeToShort(code)).toBe(language)
  expect(normalizeLocale(code)).toBe(locale)
})

// French keeps the singular below 2, as in "1,5 heure"; English uses it for exactly 1, so 0.5 is
// plural.
test.each([
  ['en-US', '0.5 hours, 1 hour, 1.5 hours, 2 hours'],
  ['fr-FR', '0,5 heure, 1 heure, 1,5 heure, 2 heures'],
])('chooses singular or plural for hours in %s', (locale, hours) => {
  saveAppLocale(locale)
  expect([0.5, 1, 1.5, 2].map(formatHours).join(', ')).toBe(hours)
})
