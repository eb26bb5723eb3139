/*
 * Draws a bordered row with an icon, a title and a description that acts as a single button. The
 * handler passes through `usePressLock`, which is a hook and therefore has to be called on every
 * render, outside any condition.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  /**
   * The result may be anything, including a promise, so an async handler such as `shareLink` in
   * `ShareBoardScreen` fits.
   */
  onPress: () => unknown
  title?: string
  description: string
  Icon: ComponentType
  testID?: string
}

/** A way to share a board, and what it lets others do. */
export const InviteOption = ({ onPress, title = '', description, Icon, testID }: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    onPress={usePressLock(onPress)}
    style={styles.option}
    testID={testID}
  >
    <Icon />
    <View style={styles.texts}>
      <Text style={corvantiaTypography.Medium}>{title}</Text>
      <Text style={styles.description}>{description}</Text>
    </View>
  </TouchableOpacity>
)

const { corvantiaTypography } = legacyTheme

/**
 * The texts take the width beside the icon, so a long description wraps there.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
  },
  texts: { flex: 1, gap: 4 },
  description: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
})
