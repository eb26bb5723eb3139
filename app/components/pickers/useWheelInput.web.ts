import { useRef, type KeyboardEvent, type Ref, type WheelEvent } from 'react'
import type { View, ViewProps } from 'react-native'
import { WHEEL_ROW } from './wheelGeometry'
import type { WheelInput } from './wheelInput'

const steps: Record<string, number | undefined> = { ArrowDown: 1, ArrowUp: -1 }

const prevent = (event: Event) => event.preventDefault()

/** The sheet around a wheel would scroll along with it. React's own `onWheel` listeners can't prevent that. */
function preventSheetScroll(wheel: View | null) {
  const element = wheel as (View & HTMLElement) | null
  element?.addEventListener('wheel', prevent, { passive: false })
  return () => element?.removeEventListener('wheel', prevent)
}

/** Turns a wheel by other means than a drag: the mouse wheel and the arrow keys. */
export function useWheelInput({ step, optionID }: WheelInput): ViewProps & { ref: Ref<View> } {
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
  return { ...role, tabIndex: 0, ...handlers, ref: preventSheetScroll }
}
