import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { windowWidth } from 'app/theme/window'

export const CAROUSEL_GAP = 16
export const CARD_WIDTH = ((windowWidth - 2 * LANDING_HORIZONTAL_PADDING) * 3) / 4
export const CARD_HEIGHT = (CARD_WIDTH * 5) / 4

/** The scroll offset at which the second card is centred. */
const SECOND = (CARD_WIDTH * 5) / 6 + CAROUSEL_GAP

/** The snap offset of each card: the first one is aligned left, the last one right, and the others are centred. */
export const calculateOffsets = (count: number) =>
  Array.from({ length: count }, (_, card) => {
    if (card === 0) return 0
    // Beyond the end of the list, where scrolling stops.
    if (card === count - 1) return ((CARD_WIDTH * 4) / 3 + CAROUSEL_GAP) * count
    return SECOND + (CARD_WIDTH + CAROUSEL_GAP) * (card - 1)
  })
