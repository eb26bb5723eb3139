export type HorizontalList = { getScrollableNode: () => unknown } | null

/** In pixels: a shorter drag counts as a click. */
const CLICK_TOLERANCE = 6
const SETTLING_MS = 500

const cancelEvent = (event: Event) => {
  event.preventDefault()
  event.stopPropagation()
}

const pagesOf = ({ clientWidth, scrollWidth }: HTMLElement) =>
  Array.from({ length: Math.ceil(scrollWidth / clientWidth) }, (_, page) => page * clientWidth)

/**
 * Drag to scroll: a mouse moves a horizontal list as a touch does. The list then snaps to the next of
 * `snapOffsets`, by default pages of its own width. Returns the cleanup function.
 */
export function enableMouseDrag(
  list: HorizontalList,
  snapOffsets?: number[],
): (() => void) | undefined {
  const node = list?.getScrollableNode() as HTMLElement | undefined
  if (!node) return undefined
  let settling: ReturnType<typeof setTimeout> | undefined

  const start = (press: PointerEvent) => {
    if (press.pointerType !== 'mouse' || press.button !== 0) return
    clearTimeout(settling)
    const left = node.scrollLeft
    let isDrag = false

    const move = ({ clientX }: PointerEvent) => {
      const distance = press.clientX - clientX
      isDrag ||= Math.abs(distance) > CLICK_TOLERANCE
      if (!isDrag) return
      // CSS scroll snap would hold the list in its place.
      node.style.scrollSnapType = 'none'
      node.scrollLeft = left + distance
    }

    const end = () => {
      window.removeEventListener('pointermove', move)
      window.removeEventListener('pointerup', end)
      window.removeEventListener('pointercancel', end)
      if (!isDrag) return
      const { scrollLeft } = node
      const offsets = snapOffsets ?? pagesOf(node)
      const target =
        scrollLeft > left
          ? offsets.find((offset) => offset >= scrollLeft)
          : offsets.findLast((offset) => offset <= scrollLeft)
      if (target !== undefined) node.scroll({ left: target, behavior: 'smooth' })
      settling = setTimeout(() => (node.style.scrollSnapType = ''), SETTLING_MS)
      // The browser ends the drag with a click, which would open the listing.
      window.addEventListener('click', cancelEvent, true)
      setTimeout(() => window.removeEventListener('click', cancelEvent, true))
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
