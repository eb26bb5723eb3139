/*
 * Lays out a title, a subtitle, a message box and the controls from top to bottom, without a gap
 * for those left out. Its title is a level 2 heading, one below that of `ScreenTitleSection`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { ThemedMessage, type ThemedMessageVariant } from 'app/components/text/ThemedMessage'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  title: string
  subtitle?: string
  /** Stands in a box below the subtitle. */
  themedMessage?: ReactNode
  /**
   * Has no effect without a `themedMessage`.
   */
  themedMessageVariant?: keyof typeof ThemedMessageVariant
  /**
   * The outer view has no style of its own, so the space between sections is up to the caller.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * The margin of 24 above the controls belongs to their wrapper and disappears with it when there
   * are none.
   */
  children?: ReactNode
  testID?: string
}

/** A group of controls with a title. */
export const SettingsScreenSection = ({
  title,
  subtitle,
  themedMessage,
  themedMessageVariant = 'warning',
  containerStyle,
  children,
  testID,
}: Props) => (
  <View style={containerStyle} testID={testID}>
    {!!title && (
      <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H6}>
        {title}
      </Text>
    )}
    {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
    {!!themedMessage && (
      <ThemedMessage variant={themedMessageVariant} containerStyle={styles.message}>
        {themedMessage}
      </ThemedMessage>
    )}
    {!!children && <View style={styles.content}>{children}</View>}
  </View>
)

const styles = StyleSheet.create({
  subtitle: {
    ...legacyTheme.corvantiaTypography.Small,
    color: colorTokens.gray600,
    marginTop: 5,
  },
  message: { marginTop: 8 },
  content: { marginTop: 24 },
})
