import { Platform, type ViewProps } from 'react-native'

// VoiceOver adjusts a value without them, and would also list them by these names, in English.
const accessibilityActions =
  Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined

/**
 * Lets screen readers change a value one step up or down. The role `slider` has no meaning for VoiceOver, and in a
 * browser this one becomes a slider.
 */
export const adjustable = (step: (by: 1 | -1) => void): ViewProps => ({
  accessibilityRole: 'adjustable',
  accessibilityActions,
  onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
})
