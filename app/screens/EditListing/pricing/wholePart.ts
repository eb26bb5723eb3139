import { toPlainNumber } from 'app/i18n/plainNumber'

/** The whole number of a typed count: 45 of "45.9", 0 of ".5", nothing of "about 45". */
export function wholePart(text: string | number) {
  const value = Math.trunc(parseFloat(toPlainNumber(String(text))))
  return Number.isFinite(value) ? value : undefined
}
