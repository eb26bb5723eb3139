/*
 * Draws one pressable radio row with a ring, an optional label, free content and an optional hint.
 * It holds no selection of its own: the parent passes `isSelected` and changes it in `onPress`, so
 * the parent also has to see to it that one option of a group is selected.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { HintText } from 'app/components/text/HintText'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

type Props = {
  isSelected: boolean
  /**
   * The result may be anything, so that an async handler fits as well.
   */
  onPress: () => unknown
  /**
   * The label, the children and the hint can be combined; they are stacked in this order, and an
   * empty text is left out.
   */
  label?: string
  hintText?: string
  withOutlinedContainer?: boolean
  children?: ReactNode
}

const ids = testIDs.components.radioButtonList

/** The radio button of a payment option. */
export function CheckoutRadioButton({
  isSelected,
  onPress,
  label,
  hintText,
  withOutlinedContainer = false,
  children,
}: Props) {
  // The handler runs through the press lock, and the row calls it without arguments so that the
  // press event does not reach it.
  const press = usePressLock(onPress)
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => press()}
      style={({ pressed }) => [
        styles.row,
        withOutlinedContainer && styles.outlined,
        withOutlinedContainer && isSelected && styles.selected,
        pressed && { opacity: opacityTokens.active },
      ]}
      testID={resolveTestID(testIDs.components.radioButton)}
    >
      <View style={[styles.ring, isSelected && styles.selected]}>
        {isSelected && (
          <View style={styles.dot} testID={resolveTestID(ids.radioButtonItemSelected)} />
        )}
      </View>
      <View style={styles.content} testID={resolveTestID(ids.radioButtonItemContainer)}>
        {!!label && (
          <Text style={typography.body1M} testID={resolveTestID(ids.radioButtonItemLabel)}>
            {label}
          </Text>
        )}
        {children}
        {!!hintText && <HintText>{hintText}</HintText>}
      </View>
    </Pressable>
  )
}

/**
 * Later entries of the style array win: `outlined` raises the minimum height from 44 to 56, and
 * `selected` has to follow it to darken the border. The ring is 16 wide with a border of 1, which
 * leaves 14 inside, so the dot of 12 has a gap of 1 on each side.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 16 },
  outlined: {
    minHeight: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  selected: { borderColor: colorTokens.gray900 },
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colorTokens.gray600,
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: colorTokens.gray900 },
  content: { flex: 1, gap: 4 },
})
