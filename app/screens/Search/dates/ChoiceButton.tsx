/*
 * Draws a bordered button that acts as a checkbox and leaves its content and shape to the caller.
 * It keeps no state: `isSelected` drives both the colours and what a screen reader announces, and
 * the parent must update it after `onPress`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = {
  children: ReactNode
  /** The accessible name, if the label is shortened. */
  name?: string
  isSelected: boolean
  onPress: () => void
  /**
   * Applied before the selected style, so the colours of a selection win over those given here.
   */
  style?: StyleProp<ViewStyle>
}

/** The base of the buttons that toggle a weekday or a month. */
export const ChoiceButton = ({ children, name, isSelected, onPress, style }: Props) => (
  <TouchableOpacity
    role="checkbox"
    aria-label={name}
    aria-checked={isSelected}
    activeOpacity={opacityTokens.active}
    onPress={onPress}
    style={[styles.button, style, isSelected && styles.selected]}
  >
    {children}
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    backgroundColor: colorTokens.baseWhite,
  },
  selected: { borderColor: colorTokens.gray900, backgroundColor: colorTokens.gray200 },
})
