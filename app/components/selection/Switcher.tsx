/*
 * Lays out a label with optional icon and second line beside a `SwitchWithIcon`, and a hint below
 * them. The switch moves on its own first and calls `onChange` afterwards from a timeout. The
 * parent then has to store the new state and pass it back as `value`.
 */
import type { ReactNode } from 'react'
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
import { HintText } from 'app/components/text/HintText'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { getThumbColor, getTrackColor, type TrackColor } from './switchColors'
import { SwitchWithIcon } from './SwitchWithIcon'

type SwitcherProps = {
  label: string
  /** A smaller line under the label. */
  sublabel?: string
  /** Shown before the label. */
  LabelIcon?: ReactNode
  /**
   * The switch follows this only when it changes. If it is false and a tap turns the switch on, a
   * parent that simply leaves it false doesn't turn the switch off again. To undo a tap, it has to
   * render true first and false later.
   */
  value: boolean
  /**
   * Receives the new state, unlike the `onToggle` of `Checkbox`, which gets the old one.
   */
  onChange: (value: boolean) => void
  hintText?: string
  /**
   * Its `true` colour also tints the check mark on the thumb.
   */
  trackColor?: TrackColor
  containerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A row that turns something on and off. */
export function Switcher({
  label,
  sublabel,
  LabelIcon,
  value,
  onChange,
  hintText,
  trackColor,
  containerStyle,
  contentContainerStyle,
  labelStyle,
  testID,
}: SwitcherProps) {
  // Only the switch reacts to a tap, not the texts. As they lie outside it, it needs the label as
  // its `aria-label`. The thumb's colour is derived from the parent's `value`, so it follows a tap
  // once the parent has rendered the new state.
  return (
    <View style={containerStyle} testID={testID}>
      <View style={[styles.row, contentContainerStyle]}>
        <View style={styles.left}>
          {!!LabelIcon && <View style={styles.icon}>{LabelIcon}</View>}
          <View style={styles.texts}>
            <Text style={[styles.label, labelStyle]} testID={resolveTestID(ids.switcherLabel)}>
              {label}
            </Text>
            {!!sublabel && (
              <Text style={styles.sublabel} testID={resolveTestID(ids.switcherLabel)}>
                {sublabel}
              </Text>
            )}
          </View>
        </View>
        <SwitchWithIcon
          aria-label={label}
          value={value}
          onValueChange={onChange}
          trackColor={getTrackColor(trackColor)}
          thumbColor={getThumbColor(value)}
          ios_backgroundColor={colorTokens.gray300}
          style={styles.switch}
          testID={resolveTestID(ids.switcherButton)}
        />
      </View>
      {!!hintText && <HintText>{hintText}</HintText>}
    </View>
  )
}

const ids = testIDs.components.switcher
const { corvantiaTypography } = legacyTheme

/**
 * The left part takes 80% of the row, and its texts shrink within that, so a long label wraps
 * instead of running into the switch. The scale applies to the container of the switch, so the
 * check mark shrinks with it, while the space reserved in the row stays the same.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { flexDirection: 'row', alignItems: 'center', width: '80%', paddingRight: 12 },
  icon: { marginRight: 4 },
  texts: { flexShrink: 1, paddingRight: 12 },
  label: { ...corvantiaTypography.Medium, color: colorTokens.gray900 },
  sublabel: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  switch: { transform: [{ scale: 0.95 }] },
})
