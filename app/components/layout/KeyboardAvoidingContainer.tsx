import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type KeyboardEvent,
  type ViewProps,
} from 'react-native'
import { windowSize } from 'app/platform/device/windowSize'
import { colorTokens } from 'app/theme/colorTokens'

/** Android tells of its keyboard only once it stands. */
const events = Platform.select({
  ios: { show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const,
  default: { show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const,
})

/** The white root of a screen with text fields, whose content ends at the keyboard. */
export function KeyboardAvoidingContainer({ style, children, ...view }: ViewProps) {
  const ref = useRef<View>(null)
  const keyboardTop = useRef(Infinity)
  const [covered, setCovered] = useState(0)

  const avoid = () =>
    ref.current?.measureInWindow((_x, top, _width, height) => {
      // A card that still slides in lies lower than it will.
      const bottom = Math.min(top + height, windowSize.screenHeight)
      setCovered(Math.max(0, bottom - keyboardTop.current))
    })

  const follow = useEffectEvent((event: KeyboardEvent, top: number) => {
    keyboardTop.current = top
    Keyboard.scheduleLayoutAnimation(event)
    avoid()
  })

  useEffect(() => {
    const listeners = [
      Keyboard.addListener(events.show, (event) => follow(event, event.endCoordinates.screenY)),
      Keyboard.addListener(events.hide, (event) => follow(event, Infinity)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])

  return (
    <View
      ref={ref}
      // The tabs below it may go when the keyboard comes.
      onLayout={avoid}
      {...view}
      style={[styles.container, style, covered > 0 && { paddingBottom: covered }]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colorTokens.baseWhite },
})
