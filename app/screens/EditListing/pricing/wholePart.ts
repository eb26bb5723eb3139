import { toPlainNumber } from 'app/i18n/plainNumber'

/** The integer part of an entered number: 45 for "45.9", 0 for ".5", undefined for "about 45". */
export function wholePart(text: string | number) {
  const value = Math.trunc(parseFloat(toPlainNumber(String(text))))
  return Number.isFinite(value) ? value : undefined
}
