import { windowWidth } from 'app/theme/window'

/** The space beside the sections that do not span the screen. */
export const LANDING_HORIZONTAL_PADDING = 16

export const LIST_PADDING = 16
export const LIST_GAP = 12

const SHOWN_CARDS = 1.3333333333333333

/** A card in a column, and one in a row, where the next one shows at the edge. */
export const FULL_CARD_WIDTH = windowWidth - 2 * LIST_PADDING
export const HORIZONTAL_CARD_WIDTH = (windowWidth - LIST_PADDING - LIST_GAP) / SHOWN_CARDS
