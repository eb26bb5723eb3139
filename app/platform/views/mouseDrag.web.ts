export type Strip = { getScrollableNode: () => unknown } | null

/** A shorter way is a click that slipped. */
const SLIP = 6
const SETTLING_MS = 500

const stop = (event: Event) => {
  event.preventDefault()
  event.stopPropagation()
}

const pagesOf = ({ clientWidth, scrollWidth }: HTMLElement) =>
  Array.from({ length: Math.ceil(scrollWidth / clientWidth) }, (_, page) => page * clientWidth)

/**
 * Lets a mouse pull a strip as a finger does. It then comes to rest at the next of its stops, which
 * are pages of its own width when none are given. Call the result to end it.
 */
export function enableMouseDrag(strip: Strip, stops?: number[]): (() => void) | undefined {
  const node = strip?.getScrollableNode() as HTMLElement | undefined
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
      const { scrollLeft } = node
      const rests = stops ?? pagesOf(node)
      const rest =
        scrollLeft > left
          ? rests.find((offset) => offset >= scrollLeft)
          : rests.findLast((offset) => offset <= scrollLeft)
      if (rest !== undefined) node.scroll({ left: rest, behavior: 'smooth' })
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
