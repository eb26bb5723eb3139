/*
 * Tells whether a typed text is filled, and whether it reads as a finite number.
 */
import { readNumber } from 'app/i18n/plainNumber'

export const isFilled = (text?: string | null) => Boolean(text?.trim())

export const isNumber = (text: string) => isFilled(text) && Number.isFinite(readNumber(text))
