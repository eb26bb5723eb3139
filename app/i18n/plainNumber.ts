import { getDecimalSign } from './localized'

/**
 * A typed number as code reads it: "1500" of the German "1.500", "12.5" of "12,5". A keyboard may only
 * have the other language's decimal sign, which counts unless thousands follow it.
 */
export function toPlainNumber(typed: string) {
  const text = typed.replace(/\s/g, '')
  const group = getDecimalSign() === ',' ? '.' : ','
  const isGrouped = new RegExp(`^[1-9]\\d{0,2}([${group}]\\d{3})+(?![\\d${group}])`).test(text)
  return (isGrouped ? text.replaceAll(group, '') : text).replace(',', '.')
}

/**
 * A typed count: what follows a decimal sign is left out. There are no thousandths of a chair, so
 * three digits after it are thousands in every language.
 */
export const parseCount = (typed: string) =>
  Math.trunc(parseFloat(toPlainNumber(typed.replace(/[.,](?=\d{3}(?!\d))/g, '')))) || 0

/**
 * The number that a text stands for; 0 of an empty one. Three decimals are refused: whoever types
 * "1.500" as an hourly price means thousands, in whatever language the app speaks.
 */
export function parseNumber(typed: string) {
  const plain = toPlainNumber(typed)
  // Code would read some words as numbers, too.
  return /^[+-]?\d*(\.\d{0,2})?$/.test(plain) ? Number(plain) : NaN
}
