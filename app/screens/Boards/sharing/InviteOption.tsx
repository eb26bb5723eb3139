import type { ComponentType } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { legacyTheme } from 'app/theme/legacyTheme'

type Properties = {
  onPress: () => unknown
  title?: string
  description: string
  Icon: ComponentType
  testID?: string
}

/** A way to share a board, and what it lets others do. */
export const InviteOption = ({ onPress, title = '', description, Icon, testID }: Properties) => (
  <TouchableOpacity
    role="button"
    activeOpacity={legacyTheme.opacity.active}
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

const { borderRadius, colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.gray300,
    borderRadius: borderRadius.regular,
  },
  texts: { flex: 1, gap: 4 },
  description: { ...corvantiaTypography.Small, color: colors.gray600 },
})
