import { getDecimalSeparator } from './localized'

/**
 * Converts a number from the notation of the app's language to that of JavaScript: in German, "1.500" becomes "1500",
 * and "12,5" becomes "12.5". Some keyboards only have the decimal separator of another language. It is accepted, too,
 * unless it separates thousands.
 */
export function toPlainNumber(input: string) {
  const text = input.replace(/\s/g, '')
  const groupSeparator = getDecimalSeparator() === ',' ? '.' : ','
  const isGrouped = new RegExp(
    `^[1-9]\\d{0,2}([${groupSeparator}]\\d{3})+(?![\\d${groupSeparator}])`,
  ).test(text)
  return (isGrouped ? text.replaceAll(groupSeparator, '') : text).replace(',', '.')
}

/**
 * Parses a count and drops its decimals. Three digits after a separator are thousands in every language, since
 * nobody counts thousandths of a chair.
 */
export const parseCount = (input: string) =>
  Math.trunc(parseFloat(toPlainNumber(input.replace(/[.,](?=\d{3}(?!\d))/g, '')))) || 0

/**
 * Parses a number; an empty string is 0. Returns NaN for three decimals: a user who enters "1.500" as an hourly price
 * means thousands, whatever the app's language.
 */
export function parseNumber(input: string) {
  const plain = toPlainNumber(input)
  // `Number` alone would accept words such as "Infinity", too.
  return /^[+-]?\d*(\.\d{0,2})?$/.test(plain) ? Number(plain) : NaN
}
