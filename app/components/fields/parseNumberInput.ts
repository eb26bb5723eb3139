import { toPlainNumber } from 'app/i18n/plainNumber'

/**
 * Removes characters that can't belong to a number. Keeps the minus of a negative one and the dash or slash between two
 * numbers, as in "$20 / $25", so that parsing fails.
 */
export const stripNonNumeric = (text: string) =>
  text.replace(/(\d)\D*[−–—/-]\D*(?=\d)/g, '$1-').replace(/[^\d.,−–-]|[−–-](?!\s*[\d.,])/g, '')

/** The dash of "20-" or "$20 - $". It must stay in the field: without it, the next digits would make it 2025. */
export const getRangeDash = (text: string) => text.match(/\d[.,]?(\s*[−–—/-]+)\D*$/)?.[1] ?? ''

/** Parses a field's text: 0 if it is empty, undefined if it isn't a valid number. */
export function parseNumberInput(text: string, decimals = 2) {
  const typed = stripNonNumeric(text)
  // Three decimals are those of a rate, which has no thousands: "8.875" is less than nine percent in every language.
  const plain = decimals > 2 ? typed.replace(',', '.') : toPlainNumber(typed)
  return new RegExp(`^\\d*\\.?\\d{0,${decimals}}$`).test(plain) ? Number(`0${plain}`) : undefined
}
