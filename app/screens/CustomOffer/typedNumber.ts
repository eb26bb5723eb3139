/** A typed amount with a point before its decimals, whatever the user's keyboard offers. */
export const toPoint = (text: string) => text.replace(/,(?=\d{3}(?:\D|$))/g, '').replace(',', '.')

/** The number that a field's text stands for, 0 for an empty one; undefined when it is no number. */
export function readTypedNumber(text: string) {
  const typed = toPoint(text).trim()
  if (typed === '') return 0
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(typed) ? Number(typed) : undefined
}
