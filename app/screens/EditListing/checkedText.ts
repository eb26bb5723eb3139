import { readNumber } from 'app/i18n/plainNumber'

/** What a host typed, kept untrimmed, and whether it may be saved. */
export type CheckedText = { value: string; isValid: boolean }

export const emptyText: CheckedText = { value: '', isValid: false }

export const isFilled = (text?: string | null) => Boolean(text?.trim())

export const filledText = (value: string): CheckedText => ({ value, isValid: isFilled(value) })

export const filledNumber = (value: string): CheckedText => ({
  value,
  isValid: isFilled(value) && Number.isFinite(readNumber(value)),
})
