import type { ViewProps } from 'react-native'

export const MOVE_MS = 250
/** A toast that is swiped further than this is dismissed. */
export const SWIPE_DISTANCE = 80

export type ToastMovementProps = ViewProps & {
  /** How far below its place the toast starts and ends. */
  slide: number
  isLeaving: boolean
  onSwipedAway: () => void
}
