const MAX_DOTS = 5

/**
 * The pagination dots of a carousel. With more than five pages they show a window around the active one, in which a
 * small dot at an end means that there are more pages.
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
