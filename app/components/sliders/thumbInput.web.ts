import type { KeyboardEvent } from 'react'
import type { ViewProps } from 'react-native'

const notches: Record<string, number | undefined> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -10,
  PageUp: 10,
}

/** Moves a thumb by other means than a drag: the keyboard. */
export function thumbInput(move: (notches: number) => void): ViewProps {
  const handlers = {
    onKeyDown(event: KeyboardEvent) {
      const by = notches[event.key]
      if (!by) return
      event.preventDefault()
      move(by)
    },
  }
  return { role: 'slider', tabIndex: 0, ...handlers }
}
