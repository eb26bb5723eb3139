import { StyleSheet, Text, type TextProps } from 'react-native'
import { unseen } from 'app/platform/views/unseen'

/** Says what is only drawn, or is told by its place. Nobody sees it. */
export const SpokenText = (props: TextProps) => <Text {...props} style={[styles.text, unseen]} />

const styles = StyleSheet.create({
  text: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
})
