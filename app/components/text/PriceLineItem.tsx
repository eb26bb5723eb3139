import { StyleSheet, Text, View } from 'react-native'
import { Icon } from 'app/icons/Icon'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type PriceLineItemProps = {
  label: string
  /** The formatted price. */
  priceLabel: string
  caption?: string
  /** Shows a question mark after the label. */
  toolTip?: boolean
  /** Opens an explanation of the charge. */
  onPress?: () => void
  isPriceLabelHighlighted?: boolean
  isBold?: boolean
  isPriceBold?: boolean
  /** A part of the line above. */
  nested?: boolean
  color?: string
  itemContainerTestId?: string
  labelTestID?: string
  valueTestID?: string
}

/** One line of a `PriceSummary`. */
export function PriceLineItem({
  label,
  priceLabel,
  caption,
  toolTip = true,
  onPress,
  isPriceLabelHighlighted = false,
  isBold = false,
  isPriceBold = false,
  nested = false,
  color = colorTokens.gray900,
  itemContainerTestId,
  labelTestID,
  valueTestID,
}: PriceLineItemProps) {
  const plainLabel = isBold ? typography.body2M : typography.body2
  return (
    <View style={styles.line} testID={itemContainerTestId}>
      <View style={styles.labelPart}>
        <TouchableOpacity
          // Else screen readers of phones would announce a line without `onPress` as "dimmed".
          accessible={!!onPress}
          role={onPress && 'button'}
          activeOpacity={opacityTokens.active}
          disabled={!onPress}
          onPress={onPress}
          style={styles.labelRow}
        >
          <Text
            style={[
              onPress ? typography.body2Link : plainLabel,
              nested && styles.nested,
              { color },
            ]}
            testID={labelTestID}
          >
            {label}
          </Text>
          {toolTip && <Icon name="Question16" color={colorTokens.gray600} />}
        </TouchableOpacity>
        {!!caption && <Text style={styles.caption}>{caption}</Text>}
      </View>
      <Text
        style={[
          isBold || isPriceBold ? typography.body2M : typography.body2,
          styles.price,
          { color: isPriceLabelHighlighted ? colorTokens.green900 : color },
        ]}
        testID={valueTestID}
      >
        {priceLabel}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, width: '100%' },
  labelPart: { flex: 1 },
  // Some lines say when the price will be known, instead of a price. With a large font that text would leave the
  // label no room.
  price: { maxWidth: '65%', textAlign: 'right' },
  labelRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  nested: { marginLeft: 24 },
  caption: { ...typography.caption2, color: colorTokens.gray600 },
})
