import { parseNumber } from 'app/i18n/plainNumber'

export const isFilled = (text?: string | null) => Boolean(text?.trim())

/** Nothing has a size or a price below 0. */
export const isAmount = (text: string) => isFilled(text) && parseNumber(text) >= 0

/** Not even a beginning of one. */
export const isNoAmount = (text: string) => isFilled(text) && !isAmount(text)

/** There is no half guest. */
export const isCount = (text: string, least: number) =>
  Number.isInteger(parseNumber(text)) && parseNumber(text) >= least
