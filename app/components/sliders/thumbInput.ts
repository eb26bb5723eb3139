import type { ViewProps } from 'react-native'

/** How a thumb is moved without a finger on it: by a screen reader's swipes. */
export const thumbInput = (move: (notches: number) => void): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1),
})
