/*
 * Draws one option: a label and a circle in a row, with an optional hint and message below, all in
 * the same touch target. It doesn't know about its siblings or keep the selection. The parent
 * decides through `isSelected`, as `RadioButtonList` does by comparing values, and a press only
 * reports the button's own `value`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { HintText } from 'app/components/text/HintText'
import { ThemedMessage } from 'app/components/text/ThemedMessage'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type RadioButtonProps<Value extends string | boolean = string | boolean> = {
  isSelected: boolean
  value: Value
  /** Also called for a tap on the button that is already selected. */
  onChange: (value: Value, name?: string) => void
  /**
   * Returned unchanged as the second argument of `onChange`. `RadioButtonList` doesn't use it, but
   * captures the item's key in its own callback.
   */
  name?: string
  label?: string
  hintText?: string
  /** A message in a box below the row. */
  themedMessage?: ReactNode
  disabled?: boolean
  /**
   * Makes the circle black in both states, so that only the dot and the label's colour tell them
   * apart. The label's colours don't depend on it.
   */
  blackVariant?: boolean
  /** Puts the circle before the label. */
  circleFirst?: boolean
  labelStyle?: StyleProp<TextStyle>
}

/**
 * The type parameter ties `onChange` to the type of `value`: a button with a boolean value reports
 * a boolean, without a cast in the parent.
 */
export function RadioButton<Value extends string | boolean>({
  isSelected,
  value,
  onChange,
  name,
  label,
  hintText,
  themedMessage,
  disabled = false,
  blackVariant = false,
  circleFirst = false,
  labelStyle,
}: RadioButtonProps<Value>) {
  const selectedColor = blackVariant ? colorTokens.baseBlack : colorTokens.gray900
  const idleColor = blackVariant ? colorTokens.baseBlack : colorTokens.gray600
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isSelected}
      aria-disabled={disabled}
      activeOpacity={opacityTokens.active}
      onPress={() => {
        // The touchable gets `aria-disabled` but not `disabled`, so it still receives presses.
        // This check is what keeps a disabled button from changing the selection.
        if (!disabled) onChange(value, name)
      }}
      testID={resolveTestID(testIDs.components.radioButton)}
    >
      <View
        style={[styles.row, circleFirst && styles.reversed]}
        testID={resolveTestID(ids.radioButtonItemContainer)}
      >
        {!!label && (
          <Text
            style={[styles.label, isSelected && styles.selectedLabel, labelStyle]}
            testID={resolveTestID(ids.radioButtonItemLabel)}
          >
            {label}
          </Text>
        )}
        <View style={[styles.circle, { borderColor: isSelected ? selectedColor : idleColor }]}>
          {isSelected && (
            <View
              style={[styles.dot, { backgroundColor: selectedColor }]}
              testID={resolveTestID(ids.radioButtonItemSelected)}
            />
          )}
        </View>
      </View>
      {!!hintText && <HintText>{hintText}</HintText>}
      {!!themedMessage && (
        <ThemedMessage containerStyle={styles.message}>{themedMessage}</ThemedMessage>
      )}
    </TouchableOpacity>
  )
}

const ids = testIDs.components.radioButtonList
const { corvantiaTypography } = legacyTheme

/**
 * The label's `flex: 1` fills the row and pushes the circle to the far end. `reversed` swaps the
 * two visually, while the label stays first in the element order. The dot is centred with a gap of
 * 4 to the border: (24 − 2 × 1 − 14) / 2.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  reversed: { flexDirection: 'row-reverse' },
  label: { ...corvantiaTypography.Regular, color: colorTokens.gray600, flex: 1 },
  selectedLabel: { color: colorTokens.gray900 },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 5,
    borderWidth: 1,
    borderRadius: radiusTokens.roundedCircular,
  },
  dot: { width: 14, height: 14, borderRadius: radiusTokens.roundedCircular },
  message: { marginTop: 14 },
})
