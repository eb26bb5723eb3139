import { useState } from 'react'
import {
  Pressable,
  StyleSheet,
  Text,
  type LayoutChangeEvent,
  type PressableProps,
} from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import type { ButtonAppearance, ButtonSize, ButtonVariant } from './buttonOptions'
import { LoadingIndicator } from './LoadingIndicator'
import { usePressLock } from './usePressLock'

type ButtonProps = Omit<PressableProps, 'children' | 'disabled' | 'onPress'> & {
  onPress?: () => unknown
  appearance?: ButtonAppearance
  /** A filled button, or one of the three text variants. */
  variant?: ButtonVariant
  size?: ButtonSize
  disabled?: boolean
  /** Shows an indicator in place of the label, and ignores presses. */
  loading?: boolean
  fullWidth?: boolean
  text?: string
}

/**
 * The small button, as wide as its text, for use within content or two side by side. For the main action of a screen
 * or a sheet use `PrimaryButton`. `buttonOptions` lists the options, and the combinations that the design excludes.
 */
export function Button({
  appearance = 'black',
  variant = 'default',
  size = 'default',
  disabled = false,
  loading = false,
  fullWidth = false,
  text,
  onPress,
  ...pressable
}: ButtonProps) {
  const press = usePressLock(onPress, loading)
  const [minWidth, setMinWidth] = useState<number>()
  const isFilled = variant === 'default'
  const colors = appearanceColors[appearance]
  const isIndicatorShown = loading && !disabled

  // The first width is kept, so that the indicator does not make the button narrower.
  const keepWidth = ({ nativeEvent }: LayoutChangeEvent) => {
    if (minWidth === undefined && text) setMinWidth(nativeEvent.layout.width)
  }

  const filledBackground = disabled && !loading ? colorTokens.baseWhite : colors.background
  const color = isFilled ? colors.label : colors.text

  return (
    <Pressable
      role="button"
      aria-label={isIndicatorShown ? text : undefined}
      aria-busy={loading}
      disabled={disabled}
      onPress={press}
      onLayout={keepWidth}
      style={[
        styles.body,
        sizes[size],
        { backgroundColor: isFilled ? filledBackground : 'transparent', minWidth },
        fullWidth && styles.fullWidth,
      ]}
      {...pressable}
    >
      {isIndicatorShown ? (
        <LoadingIndicator colorVariant={colors.indicator} />
      ) : (
        !!text && (
          <Text
            style={[
              size === 'large' ? typography.headline2M : typography.body2M,
              variant === 'underline' && styles.underline,
              variant === 'underline-m' && styles.underlineMedium,
              { color: disabled ? colorTokens.gray500 : color },
            ]}
          >
            {text}
          </Text>
        )
      )}
    </Pressable>
  )
}

const { baseBlack, baseWhite, gray200, gray600, purple600, red800 } = colorTokens

/** `label` is the text colour of the filled button, `text` that of the text variants. */
const appearanceColors = {
  black: { background: baseBlack, label: baseWhite, text: baseBlack, indicator: 'light' },
  white: { background: baseWhite, label: baseBlack, text: baseWhite, indicator: 'dark' },
  purple: { background: purple600, label: baseWhite, text: purple600, indicator: 'light' },
  gray: { background: gray200, label: baseWhite, text: gray600, indicator: 'light' },
  destructive: { background: red800, label: baseWhite, text: red800, indicator: 'light' },
} as const

const sizes = StyleSheet.create({
  default: { paddingVertical: 8, paddingHorizontal: 16 },
  large: { paddingVertical: 12, paddingHorizontal: 20 },
})

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
    borderRadius: radiusTokens.rounded4,
  },
  fullWidth: { width: '100%' },
  underline: { textDecorationLine: 'underline', fontWeight: '300' },
  underlineMedium: { textDecorationLine: 'underline', fontWeight: '500' },
})
