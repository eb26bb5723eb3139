import {
  AsYouType,
  isValidPhoneNumber,
  parseIncompletePhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { callingCodeOf, isCountryCode } from './countries'

const digitsOf = (text: string) => text.replace(/\D/g, '')

const countryOf = (code: string) => (isCountryCode(code) ? code : undefined)

function formatIncomplete(number: string, country: string) {
  try {
    return new AsYouType(countryOf(country)).input(number)
  } catch {
    // In Samoa and Cape Verde, "0" is dialled before a calling code. The package throws for one that isn't whole.
    return number
  }
}

/** Formats a number, even an incomplete one, as it is written in its country. */
export function formatPhoneNumber(number: string, country: string) {
  const parsed = parsePhoneNumberFromString(number, countryOf(country))
  const national = parsed?.isValid() ? parsed.formatNational() : ''
  const digits = digitsOf(national)
  // The beginning of a number may be valid as a local one, which gains its area code: the user hasn't typed that. Only
  // a trunk digit may come or go, such as the "1" in front of a number in the US.
  const isSame =
    number.startsWith('+') ||
    digits === number ||
    digits === number.slice(1) ||
    (parsed?.nationalNumber === number && digits[0] !== number[0])
  return national && isSame ? national : formatIncomplete(number, country)
}

/** "+", calling code and number. */
export const toInternational = (number: string, country: string) =>
  number &&
  (parsePhoneNumberFromString(number, countryOf(country))?.number ??
    `+${callingCodeOf(country) ?? ''}${number}`)

/**
 * Parses the text after an edit of the formatted number. A whole number with its calling code also gives the country.
 * Until it is whole, the number keeps its "+".
 */
export function parsePhoneEdit(text: string, shown: string, country: string) {
  const number = parseIncompletePhoneNumber(text)
  // What people dial instead of "+". In North America that is "011".
  const dialledPrefix = callingCodeOf(country) === '1' ? /^(00|011)/ : /^00/
  const dialled = number.replace(dialledPrefix, '+')
  const international = dialled.startsWith('+') ? parsePhoneNumberFromString(dialled) : undefined
  if (international?.country && international.isValid()) {
    return { number: digitsOf(international.formatNational()), country: international.country }
  }
  // Deleting the bracket at the end deletes the digit before it. Otherwise the format would restore it at once.
  // Anywhere else, the same number may have been filled in again, as "415-555-0123".
  const isSeparatorDeleted =
    text === shown.slice(0, -1) && number === parseIncompletePhoneNumber(shown)
  return { number: isSeparatorDeleted ? number.slice(0, -1) : number }
}

/** Hides all but the last digits of a formatted number. */
export const hidePhoneNumber = (text?: string | null) =>
  (text ?? '').replace(/\d(?=.*\d{4})/g, SpecialCharacters.Circle)

/** Takes the international form: "+", calling code and number. */
export const isPhoneNumber = (text: string) => isValidPhoneNumber(text)

/** The calling code and the country of a number in the international form, such as "1" and "US". */
export function parsePhoneNumber(text: string) {
  const { countryCallingCode = '', country = '' } = parsePhoneNumberFromString(text) ?? {}
  return { isValid: isPhoneNumber(text), callingCode: countryCallingCode as string, country }
}
