/*
 * Puts a message in a rounded box, with an optional title and icon. The title decides the layout:
 * with one, the parts are stacked; without one, icon and text share a row and the box is only as
 * wide as they need. `variant` selects the background and, for a hint, the text colour, and the
 * caller's styles are applied last.
 */
import type { ReactNode } from 'react'
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { NewHiddenIcon } from 'app/icons/NewHiddenIcon'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * Each value equals its key, so callers can pass either the constant or the plain string, such as
 * `'info'`.
 */
export const ThemedMessageVariant = { warning: 'warning', info: 'info', hint: 'hint' } as const

type ThemedMessageProps = {
  children?: ReactNode
  /**
   * An empty string counts as no title and gives the inline layout.
   */
  title?: string
  /** Shows an icon which says that the subject of the message is hidden from others. */
  hidden?: boolean
  variant?: keyof typeof ThemedMessageVariant
  containerStyle?: StyleProp<ViewStyle>
  messageStyle?: StyleProp<TextStyle>
}

/** A message in a box. */
export function ThemedMessage({
  children,
  title,
  hidden = false,
  variant = ThemedMessageVariant.warning,
  containerStyle,
  messageStyle,
}: ThemedMessageProps) {
  return (
    <View style={[styles.box, !title && styles.inline, boxes[variant], containerStyle]}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {hidden && (
        <View style={title ? styles.markAbove : styles.markBeside}>
          <NewHiddenIcon />
        </View>
      )}
      <Text style={[styles.message, variant === 'hint' && styles.hintMessage, messageStyle]}>
        {children}
      </Text>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * Applied after `styles.box`: `info` replaces the padding of 4 with 8 and 12, while `hint` keeps
 * it and has no background.
 */
const boxes = StyleSheet.create({
  warning: { backgroundColor: colorTokens.yellow200 },
  info: { backgroundColor: colorTokens.gray100, paddingVertical: 8, paddingHorizontal: 12 },
  hint: {},
})

/**
 * `message` needs `flexShrink`: beside the icon, a long text would otherwise run out of the box
 * instead of wrapping.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 4, paddingHorizontal: 4, borderRadius: radiusTokens.rounded6 },
  /** No wider than its text. */
  inline: { flexDirection: 'row', alignSelf: 'flex-start' },
  title: { ...corvantiaHeadlines.H6, marginBottom: 4 },
  markAbove: { marginBottom: 6 },
  markBeside: { marginRight: 6 },
  message: { ...corvantiaTypography.Small, color: colorTokens.gray600, flexShrink: 1 },
  hintMessage: { color: colorTokens.purple600 },
})
