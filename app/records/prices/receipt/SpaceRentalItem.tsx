/*
 * Draws one row with a label on the left and a finished price on the right. If `onPress` is given,
 * the label and its icon become one button, while the price stays outside of it; otherwise the
 * same content sits in a plain view. The row does no formatting or calculation.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { TooltipIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

const ids = testIDs.components.spaceRental

type Props = {
  label: string
  /** The formatted price. */
  price: ReactNode
  /** Shows an icon after the label: a tap opens an explanation. */
  toolTip?: boolean
  /**
   * This alone makes the label pressable; `toolTip` just draws the icon, and is on by default.
   */
  onPress?: () => void
  labelStyle?: StyleProp<TextStyle>
  priceStyle?: StyleProp<TextStyle>
  /**
   * Is set on the row as it is, so callers pass it through `resolveTestID` first.
   */
  itemContainerTestId?: string
}

/** One row of a `PriceBlock`, or of what a change or a cancellation costs. */
export function SpaceRentalItem({
  label,
  price,
  toolTip = true,
  onPress,
  labelStyle,
  priceStyle,
  itemContainerTestId,
}: Props) {
  // Built once, so that the label looks the same with and without the button around it.
  const explained = (
    <>
      <Text
        style={[styles.text, styles.label, labelStyle]}
        testID={resolveTestID(ids.spaceRentalPriceDescription)}
      >
        {label}
      </Text>
      {toolTip && (
        <View testID={resolveTestID(ids.spaceRentalTooltip)}>
          <TooltipIcon />
        </View>
      )}
    </>
  )
  // With the icon the accessible name adds the text for learning more; without it, the name is
  // left to the visible label.
  return (
    <View style={styles.row} testID={itemContainerTestId}>
      <View style={styles.left}>
        {onPress ? (
          <TouchableOpacity
            role="button"
            aria-label={
              toolTip ? `${label}: ${localized('components.learn_more_button')}` : undefined
            }
            activeOpacity={opacityTokens.active}
            hitSlop={12}
            onPress={onPress}
            style={styles.explained}
          >
            {explained}
          </TouchableOpacity>
        ) : (
          <View style={styles.explained}>{explained}</View>
        )}
      </View>
      <Text style={[styles.text, priceStyle]} testID={resolveTestID(ids.spaceRentalTotalPrice)}>
        {price}
      </Text>
    </View>
  )
}

/**
 * The button shrinks to its content inside the wider left part, so the empty space before the
 * price does not react to a press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  left: { flex: 1, flexDirection: 'row' },
  explained: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { ...legacyTheme.corvantiaTypography.Regular, color: colorTokens.gray600 },
  label: { flexShrink: 1 },
})
