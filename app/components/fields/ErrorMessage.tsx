import type { ReactNode } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { useAnnouncement } from 'app/platform/views/announcement'
import { legacyTheme } from 'app/theme/legacyTheme'

type ErrorMessageProps = {
  children?: ReactNode
  style?: StyleProp<TextStyle>
  /** 0 sets no limit. */
  numberOfLines?: number
  id?: string
  testID?: string
}

/** What is wrong with the field above it. */
export function ErrorMessage({ children, style, numberOfLines = 0, ...rest }: ErrorMessageProps) {
  useAnnouncement(children)
  return (
    <Text
      {...rest}
      // Without the role browsers read only what changes, and not what is wrong at first.
      role="alert"
      aria-live="polite"
      numberOfLines={numberOfLines}
      style={[styles.error, style]}
    >
      {children}
    </Text>
  )
}

const { colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  error: { ...corvantiaTypography.Small, color: colors.red, width: '100%', marginTop: 4 },
})
