/*
 * Lays out an icon and a one-line title as a pressable row; presses pass through `usePressLock` on
 * their way to `onPress`.
 */
import type { ComponentType } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { usePressLock } from './usePressLock'

type ActionButtonProps = {
  Icon: ComponentType
  title: string
  /**
   * The result may be anything, so an async handler fits as well.
   */
  onPress: () => unknown
  /**
   * Ends up on the title, not on the pressable row.
   */
  testID?: string
  disabled?: boolean
}

/** A row of a menu. */
export const ActionButton = ({
  Icon,
  title,
  onPress,
  testID,
  disabled = false,
}: ActionButtonProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    disabled={disabled}
    onPress={usePressLock(onPress)}
    style={styles.row}
  >
    <View style={styles.icon}>
      <Icon />
    </View>
    <Text numberOfLines={1} style={styles.title} testID={resolveTestID(testID)}>
      {title}
    </Text>
  </TouchableOpacity>
)

/**
 * `flexShrink` lets a long title give way and be cut to one line instead of running past the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
  // Some icons are narrower than others.
  icon: { width: 24, alignItems: 'center' },
  title: { ...legacyTheme.corvantiaTypography.Regular, flexShrink: 1 },
})
