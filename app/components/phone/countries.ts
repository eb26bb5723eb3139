import { getCountries, getCountryCallingCode, type CountryCode } from 'libphonenumber-js'
import { comparable } from 'app/basics/findByName'
import { sortByText } from 'app/basics/sortByText'
import { convertLocaleCodeToShort } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'
import { getCountryName } from 'app/services/addresses/countries'
import { countryNames } from 'app/services/addresses/countryNames'

export type PhoneCountry = {
  /** The two-letter code. */
  cca2: CountryCode
  /** Without "+". */
  callingCode: string[]
  name: string
}

export const isCountryCode = (code: string): code is CountryCode =>
  (getCountries() as string[]).includes(code)

/** Undefined for a country without phone numbers of its own. */
export const callingCodeOf = (country: string) =>
  isCountryCode(country) ? getCountryCallingCode(country) : undefined

/** All countries that have phone numbers, sorted by name. */
export function listPhoneCountries(): PhoneCountry[] {
  const language = convertLocaleCodeToShort(getDeviceLocale())
  const countries = getCountries().map((cca2) => ({
    cca2,
    callingCode: [getCountryCallingCode(cca2)],
    name: getCountryName(language, cca2),
  }))
  return sortByText(countries, ({ name }) => name, language)
}

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()

/** What people also call some countries. */
const everydayNames: Partial<Record<CountryCode, string[]>> = {
  AE: ['UAE', 'VAE'],
  GB: [
    'UK',
    'England',
    'Angleterre',
    'Inglaterra',
    'Great Britain',
    'Großbritannien',
    'Grande-Bretagne',
    'Gran Bretaña',
  ],
  NL: ['Holland', 'Hollande', 'Holanda'],
  TR: ['Turkey'],
  US: ['USA', 'EEUU', 'America', 'Amerika', 'Amérique'],
}

/**
 * Finds countries by a part of their name, or by the start of their calling code. Then come those that contain the text
 * only without blanks, as "South Africa" contains "tha", and those with another name that begins so, such as the one in
 * another language.
 */
export function filterCountries(countries: PhoneCountry[], typed: string) {
  const wanted = plain(typed.trim())
  const digits = wanted.replace(/^\+/, '')
  const found = countries.filter(
    ({ name, callingCode }) =>
      plain(name).includes(wanted) || (/^\d+$/.test(digits) && callingCode[0].startsWith(digits)),
  )
  const text = comparable(typed)
  const isCalledSo = ({ cca2, name }: PhoneCountry) =>
    comparable(name).includes(text) ||
    [...(countryNames[cca2] ?? []), ...(everydayNames[cca2] ?? [])].some((other) =>
      comparable(other).startsWith(text),
    )
  return [...found, ...countries.filter((one) => !found.includes(one) && isCalledSo(one))]
}
