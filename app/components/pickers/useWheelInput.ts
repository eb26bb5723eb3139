import type { ViewProps } from 'react-native'
import type { WheelInput } from './wheelInput'

/** How a wheel is turned without a finger on it: by a screen reader's swipes. */
export const useWheelInput = ({ value, step }: WheelInput): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityValue: { text: value },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
})
