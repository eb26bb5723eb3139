import { toPlainNumber } from 'app/i18n/plainNumber'

/** Removes characters that can't belong to a number. Keeps the minus of a negative one, so that parsing fails. */
export const stripNonNumeric = (text: string) => text.replace(/[^\d.,−–-]|[−–-](?!\s*[\d.,])/g, '')

/** Parses a field's text: 0 if it is empty, undefined if it isn't a valid number. */
export function parseNumberInput(text: string, decimals = 2) {
  const typed = stripNonNumeric(text)
  // Three decimals are those of a rate, which has no thousands: "8.875" is less than nine percent in every language.
  const plain = decimals > 2 ? typed.replace(',', '.') : toPlainNumber(typed)
  return new RegExp(`^\\d*\\.?\\d{0,${decimals}}$`).test(plain) ? Number(`0${plain}`) : undefined
}
