const MAX_DOTS = 5

/**
 * Which dots stand for the pages of a strip. Of more than five pages the dots show a window around
 * the active one, whose small ends tell that it goes on there.
 */
export function pageDots(numItems: number, activeIndex: number) {
  const count = Math.min(MAX_DOTS, numItems)
  const isNearEnd = activeIndex >= numItems - 2
  const current = isNearEnd ? count - (numItems - activeIndex) : Math.min(activeIndex, 2)
  return {
    count,
    current,
    isFirstSmall: activeIndex > 2 && numItems > count,
    isLastSmall: current <= 2 && numItems > count,
  }
}
