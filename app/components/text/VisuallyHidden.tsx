import { StyleSheet, Text, type TextProps } from 'react-native'
import { invisibleButAccessible } from 'app/platform/views/invisibleButAccessible'

/** Text for screen readers only: says what others see from an icon or from the layout. */
export const VisuallyHidden = (props: TextProps) => (
  <Text {...props} style={[styles.text, invisibleButAccessible]} />
)

const styles = StyleSheet.create({
  text: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})
