/*
 * Draws an outlined button with an icon, a title and optional extra content, and inverts its
 * colors while its filter is active. It keeps no state: the caller decides about `highlighted` and
 * handles the press.
 */
import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { FittedText } from 'app/components/text/FittedText'
import type { IconProperties } from 'app/icons/iconProperties'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  /**
   * Must accept a width, height and color, since the button sets all three.
   */
  Icon: ComponentType<IconProperties>
  title: string
  onPress: () => void
  /** The button's filter is active. */
  highlighted?: boolean
  /**
   * Applied last, so it can override the button's own styles, highlighted ones included.
   */
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
  /**
   * Placed after the title, inside the touchable area.
   */
  children?: ReactNode
}

/** A button of the results screen's header. */
export function BlockHeaderButton({
  Icon,
  title,
  onPress,
  highlighted = false,
  containerStyle,
  testID,
  children,
}: Props) {
  // Icon and title share one color, which must contrast with the highlighted gray900 background.
  const color = highlighted ? colorTokens.baseWhite : colorTokens.gray900
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={onPress}
      style={[styles.button, highlighted && styles.highlighted, containerStyle]}
      testID={testID}
    >
      <Icon width={20} height={20} color={color} />
      <FittedText style={[styles.title, { color }]}>{title}</FittedText>
      {children}
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The highlighted style changes only colors, so the button keeps its size when toggled. The title
 * may shrink to leave room for the icon and children.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded6,
  },
  highlighted: { borderColor: colorTokens.gray900, backgroundColor: colorTokens.gray900 },
  title: { ...corvantiaTypography.SmallBold, flexShrink: 1 },
})
