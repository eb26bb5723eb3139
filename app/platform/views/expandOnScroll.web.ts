const scrollKeys = ['Tab', 'ArrowDown', 'PageDown', 'End']
/** In milliseconds. A touchpad sends events until long after the fingers have left it. */
const SCROLL_GAP = 200

/**
 * Expands a sheet when the user scrolls down by a mouse wheel, a touchpad or a key, as a swipe does by itself. Until
 * then the end of its list is below the window. Returns the cleanup function.
 */
export function expandOnScroll(expand: () => void): (() => void) | undefined {
  let lastWheel = -SCROLL_GAP
  let hasExpanded = false

  const handleWheel = ({ deltaY, timeStamp }: WheelEvent) => {
    if (timeStamp - lastWheel > SCROLL_GAP) hasExpanded = false
    lastWheel = timeStamp
    // Once for each scroll: its last events must not expand a sheet that the user is closing.
    if (hasExpanded || deltaY <= 0) return
    hasExpanded = true
    expand()
  }
  const handleKey = ({ key }: KeyboardEvent) => {
    const focused = document.activeElement?.getBoundingClientRect()
    if (scrollKeys.includes(key) && focused && focused.bottom > window.innerHeight) expand()
  }
  window.addEventListener('wheel', handleWheel, { passive: true })
  window.addEventListener('keyup', handleKey)
  return () => {
    window.removeEventListener('wheel', handleWheel)
    window.removeEventListener('keyup', handleKey)
  }
}
