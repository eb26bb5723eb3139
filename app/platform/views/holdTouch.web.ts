import type { PointerEvent } from 'react-native'

/**
 * An `onPointerDown`, for a view that is dragged by its children: it captures the touch. Otherwise a browser would end
 * the drag if the child on which it began is removed.
 */
export function holdTouch({ currentTarget, nativeEvent }: PointerEvent) {
  if (nativeEvent.pointerType !== 'touch') return
  const view = currentTarget as unknown as HTMLElement
  view.setPointerCapture(nativeEvent.pointerId)
}
