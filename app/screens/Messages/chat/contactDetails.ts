import { findPhoneNumbersInText, isSupportedCountry, type CountryCode } from 'libphonenumber-js'
import { reportFailure } from 'app/analytics/reportFailure'
import { CountriesCode } from 'app/i18n/locale'

const EMAIL = /\b[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Z|a-z]{2,}\b/

function emailPattern(pattern: string) {
  if (!pattern) return EMAIL
  try {
    return new RegExp(pattern)
  } catch {
    reportFailure('doesContainEmail', new Error(`Invalid Regex: ${pattern}`))
    return EMAIL
  }
}

/** A valid, non-empty pattern replaces the app's own. */
export const doesContainEmail = (text: string, pattern = '') => emailPattern(pattern).test(text)

const countries = Object.values(CountriesCode)
  .map((code) => (code === 'uk' ? 'GB' : code.toUpperCase()))
  .filter((code): code is CountryCode => isSupportedCountry(code))

/** Finds phone numbers, also in the national format of any country of the marketplace. */
export const doesContainPhoneNumber = (text: string) =>
  countries.some((defaultCountry) => findPhoneNumbersInText(text, { defaultCountry }).length > 0)
