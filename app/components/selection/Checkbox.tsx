/*
 * Draws a box and an optional label inside one touch target. It keeps no state: a tap only reports
 * through `onToggle`, and the mark appears or goes once the parent passes another `value`.
 * `CheckboxList` uses it with a label, while `CheckboxRow` leaves the label out and puts its own
 * content beside the box.
 */
import { memo, type ComponentType } from 'react'
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { IconProperties } from 'app/icons/iconProperties'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

export type CheckboxProps = {
  value: boolean
  /** Called with the value before the change, not the new one. */
  onToggle: (value: boolean, name: string, placeholder: string) => void
  /**
   * Handed back as the second argument of `onToggle`, so that one handler can serve several boxes.
   * `CheckboxList` puts the item's key here.
   */
  name: string
  /** The label beside the box. */
  placeholder?: string
  /** For screen readers, if the text is not part of the checkbox. */
  'aria-label'?: string
  disabled?: boolean
  /**
   * The side of the square box. The mark gets the same size, so the two have to change together.
   */
  size?: number
  testID?: string
  /** The mark of a checked box. */
  Icon?: ComponentType<IconProperties>
  iconColor?: string
  /** Shown before the label. */
  PlaceholderIcon?: ComponentType<IconProperties>
  placeholderStyle?: StyleProp<TextStyle>
  placeholderContainerStyle?: StyleProp<ViewStyle>
}

/**
 * `memo` skips a render only while all props are identical, so an inline `onToggle` or style
 * object from the parent makes it render again.
 */
export const Checkbox = memo(function Checkbox({
  value,
  onToggle,
  name,
  placeholder = '',
  disabled = false,
  size = 24,
  testID,
  'aria-label': label,
  Icon = DoneCheckMarkIcon,
  iconColor = colorTokens.baseWhite,
  PlaceholderIcon,
  placeholderStyle,
  placeholderContainerStyle,
}: CheckboxProps) {
  // A box named by `aria-label` usually stands without a label, so its touch area grows by 12 on
  // each side: the default 24 becomes 24 + 2 × 12 = 48. The label's view is left out entirely if
  // there is neither text nor icon, as an empty one would still take up the row's `gap`. On a
  // press, a checked box reports true although the user is unchecking it.
  return (
    <TouchableOpacity
      role="checkbox"
      aria-label={label}
      hitSlop={label ? 12 : undefined}
      aria-checked={value}
      aria-disabled={disabled}
      activeOpacity={opacityTokens.active}
      disabled={disabled}
      onPress={() => onToggle(value, name, placeholder)}
      style={styles.row}
      testID={testID}
    >
      {(!!placeholder || !!PlaceholderIcon) && (
        <View
          style={[styles.label, placeholderContainerStyle]}
          testID={resolveTestID(ids.checkBoxItemContainer)}
        >
          {!!PlaceholderIcon && <PlaceholderIcon color={colorTokens.gray900} style={styles.icon} />}
          {!!placeholder && (
            <Text
              style={[styles.text, placeholderStyle]}
              testID={resolveTestID(ids.checkBoxItemLabel)}
            >
              {placeholder}
            </Text>
          )}
        </View>
      )}
      <View
        style={[{ width: size, height: size }, !value && styles.unchecked]}
        testID={resolveTestID(ids.checkboxItemInput)}
      >
        {value && (
          <Icon
            width={size}
            height={size}
            color={iconColor}
            style={styles.mark}
            testID={resolveTestID(ids.checkboxItemIcon)}
          />
        )}
      </View>
    </TouchableOpacity>
  )
})

/**
 * Declared below the component, which works because these constants are read only when it renders,
 * after the module has been evaluated.
 */
const ids = testIDs.components.checkoutBoxList
const { borders, corvantiaTypography } = legacyTheme

/**
 * A long label shrinks and wraps instead of pushing the box out of the row. The border belongs to
 * the unchecked state alone: absolutely positioned children start inside a border, so keeping it
 * would move the mark off the box's corner.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: 14 },
  text: { ...corvantiaTypography.Regular, flexShrink: 1, paddingRight: 12 },
  unchecked: { ...borders.checkboxStandard, borderRadius: radiusTokens.rounded4 },
  mark: {
    ...StyleSheet.absoluteFill,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray900,
  },
})
