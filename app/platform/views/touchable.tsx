import type { ComponentProps } from 'react'
import { TouchableOpacity as SystemTouchable, type AccessibilityRole } from 'react-native'

type Props = Omit<ComponentProps<typeof SystemTouchable>, 'accessibilityRole'>

/**
 * React Native's own TouchableOpacity drops `role`, by which screen readers tell a button from a text. The
 * older `accessibilityRole` has the same names for what can be pressed.
 */
export const TouchableOpacity = ({ role, ...props }: Props) => (
  <SystemTouchable {...props} accessibilityRole={role as AccessibilityRole | undefined} />
)
