import type { View } from 'react-native'

function preventClick(event: TouchEvent) {
  // It isn't cancelable after scrolling, which makes no click.
  if (event.cancelable) event.preventDefault()
}

/**
 * A `ref`, for a view that may be removed while it is touched: a browser would click what is in that place when the
 * finger lifts. The removed view still gets the end of the touch, but React doesn't.
 */
export function preventClicks(view: View | null) {
  const node = view as unknown as HTMLElement | null
  node?.addEventListener('touchend', preventClick)
}
