import { useEffectEvent, useLayoutEffect, useState, type RefObject } from 'react'
import type { TextInput, TextInputChangeEvent } from 'react-native'
import { isForwardDeletion, placeCursor, readCursor } from 'app/platform/views/fieldCursor'

const findDigits = (text: string) => [...text.matchAll(/\d/g)].map(({ index }) => index)

/**
 * The cursor position with this many digits after it, directly behind the previous digit. After the Delete key it is
 * directly before the next one: otherwise a separator, which comes back at once, would stop that key.
 */
function findCursorIndex(text: string, digitsBehind: number, isForward: boolean) {
  const digits = findDigits(text)
  const before = digits.length - digitsBehind
  // The calling code of a phone number is typed behind the "+".
  const start = text.startsWith('+') ? 1 : 0
  const cursor = before > 0 ? digits[before - 1] + 1 : start
  return isForward ? (digits.find((index) => index >= cursor) ?? cursor) : cursor
}

/**
 * Keeps the cursor at its digit when the parent reformats the typed amount or phone number with other separators.
 * Platforms would put it at the end, or between other digits.
 */
export function useCursorInAmount(field: RefObject<TextInput | null>, value = '') {
  const [typed, setTyped] = useState<{ text: string; cursor: number; isForward: boolean }>()

  const restore = useEffectEvent(() => {
    if (!field.current || !typed || typed.text === value) return
    const behind = typed.text.slice(typed.cursor)
    const cursorIndex = behind
      ? findCursorIndex(value, findDigits(behind).length, typed.isForward)
      : value.length
    placeCursor(field.current, cursorIndex)
  })
  // Also after a change that the parent ignored.
  useLayoutEffect(() => restore(), [typed])

  return (event: TextInputChangeEvent) => {
    setTyped({
      text: event.nativeEvent.text,
      cursor: readCursor(event),
      isForward: isForwardDeletion(event),
    })
  }
}
