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

const prefixOf = (country: string) => `+${callingCodeOf(country) ?? ''}`

/** Some people type the calling code without "+". */
function addPlus(number: string, country: string) {
  const international = `+${number}`
  // A German mobile number with its code, 49, looks like one in Leer, whose area code is 491. Those are shorter.
  const hasCode =
    number.length > 11 &&
    international.startsWith(prefixOf(country)) &&
    isValidPhoneNumber(international)
  return hasCode ? international : number
}

const parseInCountry = (number: string, country: string) =>
  parsePhoneNumberFromString(addPlus(number, country), countryOf(country))

/** Formats a number, even an incomplete one, as it is written in its country. */
export function formatPhoneNumber(number: string, country: string) {
  const parsed = parseInCountry(number, country)
  const national = parsed?.isValid() ? parsed.formatNational() : ''
  const digits = digitsOf(national)
  // The beginning of a number may be valid as a local one, which gains its area code: the user hasn't typed that. Only
  // a trunk digit may come or go, such as the "1" in front of a number in the US.
  const isSame =
    number.startsWith('+') ||
    digits === number ||
    digits === number.slice(1) ||
    (parsed?.nationalNumber === number && digits[0] !== number[0])
  if (national && isSame) return national
  const dialled = addPlus(number, country)
  // Without the "+" that the user hasn't typed.
  return formatIncomplete(dialled, country).slice(dialled.length - number.length)
}

/** "+", calling code and number. */
export const toInternational = (number: string, country: string) =>
  number && (parseInCountry(number, country)?.number ?? prefixOf(country) + number)

/**
 * The number to send beside the calling code: as it was typed, if it is written so in the country. Some people type the
 * calling code, too.
 */
export function toNational(number: string, country: string) {
  const parsed = parsePhoneNumberFromString(toInternational(number, country))
  const isAsWritten = !parsed || digitsOf(parsed.formatNational()) === number
  return isAsWritten ? number : parsed.nationalNumber
}

/**
 * Parses the text after an edit of the formatted number. A whole number with its calling code also gives the country.
 * Until it is whole, the number keeps its "+".
 */
export function parsePhoneEdit(text: string, previous: string, country: string) {
  const shown = formatPhoneNumber(previous, country)
  const digits = digitsOf(shown)
  // The format may have put a trunk digit in front, such as "0". It would be wrong in a longer number or another country.
  const trunk = digits.slice(1) === previous ? digits.slice(0, 1) : ''
  let edited = text
  // What is typed behind the number is added to the digits that were typed before.
  if (text.startsWith(shown)) edited = previous + text.slice(shown.length)
  // A deletion at the end takes the last digit, also if a bracket follows it, which the format would restore at once.
  else if (text === shown.slice(0, -1)) edited = previous.slice(0, -1)
  else if (
    // The trunk digit was typed again: after a deletion, the format restores it at once.
    text === trunk + shown ||
    // Any other correction leaves it in front, unless the first digits were cut. A "0" alone, or "00", is a new number.
    (!shown.endsWith(text) && RegExp(`^${trunk}[1-9]`).test(parseIncompletePhoneNumber(text)))
  ) {
    edited = text.replace(trunk, '')
  }
  const number = parseIncompletePhoneNumber(edited)
  // What people dial instead of "+". In North America that is "011".
  const dialledPrefix = callingCodeOf(country) === '1' ? /^(00|011)/ : /^00/
  const dialled = number.replace(dialledPrefix, '+')
  const international = dialled.startsWith('+') ? parsePhoneNumberFromString(dialled) : undefined
  if (international?.country && international.isValid()) {
    return { number: digitsOf(international.formatNational()), country: international.country }
  }
  return { number }
}

/** Hides all but the last digits of a formatted number. */
export const hidePhoneNumber = (text?: string | null) =>
  (text ?? '').replace(/\d(?=.*\d{4})/g, SpecialCharacters.Circle)

/** False for a number with another calling code, such as a satellite phone's: it would be sent with the country's own. */
export function isPhoneNumber(number: string, country: string) {
  const international = toInternational(number, country)
  return international.startsWith(prefixOf(country)) && isValidPhoneNumber(international)
}

/** The calling code and the country of a number in the international form, such as "1" and "US". */
export function parsePhoneNumber(text: string) {
  const { countryCallingCode = '', country = '' } = parsePhoneNumberFromString(text) ?? {}
  return { isValid: isValidPhoneNumber(text), callingCode: countryCallingCode as string, country }
}
