import { sortByText } from 'app/basics/sortByText'
import type { ShortLanguage } from 'app/i18n/locale'
import { getAddressLabels, type AddressLabels, type NamePosition } from './addressLabels'
import { countryNames, islandNames } from './countryNames'
import { countryZones } from './countryZones'

/** A state or province. */
type AddressZone = { code: string; name: string }

export type AddressCountry = {
  code: string
  name: string
  /** What the country calls the fields of an address. */
  labels?: AddressLabels
  zones?: AddressZone[]
}

/** Any other language falls back to the English names. */
const positions: Record<ShortLanguage, NamePosition> = { en: 0, fr: 1, de: 2, es: 3 }

const positionOf = (language: string) =>
  (positions as Record<string, NamePosition | undefined>)[language] ?? positions.en

/** Returns the code itself for a country without a name. */
export const getCountryName = (language: string, code: string) =>
  (countryNames[code] ?? islandNames[code])?.[positionOf(language)] ?? code

function createCountries(language: string): AddressCountry[] {
  const position = positionOf(language)
  const countries = Object.entries(countryNames).map(([code, names]) => ({
    code,
    name: names[position],
    labels: getAddressLabels(code, position),
    zones: countryZones[code]?.map((zone) => ({
      code: zone.code,
      name: (language === 'fr' && zone.french) || zone.name,
    })),
  }))
  return sortByText(countries, ({ name }) => name, language)
}

const lists = new Map<string, AddressCountry[]>()

/**
 * All countries, sorted by their names in a language such as "fr". Memoised: a country is the same object each time,
 * so that choosing it again changes nothing.
 */
export function getFormattedCountryList(language: string) {
  const list = lists.get(language) ?? createCountries(language)
  lists.set(language, list)
  return list
}

export const getFormattedCountry = (language: string, code: string) =>
  getFormattedCountryList(language).find((country) => country.code === code)
