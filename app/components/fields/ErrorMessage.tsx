import type { ReactNode } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

export type ErrorMessageProps = {
  children?: ReactNode
  style?: StyleProp<TextStyle>
  /** 0 sets no limit. */
  numberOfLines?: number
  testID?: string
}

/** What is wrong with the field above it. */
export function ErrorMessage({ children, style, numberOfLines = 0, testID }: ErrorMessageProps) {
  return (
    <Text
      aria-live="polite"
      numberOfLines={numberOfLines}
      style={[styles.error, style]}
      testID={testID}
    >
      {children}
    </Text>
  )
}

const { colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  error: { ...corvantiaTypography.Small, color: colors.red, width: '100%', marginTop: 4 },
})
