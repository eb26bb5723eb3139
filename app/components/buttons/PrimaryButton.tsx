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
  /** A title that is too long for so many lines shrinks. */
  numberOfLines?: number
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  spinnerColor?: string
  testID?: string
}

/** The large button for what a screen or a sheet is there for. A smaller one is `Button`. */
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
  // While it waits it keeps its colour, on which the spinner shows.
  const isOff = disabled && !loading
  const Title = numberOfLines ? FittedText : Text
  return (
    <TouchableOpacity
      role="button"
      // The spinner would leave the button without a name.
      aria-label={loading && typeof children === 'string' ? children : undefined}
      aria-busy={loading}
      activeOpacity={opacityTokens.active}
      disabled={disabled}
      onPress={press}
      style={[styles.container, containerStyle, isOff && styles.off]}
      testID={testID}
    >
      {loading ? (
        <Spinner color={spinnerColor} />
      ) : (
        <Title
          numberOfLines={numberOfLines}
          style={[styles.title, titleStyle, isOff && styles.titleOff]}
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
  title: { ...typography.headline2M, color: colorTokens.baseWhite, textAlign: 'center' },
  // Laid over the callers' colours: all disabled buttons look alike.
  off: { backgroundColor: colorTokens.gray200 },
  titleOff: { color: colorTokens.gray600 },
})
