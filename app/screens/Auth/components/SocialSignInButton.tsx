import type { ComponentType } from 'react'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

type Properties = {
  title: string
  Icon: ComponentType
  onPress: () => void
  testID?: string
}

export const SocialSignInButton = ({ title, Icon, onPress, testID }: Properties) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacity.active}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <Icon />
    <Text style={styles.title}>{title}</Text>
  </TouchableOpacity>
)

const { borders, borderRadius, colors, corvantiaHeadlines, opacity } = legacyTheme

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
    borderRadius: borderRadius.label,
    backgroundColor: colors.white,
  },
  title: { ...corvantiaHeadlines.H6, flexShrink: 1 },
})
