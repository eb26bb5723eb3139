import { toPlainNumber } from 'app/i18n/plainNumber'

/** What of a typed or pasted text can belong to a number. A minus before it stays, and is refused. */
export const stripNonNumeric = (text: string) => text.replace(/[^\d.,−–-]|[−–-](?!\s*[\d.,])/g, '')

/** The number that a field's text stands for, 0 for an empty one; undefined when it is no number. */
export function parseNumberInput(text: string, decimals = 2) {
  const plain = toPlainNumber(stripNonNumeric(text))
  return new RegExp(`^\\d*\\.?\\d{0,${decimals}}$`).test(plain) ? Number(`0${plain}`) : undefined
}
