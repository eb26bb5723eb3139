/*
 * Draws a 2 by 2 dot, round because its radius is half its side; the caller's style can override
 * it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

export const SeparatorDot = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.dot, style]} />
)

const styles = StyleSheet.create({
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: colorTokens.gray600 },
})
