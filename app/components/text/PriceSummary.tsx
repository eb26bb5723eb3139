import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { PriceLineItem } from './PriceLineItem'

export type PriceSummaryLine = {
  /** A line without a label or a value shows its caption alone. */
  label?: string
  /** The formatted price. */
  value?: string
  caption?: string
  /** For discounts and credits. */
  highlighted?: boolean
  boldPrice?: boolean
  /** A part of the line above. */
  nested?: boolean
  /** Opens an explanation of the charge. */
  onPress?: () => void
  itemContainerTestId?: string
  labelTestID?: string
  valueTestID?: string
}

type PriceSummaryProps = {
  lineItems?: PriceSummaryLine[]
  /** The colour of the lines; the total keeps its own. */
  lineItemColor?: string
  total?: PriceSummaryLine
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * The price breakdown that a guest sees before booking or cancelling. Receipts and offers use `PriceBlock`, which
 * formats the amounts itself.
 */
export function PriceSummary({
  lineItems = [],
  lineItemColor = colorTokens.gray900,
  total,
  containerStyle,
}: PriceSummaryProps) {
  return (
    <View style={[styles.block, containerStyle]}>
      {lineItems.map((line, index) => (
        <PriceLine key={index} line={line} color={lineItemColor} />
      ))}
      {!!total?.label && !!total.value && (
        <>
          <View style={styles.divider} />
          <View aria-live="polite">
            <PriceLineItem
              label={total.label}
              priceLabel={total.value}
              caption={total.caption}
              toolTip={false}
              isBold
              itemContainerTestId={total.itemContainerTestId}
              labelTestID={total.labelTestID}
              valueTestID={total.valueTestID}
            />
          </View>
        </>
      )}
    </View>
  )
}

function PriceLine({ line, color }: { line: PriceSummaryLine; color: string }) {
  const { label, value, caption, highlighted, boldPrice, onPress, ...rest } = line
  if (!label || !value) return caption ? <Text style={styles.caption}>{caption}</Text> : null
  return (
    <PriceLineItem
      {...rest}
      label={label}
      priceLabel={value}
      caption={caption}
      toolTip={!!onPress}
      onPress={onPress}
      isPriceLabelHighlighted={highlighted}
      isPriceBold={boldPrice}
      color={color}
    />
  )
}

const styles = StyleSheet.create({
  block: { width: '100%', gap: 16, padding: 16, backgroundColor: colorTokens.baseWhite },
  caption: { ...typography.caption2, color: colorTokens.gray600, maxWidth: 240 },
  divider: { height: 1, marginBottom: 4, backgroundColor: colorTokens.gray300 },
})
