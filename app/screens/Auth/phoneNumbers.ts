import { parsePhoneNumberFromString } from 'libphonenumber-js'

/** The calling code of a number in the international form, as in "1". */
export const getCallingCode = (number: string) =>
  parsePhoneNumberFromString(number)?.countryCallingCode ?? ''

/** The two-letter country of a number in the international form, as in "US". */
export const getPhoneCountry = (number: string) => parsePhoneNumberFromString(number)?.country ?? ''
