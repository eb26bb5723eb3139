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
  let settling: ReturnType<typeof setTimeout> | undefined

  const start = (press: PointerEvent) => {
    if (press.pointerType !== 'mouse' || press.button !== 0) return
    clearTimeout(settling)
    const left = node.scrollLeft
    let isDrag = false

    const move = ({ clientX }: PointerEvent) => {
      const way = press.clientX - clientX
      isDrag ||= Math.abs(way) > SLIP
      if (!isDrag) return
      // Snapping would hold the page in its place.
      node.style.scrollSnapType = 'none'
      node.scrollLeft = left + way
    }

    const end = () => {
      window.removeEventListener('pointermove', move)
      window.removeEventListener('pointerup', end)
      window.removeEventListener('pointercancel', end)
      if (!isDrag) return
      const page = node.scrollLeft / node.clientWidth
      const target = node.scrollLeft > left ? Math.ceil(page) : Math.floor(page)
      node.scroll({ left: target * node.clientWidth, behavior: 'smooth' })
      settling = setTimeout(() => (node.style.scrollSnapType = ''), SETTLING_MS)
      // The browser ends the drag with a click, which would open the listing.
      window.addEventListener('click', stop, true)
      setTimeout(() => window.removeEventListener('click', stop, true))
    }

    window.addEventListener('pointermove', move)
    window.addEventListener('pointerup', end)
    window.addEventListener('pointercancel', end)
  }

  node.style.userSelect = 'none'
  node.addEventListener('pointerdown', start)
  return () => {
    clearTimeout(settling)
    node.removeEventListener('pointerdown', start)
  }
}
