import type { ReactNode } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { FittedText } from 'app/components/text/FittedText'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { Spinner } from './Spinner'
import { usePressLock } from './usePressLock'

const BUTTON_MIN_HEIGHT = 48

export type PrimaryButtonProps = {
  /** The title. */
  children?: ReactNode
  onPress?: () => unknown
  disabled?: boolean
  /** Shows a spinner in place of the title, and ignores presses. */
  loading?: boolean
  /** The title shrinks to fit into this many lines. */
  numberOfLines?: number
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  spinnerColor?: string
  testID?: string
}

/** The large button for the main action of a screen or a sheet. The small one is `Button`. */
export function PrimaryButton({
  children,
  onPress,
  disabled = false,
  loading = false,
  numberOfLines,
  containerStyle,
  titleStyle,
  spinnerColor,
  testID,
}: PrimaryButtonProps) {
  const press = usePressLock(onPress, loading)
  // While loading it keeps the colour of an enabled button, on which the spinner is visible.
  const looksDisabled = disabled && !loading
  const Title = numberOfLines ? FittedText : Text
  return (
    <TouchableOpacity
      role="button"
      // The spinner replaces the title, which names the button for screen readers.
      aria-label={loading && typeof children === 'string' ? children : undefined}
      aria-busy={loading}
      activeOpacity={opacityTokens.active}
      disabled={disabled}
      onPress={press}
      style={[styles.container, containerStyle, looksDisabled && styles.disabled]}
      testID={testID}
    >
      {loading ? (
        <Spinner color={spinnerColor} />
      ) : (
        <Title
          numberOfLines={numberOfLines}
          style={[styles.title, titleStyle, looksDisabled && styles.disabledTitle]}
        >
          {children}
        </Title>
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  container: {
    minHeight: BUTTON_MIN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray900,
  },
  title: {
    ...typography.headline2M,
    color: colorTokens.baseWhite,
    textAlign: 'center',
    // Browsers drop a press on an element that is replaced before the release, as a fitted title is with its text.
    pointerEvents: 'none',
  },
  // Overrides the callers' colours: all disabled buttons look alike.
  disabled: { backgroundColor: colorTokens.gray200 },
  disabledTitle: { color: colorTokens.gray600 },
})
