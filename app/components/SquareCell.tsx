/*
 * Renders a pressable tile with the icon above an optional title of at most two lines. In the
 * style list later entries win, so `containerStyle` can override the size, the background and even
 * the pressed opacity.
 */
import type { ComponentType } from 'react'
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { IconProperties } from 'app/icons/iconProperties'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { MAX_FONT_SCALE } from 'app/theme/typography'
import { FittedText } from './text/FittedText'

/**
 * Height and width pick their entries independently: `heightVariant` 'small' with `widthVariant`
 * 'large' gives a tile 48 high and 106 wide.
 */
const sizes = { regular: 96, large: 106, small: 48 }
type Size = keyof typeof sizes

type Props = {
  Icon: ComponentType<IconProperties>
  /**
   * An empty title counts as none, and the icon then stands alone.
   */
  title?: string
  testID?: string
  onPress?: () => void
  heightVariant?: Size
  widthVariant?: Size
  /**
   * Besides blocking presses, this takes away the button role and the grouping as one accessible
   * element; the tile's own colours stay the same.
   */
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A grey tile with an icon and a short title. */
export const SquareCell = ({
  Icon,
  title = '',
  testID,
  onPress,
  heightVariant = 'regular',
  widthVariant = 'regular',
  disabled = false,
  containerStyle,
}: Props) => (
  <Pressable
    role={disabled ? undefined : 'button'}
    accessible={!disabled}
    disabled={disabled}
    onPress={onPress}
    testID={testID}
    style={({ pressed }) => [
      styles.tile,
      { height: sizes[heightVariant], width: sizes[widthVariant] },
      pressed && styles.pressed,
      containerStyle,
    ]}
  >
    <Icon />
    {!!title && (
      <FittedText
        numberOfLines={2}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        minimumFontScale={0.5}
        style={styles.title}
      >
        {title}
      </FittedText>
    )}
  </Pressable>
)

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray100,
  },
  pressed: { opacity: opacityTokens.active },
  title: { ...legacyTheme.corvantiaTypography.SmallBold, textAlign: 'center' },
})
