import type { ViewProps } from 'react-native'
import { adjustable } from 'app/platform/views/adjustable'

/** Moves a thumb by other means than a drag: screen readers. */
export const thumbInput = (move: (notches: number) => void): ViewProps => ({
  accessible: true,
  ...adjustable(move),
})
