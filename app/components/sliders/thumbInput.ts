import type { ViewProps } from 'react-native'

/** Moves a thumb by other means than a drag: the increment and decrement actions of screen readers. */
export const thumbInput = (move: (notches: number) => void): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1),
})
