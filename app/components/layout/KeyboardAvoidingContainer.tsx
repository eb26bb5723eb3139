import { useEffect, useState } from 'react'
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  StyleSheet,
  type KeyboardAvoidingViewProps,
} from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'
import { windowHeight } from 'app/theme/window'

export type KeyboardAvoidingContainerProps = Omit<KeyboardAvoidingViewProps, 'behavior'> & {
  /** How the view makes room for the keyboard; null makes none. */
  behavior?: KeyboardAvoidingViewProps['behavior'] | null
  /** The share of the window's height by which the keyboard is taken to be higher than it is. */
  offsetCoefficient?: number
}

/** What stands above a form: in a short window it takes a larger share. */
const usualOffset = Math.max(windowHeight * 0.13, 100)

/** The white root of a screen with text fields. */
export function KeyboardAvoidingContainer({
  style,
  behavior = Platform.OS === 'ios' ? 'padding' : 'height',
  offsetCoefficient,
  ...view
}: KeyboardAvoidingContainerProps) {
  const isAvoiding = useIsAvoiding()
  return (
    <KeyboardAvoidingView
      behavior={(isAvoiding && behavior) || undefined}
      keyboardVerticalOffset={
        offsetCoefficient === undefined ? usualOffset : windowHeight * offsetCoefficient
      }
      {...view}
      style={[styles.container, style]}
    />
  )
}

/** Android leaves the room in place after the keyboard has gone, unless the avoidance is off by then. */
function useIsAvoiding() {
  const [isKeyboardShown, setIsKeyboardShown] = useState(true)
  useEffect(() => {
    if (Platform.OS !== 'android') return
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardShown(false)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])
  return isKeyboardShown
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: legacyTheme.colors.white },
})
