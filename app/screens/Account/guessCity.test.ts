/*
 * Checks each fallback of the city guess in turn, and how a city is read from a time zone's name.
 */
import { extractCityFromTimezone, guessCityFromTimezone } from './guessCity'

const metro = (city: string, country: string) => ({ city, country })
const metros = [
  metro('Los Angeles', 'US'),
  metro('New York City', 'US'),
  metro('London', 'GB'),
  metro('Toronto', 'CA'),
  metro('Vancouver', 'CA'),
]
const withoutToronto = metros.filter(({ city }) => city !== 'Toronto')

// For Detroit no metro has a similar name. Los Angeles comes first in the list but its offset
// differs, so New York City, whose clock agrees with Detroit's, is found. "UTC" names no city and
// matches no Canadian offset, which leaves the default city of the locale.
test.each([
  ['by the name of the zone', 'Europe/London', 'fr-FR', metros, 'London'],
  ['by a part of the name', 'America/New_York', 'en-US', metros, 'New York City'],
  ['by the clock of the country', 'America/Detroit', 'en-US', metros, 'New York City'],
  ['by the language', 'UTC', 'en-CA', metros, 'Toronto'],
  ['none without the default city', 'America/Toronto', 'en-CA', withoutToronto, undefined],
  ['Los Angeles for other languages', 'UTC', 'pt-PT', metros, 'Los Angeles'],
  ['none without metros', 'Europe/London', 'en-GB', [], undefined],
])('the guessed city: %s', (_name, zone, locale, list, city) => {
  expect(guessCityFromTimezone(zone, locale, list)?.city).toBe(city)
})

test('a zone is named after a city', () => {
  expect(extractCityFromTimezone('America/Argentina/Buenos_Aires')).toBe('Buenos Aires')
  expect(extractCityFromTimezone('UTC')).toBe('')
})
