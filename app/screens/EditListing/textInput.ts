import { parseNumber } from 'app/i18n/plainNumber'

export const isFilled = (text?: string | null) => Boolean(text?.trim())

/** A size or a price: not negative. */
export const isAmount = (text: string) => isFilled(text) && parseNumber(text) >= 0

/** An empty text is incomplete, not invalid. */
export const isInvalidAmount = (text: string) => isFilled(text) && !isAmount(text)

/** A whole number, such as that of guests. */
export const isCount = (text: string, min: number) =>
  Number.isInteger(parseNumber(text)) && parseNumber(text) >= min
