import { getCountry } from 'countries-and-timezones'
import { FALLBACK_LOCATION } from 'app/basics/constants'
import { getZoneOffset } from 'app/i18n/dates'
import { byLocale, localeFacts } from 'app/i18n/locale'
import type { Metro } from 'app/session/envConfig'

const defaultCityByLocale: Record<string, string | undefined> = byLocale(
  (code) => localeFacts[code].city,
)

/** From this similarity on, two names mean the same city. */
const SAME_CITY = 0.7

const normalizeCity = (city: string) => city.toLowerCase().replace(/\s/g, '')

/** 1 for the same name, 0.9 when one contains the other, else 0. */
function calculateStringSimilarity(a: string, b: string) {
  const [shorter, longer] = [normalizeCity(a), normalizeCity(b)].sort(
    (one, other) => one.length - other.length,
  )
  if (shorter === longer) return 1
  return shorter && longer.includes(shorter) ? 0.9 : 0
}

/** "America/Los_Angeles" is named after Los Angeles. @internal */
export function extractCityFromTimezone(timeZone: string) {
  const parts = timeZone.split('/')
  if (parts.length < 2) return ''
  return parts[parts.length - 1]
    .replaceAll('_', ' ')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .split(' ')
    .filter(Boolean)
    .map((word) => word[0].toUpperCase() + word.slice(1).toLowerCase())
    .join(' ')
}

const getTimezoneOffsetInMinutes = (timeZone: string) => getZoneOffset(timeZone, new Date())

/** The country's time zones by the cities they are named after. */
const getAllTimezonesForCountry = (country: string) =>
  new Map(
    (getCountry(country.toUpperCase())?.timezones ?? [])
      .map((zone): [string, string] => [normalizeCity(extractCityFromTimezone(zone)), zone])
      .filter(([city]) => city),
  )

/** The first of the most similar items; undefined if none reaches `SAME_CITY`. */
function findMostSimilar<T>(items: T[], similarity: (item: T) => number) {
  let found: T | undefined
  let highest = SAME_CITY
  for (const item of items) {
    const value = similarity(item)
    if (value >= SAME_CITY && (found === undefined || value > highest)) {
      found = item
      highest = value
    }
  }
  return found
}

/** The first metro of the locale's country whose own time zone has the same UTC offset as `timeZone`. */
function findMetroByOffset(timeZone: string, locale: string, metros: Metro[]) {
  const country = locale.split('-')[1]?.toLowerCase() ?? ''
  const here = metros.filter((metro) => metro.country?.toLowerCase() === country)
  if (!here.length) return undefined
  const offset = getTimezoneOffsetInMinutes(timeZone)
  const zones = getAllTimezonesForCountry(country)
  return here.find(({ city = '' }) => {
    const named = findMostSimilar([...zones.keys()], (key) => calculateStringSimilarity(key, city))
    return named !== undefined && getTimezoneOffsetInMinutes(zones.get(named) ?? '') === offset
  })
}

/** Guesses the user's city from the device's time zone and language, for when the position is unknown. */
export function guessCityFromTimezone(
  timeZone: string,
  locale: string,
  metros: Metro[] = [],
): Metro | null {
  const similarityTo = (name: string) => (metro: Metro) =>
    calculateStringSimilarity(metro.city ?? '', name)
  const city = extractCityFromTimezone(timeZone)
  const defaultCity = defaultCityByLocale[locale] ?? FALLBACK_LOCATION
  return (
    (city && findMostSimilar(metros, similarityTo(city))) ||
    findMetroByOffset(timeZone, locale, metros) ||
    metros.find((metro) => similarityTo(defaultCity)(metro) === 1) ||
    null
  )
}
