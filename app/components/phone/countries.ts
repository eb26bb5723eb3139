import { getCountry } from 'countries-and-timezones'
import { getCountries, getCountryCallingCode, type CountryCode } from 'libphonenumber-js'
import { getDeviceLocale } from 'app/i18n/localized'

export type PhoneCountry = {
  /** The two-letter code. */
  cca2: CountryCode
  /** Without "+". */
  callingCode: string[]
  name: string
}

export const isCountryCode = (code: string): code is CountryCode =>
  (getCountries() as string[]).includes(code)

/** Nothing for a country that has no numbers of its own. */
export const callingCodeOf = (country: string) =>
  isCountryCode(country) ? getCountryCallingCode(country) : undefined

// Phones lack the names of countries in the user's language.
function createNamer() {
  const names =
    typeof Intl.DisplayNames === 'function'
      ? new Intl.DisplayNames([getDeviceLocale()], { type: 'region' })
      : undefined
  return (code: string) => names?.of(code) ?? getCountry(code)?.name ?? code
}

/** Every country that has phone numbers, by name. */
export function listPhoneCountries(): PhoneCountry[] {
  const nameOf = createNamer()
  return getCountries()
    .map((cca2) => ({ cca2, callingCode: [getCountryCallingCode(cca2)], name: nameOf(cca2) }))
    .sort((a, b) => a.name.localeCompare(b.name))
}

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase()

/** Finds countries by a part of their name, or by how their numbers begin. */
export function filterCountries(countries: PhoneCountry[], typed: string) {
  const wanted = plain(typed.trim())
  const digits = wanted.replace(/^\+/, '')
  return countries.filter(
    ({ name, callingCode }) =>
      plain(name).includes(wanted) || (/^\d+$/.test(digits) && callingCode[0].startsWith(digits)),
  )
}
