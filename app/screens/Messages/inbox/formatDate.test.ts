/*
 * Checks the wording of a message's age at the edges between time, yesterday, weekday and date, in
 * American, German and British form. Each case counts back from one fixed moment.
 */
import { saveAppLocale } from 'app/i18n/saveAppLocale'
import { formatDate } from './formatDate'

const HOUR = 3600_000
/**
 * A Tuesday at 15:00 local time: 14 hours back is still the same day, 16 hours back is Monday at
 * 23:00.
 */
const now = +new Date(2024, 2, 12, 15, 0)

afterEach(() => {
  jest.restoreAllMocks()
  saveAppLocale('en-US')
})

// Calendar days decide, not spans of 24 hours: 38 hours back is Monday at 01:00, hence
// "Yesterday", and 167 hours back is already seven dates away.
test.each([
  [14 * HOUR, 'en-US', '1:00 am'],
  [14 * HOUR, 'de-DE', '01:00'],
  [16 * HOUR, 'en-US', 'Yesterday'],
  [38 * HOUR, 'en-US', 'Yesterday'],
  [40 * HOUR, 'en-US', 'Sunday'],
  [40 * HOUR, 'de-DE', 'Sonntag'],
  [6 * 24 * HOUR, 'en-US', 'Wednesday'],
  [7 * 24 * HOUR - HOUR, 'en-US', '3/5/2024'],
  [7 * 24 * HOUR, 'de-DE', '5.3.2024'],
])('a message %i ms old reads in %s as %s', (age, locale, text) => {
  saveAppLocale(locale)
  expect(formatDate({ timestamp: (now - age) / 1000 }, now)).toBe(text)
})

test('an older message on a British phone has a short date', () => {
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(['en-GB'])
  expect(formatDate({ timestamp: (now - 7 * 24 * HOUR) / 1000 }, now)).toBe('5/3/24')
})

test('a booking without a message has no time', () => {
  expect(formatDate({ timestamp: 0 })).toBe('')
})
