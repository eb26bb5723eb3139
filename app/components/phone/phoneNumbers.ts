import { AsYouType, isValidPhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { callingCodeOf, isCountryCode } from './countries'

const digitsOf = (text: string) => text.replace(/\D/g, '')

const countryOf = (code: string) => (isCountryCode(code) ? code : undefined)

/** The number as it is written in its country, as far as it has been typed. */
export function formatPhoneNumber(number: string, country: string) {
  const parsed = parsePhoneNumberFromString(number, countryOf(country))
  return parsed?.isValid()
    ? parsed.formatNational()
    : new AsYouType(countryOf(country)).input(number)
}

/** "+", calling code and number. */
export const toInternational = (number: string, country: string) =>
  number &&
  (parsePhoneNumberFromString(number, countryOf(country))?.number ??
    `+${callingCodeOf(country) ?? ''}${number}`)

/**
 * What an edit of the shown number makes of it. A number that comes with its calling code, as phones
 * fill it in, also names its country.
 */
export function readPhoneEdit(text: string, shown: string) {
  const international = text.startsWith('+') ? parsePhoneNumberFromString(text) : undefined
  if (international?.isValid()) {
    return { number: digitsOf(international.formatNational()), country: international.country }
  }
  const number = digitsOf(text)
  // Whoever deletes a bracket or a blank means the digit before it, or it would come back at once.
  const isSignDeleted = text.length < shown.length && number === digitsOf(shown)
  return { number: isSignDeleted ? number.slice(0, -1) : number }
}

/** Hides all but the last digits of a formatted number. */
export const hidePhoneNumber = (text?: string | null) =>
  (text ?? '').replace(/\d(?=.*\d{4})/g, SpecialCharacters.Circle)

/** Takes the international form: "+", calling code and number. */
export const isPhoneNumber = (text: string) => isValidPhoneNumber(text)

/** What a number in the international form says: as in "1", and in "US". */
export function readPhoneNumber(text: string) {
  const { countryCallingCode = '', country = '' } = parsePhoneNumberFromString(text) ?? {}
  return { isValid: isPhoneNumber(text), callingCode: countryCallingCode as string, country }
}
