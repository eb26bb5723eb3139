import { useEffect, type RefObject } from 'react'
import type { View } from 'react-native'

/**
 * For a view that can't be pressed, only dragged. Chromium gives a touch on it to the nearest element that can be
 * pressed, and the gesture handler there ignores it, because it is outside. So the view gets its `pointerdown` from here.
 * Taps still press what is beside the view.
 */
export function useTouchesOnView(view: RefObject<View | null>) {
  useEffect(() => {
    const node = view.current as unknown as HTMLElement
    const redirect = (event: PointerEvent) => {
      if (event.pointerType !== 'touch' || node.contains(event.target as Node)) return
      const touched = document.elementFromPoint(event.clientX, event.clientY)
      if (!touched || !node.contains(touched)) return
      event.stopPropagation()
      touched.dispatchEvent(new PointerEvent('pointerdown', event))
    }
    window.addEventListener('pointerdown', redirect, true)
    return () => window.removeEventListener('pointerdown', redirect, true)
  }, [view])
}
