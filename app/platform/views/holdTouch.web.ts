import type { PointerEvent } from 'react-native'

/** A finger that moves less than this taps. */
const TAP_SLOP = 16

/**
 * An `onPointerDown`, for a view that is dragged by its children: it captures the touch as soon as that is a drag.
 * Otherwise a browser would end the drag if the child on which it began is removed. A tap isn't captured: its click
 * would go to the view instead of the child.
 */
export function holdTouch({ currentTarget, nativeEvent }: PointerEvent) {
  const { pointerId, pointerType, clientX, clientY } = nativeEvent
  if (pointerType !== 'touch') return
  const view = currentTarget as unknown as HTMLElement
  const end = new AbortController()
  const { signal } = end

  function captureDrag(event: globalThis.PointerEvent) {
    if (event.pointerId !== pointerId || view.hasPointerCapture(pointerId)) return
    const distance = Math.hypot(event.clientX - clientX, event.clientY - clientY)
    if (distance >= TAP_SLOP) view.setPointerCapture(pointerId)
  }
  // After the gestures' own listeners, which capture each move for the child.
  document.addEventListener('pointermove', captureDrag, { signal })
  view.addEventListener(
    'lostpointercapture',
    (event) => {
      // The child loses the touch to the view. The gestures above would take that for the end of the drag.
      if (event.target !== view && view.hasPointerCapture(event.pointerId)) event.stopPropagation()
    },
    { signal },
  )
  for (const type of ['pointerup', 'pointercancel'] as const) {
    document.addEventListener(
      type,
      (event) => {
        if (event.pointerId === pointerId) end.abort()
      },
      { signal, capture: true },
    )
  }
}
