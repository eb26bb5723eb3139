/*
 * Draws grey bars in place of a price breakdown: an optional title, two rows, a divider and a
 * wider last row. `aria-busy` marks the whole block as loading.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

type Props = { hideTitle?: boolean; bottomContainerStyle?: StyleProp<ViewStyle> }

/**
 * The widths of the left and right bar in each row.
 */
const rows = [
  [100, 30],
  [80, 20],
]

/** The skeleton of a price while it loads. */
export const PricingGhostState = ({ hideTitle = false, bottomContainerStyle }: Props) => (
  <View aria-busy>
    {!hideTitle && (
      <Text style={typography.headline2M}>{localized('components.space_rental.title.price')}</Text>
    )}
    {rows.map((widths, index) => (
      <Bars key={index} widths={widths} />
    ))}
    <Divider variant="extraSmall" />
    <Bars widths={[50, 150]} style={[styles.last, bottomContainerStyle]} />
  </View>
)

/**
 * The width serves as the React key, so the widths within one row must differ. `style` comes last
 * and therefore overrides the row's own, as `bottomContainerStyle` does with the bottom margin of
 * 50.
 */
const Bars = ({ widths, style }: { widths: number[]; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    {widths.map((width) => (
      <View key={width} style={[styles.bar, { width }]} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  bar: {
    height: 20,
    marginVertical: 3,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray300,
  },
  last: { marginBottom: 50 },
})
