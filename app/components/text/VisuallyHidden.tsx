import { StyleSheet, Text, type TextProps } from 'react-native'
import { invisibleButAccessible } from 'app/platform/views/invisibleButAccessible'

/** Says what is only drawn, or is told by its place. Nobody sees it. */
export const VisuallyHidden = (props: TextProps) => (
  <Text {...props} style={[styles.text, invisibleButAccessible]} />
)

const styles = StyleSheet.create({
  text: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})
