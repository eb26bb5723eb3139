import type { ComponentProps } from 'react'
import { TouchableOpacity as SystemTouchable, type AccessibilityRole } from 'react-native'

type Props = Omit<ComponentProps<typeof SystemTouchable>, 'accessibilityRole'>

/**
 * React Native's own one drops the role, by which a screen reader tells a button from a text. What can be
 * pressed is called alike in the older prop.
 */
export const TouchableOpacity = ({ role, ...props }: Props) => (
  <SystemTouchable {...props} accessibilityRole={role as AccessibilityRole | undefined} />
)
