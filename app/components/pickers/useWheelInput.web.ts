import { useRef, type KeyboardEvent, type WheelEvent } from 'react'
import type { ViewProps } from 'react-native'
import { WHEEL_ROW } from './wheelGeometry'
import type { WheelInput } from './wheelInput'

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowUp: -1 }

/** How a wheel is turned without a finger on it: by the mouse's wheel and the arrow keys. */
export function useWheelInput({ step, optionID }: WheelInput): ViewProps {
  const scrolled = useRef(0)
  const handlers = {
    onWheel({ deltaY }: WheelEvent) {
      scrolled.current += deltaY
      const by = Math.trunc(scrolled.current / WHEEL_ROW)
      if (by === 0) return
      scrolled.current -= by * WHEEL_ROW
      step(by)
    },
    onKeyDown(event: KeyboardEvent) {
      const by = steps[event.key]
      if (!by) return
      event.preventDefault()
      step(by)
    },
  }
  const role = { role: 'listbox' as ViewProps['role'], 'aria-activedescendant': optionID }
  return { ...role, tabIndex: 0, ...handlers }
}
