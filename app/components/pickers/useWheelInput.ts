import type { ViewProps } from 'react-native'
import type { WheelInput } from './wheelInput'

/** Turns a wheel by other means than a drag: the increment and decrement actions of screen readers. */
export const useWheelInput = ({ value, step }: WheelInput): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityValue: { text: value },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
})
