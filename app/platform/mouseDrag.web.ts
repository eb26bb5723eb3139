import type { ScrollView } from 'react-native'

/** A shorter way is a click that slipped. */
const SLIP = 6
const SETTLING_MS = 500

const stop = (event: Event) => {
  event.preventDefault()
  event.stopPropagation()
}

/** Lets a mouse pull a strip of pages as a finger does. Call the result to end it. */
export function letMouseDrag(strip: ScrollView | null): (() => void) | undefined {
  const node: HTMLElement | undefined = strip?.getScrollableNode()
  if (!node) return undefined
  let press: { x: number; left: number } | undefined
  let isDrag = false
  let settling: ReturnType<typeof setTimeout>

  const start = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button !== 0) return
    clearTimeout(settling)
    press = { x: event.clientX, left: node.scrollLeft }
    isDrag = false
  }

  const move = (event: PointerEvent) => {
    if (!press) return
    const way = press.x - event.clientX
    isDrag ||= Math.abs(way) > SLIP
    if (!isDrag) return
    // Snapping would hold the page in its place.
    node.style.scrollSnapType = 'none'
    node.scrollLeft = press.left + way
  }

  const end = () => {
    if (press && isDrag) {
      const page = node.scrollLeft / node.clientWidth
      const target = node.scrollLeft > press.left ? Math.ceil(page) : Math.floor(page)
      node.scroll({ left: target * node.clientWidth, behavior: 'smooth' })
      settling = setTimeout(() => (node.style.scrollSnapType = ''), SETTLING_MS)
      // The browser ends the drag with a click, which would open the listing.
      window.addEventListener('click', stop, true)
      setTimeout(() => window.removeEventListener('click', stop, true))
    }
    press = undefined
  }

  const listeners = new AbortController()
  const { signal } = listeners
  node.style.userSelect = 'none'
  node.addEventListener('pointerdown', start, { signal })
  window.addEventListener('pointermove', move, { signal })
  window.addEventListener('pointerup', end, { signal })
  window.addEventListener('pointercancel', end, { signal })
  return () => {
    clearTimeout(settling)
    listeners.abort()
  }
}
