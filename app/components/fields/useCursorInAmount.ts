import { useEffectEvent, useLayoutEffect, useState, type RefObject } from 'react'
import type { TextInput, TextInputChangeEvent } from 'react-native'
import { placeCursor, readCursor } from 'app/platform/views/fieldCursor'

const findDigits = (text: string) => [...text.matchAll(/\d/g)].map(({ index }) => index)

/** The place that leaves so many digits behind it, next to the digit before. */
function findPlace(text: string, digitsBehind: number) {
  const digits = findDigits(text)
  const before = digits.length - digitsBehind
  return before > 0 ? digits[before - 1] + 1 : 0
}

/**
 * Keeps the cursor at its digit when the owner of the field writes the typed amount in other
 * groups. Platforms would put it at the end, or between other digits.
 */
export function useCursorInAmount(field: RefObject<TextInput | null>, value = '') {
  const [typed, setTyped] = useState<{ text: string; cursor: number }>()

  const restore = useEffectEvent(() => {
    if (!field.current || !typed || typed.text === value) return
    const behind = typed.text.slice(typed.cursor)
    const place = behind ? findPlace(value, findDigits(behind).length) : value.length
    placeCursor(field.current, place)
  })
  // Also after a change that the owner has refused.
  useLayoutEffect(() => restore(), [typed])

  return (event: TextInputChangeEvent) => {
    setTyped({ text: event.nativeEvent.text, cursor: readCursor(event) })
  }
}
