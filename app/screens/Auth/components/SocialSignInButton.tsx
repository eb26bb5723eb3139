/*
 * Draws one provider's button as an outlined row with an icon and a title, and leaves the action
 * wholly to the caller's `onPress`. It keeps no state and shows no progress.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text } from 'react-native'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  title: string
  /**
   * Rendered without props, so the component must bring its own size and colours.
   */
  Icon: ComponentType
  onPress: () => void
  testID?: string
}

export const SocialSignInButton = ({ title, Icon, onPress, testID }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <Icon />
    <Text style={styles.title}>{title}</Text>
  </TouchableOpacity>
)

const { borders, corvantiaHeadlines } = legacyTheme

/**
 * The height is a minimum and the title may shrink, so a long translation wraps and makes the
 * button taller instead of overflowing the row.
 */
const styles = StyleSheet.create({
  button: {
    ...borders.outlineDark,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  title: { ...corvantiaHeadlines.H6, flexShrink: 1 },
})
