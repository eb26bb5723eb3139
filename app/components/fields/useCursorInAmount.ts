import { useEffectEvent, useLayoutEffect, useState, type RefObject } from 'react'
import type { TextInput, TextInputChangeEvent } from 'react-native'
import { placeCursor, readCursor } from 'app/platform/views/fieldCursor'

const findDigits = (text: string) => [...text.matchAll(/\d/g)].map(({ index }) => index)

/** The cursor position with this many digits after it, directly behind the previous digit. */
function findCursorIndex(text: string, digitsBehind: number) {
  const digits = findDigits(text)
  const before = digits.length - digitsBehind
  if (before > 0) return digits[before - 1] + 1
  // The calling code of a phone number is typed behind the "+".
  return text.startsWith('+') ? 1 : 0
}

/**
 * Keeps the cursor at its digit when the parent reformats the typed amount with other thousands separators.
 * Platforms would put it at the end, or between other digits.
 */
export function useCursorInAmount(field: RefObject<TextInput | null>, value = '') {
  const [typed, setTyped] = useState<{ text: string; cursor: number }>()

  const restore = useEffectEvent(() => {
    if (!field.current || !typed || typed.text === value) return
    const behind = typed.text.slice(typed.cursor)
    const cursorIndex = behind ? findCursorIndex(value, findDigits(behind).length) : value.length
    placeCursor(field.current, cursorIndex)
  })
  // Also after a change that the parent ignored.
  useLayoutEffect(() => restore(), [typed])

  return (event: TextInputChangeEvent) => {
    setTyped({ text: event.nativeEvent.text, cursor: readCursor(event) })
  }
}
