import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { AlertText } from 'app/components/text/AlertText'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type ErrorMessageProps = {
  children?: ReactNode
  style?: StyleProp<TextStyle>
  /** 0 sets no limit. */
  numberOfLines?: number
  id?: string
  testID?: string
}

/** The error message below a field. */
export const ErrorMessage = ({ style, numberOfLines = 0, ...rest }: ErrorMessageProps) => (
  <AlertText {...rest} numberOfLines={numberOfLines} style={[styles.error, style]} />
)

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  error: { ...corvantiaTypography.Small, color: colorTokens.red800, width: '100%', marginTop: 4 },
})
