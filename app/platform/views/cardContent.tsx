import { StyleSheet, View, type ViewProps } from 'react-native'

/**
 * Stands in for the navigator's own one (metro.config.js), which lets browsers scroll the whole page.
 * This page never scrolls, and that one styles all of it anew whenever a screen opens.
 */
export const CardContent = ({ style, ...rest }: ViewProps) => (
  <View {...rest} pointerEvents="box-none" style={[styles.card, style]} />
)

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden' } })
