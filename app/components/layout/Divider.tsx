import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

/** The margins above and below a divider. */
export const DividerVariant = {
  extraSmall: 'extraSmall',
  small: 'small',
  medium: 'medium',
  large: 'large',
} as const

type DividerProps = {
  variant?: keyof typeof DividerVariant
  style?: StyleProp<ViewStyle>
}

/** A thin line. For a gap without a line use `Separator`. */
export function Divider({ variant = DividerVariant.small, style }: DividerProps) {
  // `marginBottom` wins over `marginVertical`, whatever their order: the variant's would override the caller's.
  const isSpaced = StyleSheet.flatten(style)?.marginVertical !== undefined
  return <View style={[styles.line, !isSpaced && styles[variant], style]} />
}

const styles = StyleSheet.create({
  line: { height: 1, alignSelf: 'stretch', backgroundColor: colorTokens.gray200 },
  extraSmall: { marginVertical: 16 },
  small: { marginBottom: 20 },
  medium: { marginVertical: 30 },
  large: { marginVertical: 40 },
})
