/*
 * Renders an icon and a localized label in a row, and lays extra styles over the plain ones when a
 * background is wanted.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { DravelHostV2Icon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** The badge for hosts of the marketplace's own programme. `pill` adds a background. */
export const DravelHostBadge = ({ pill = false }: { pill?: boolean }) => (
  <View style={[styles.badge, pill && styles.pill]}>
    <DravelHostV2Icon color={pill ? colorTokens.gray600 : colorTokens.gray900} />
    <Text style={[styles.label, pill && styles.pillLabel]}>
      {localized('components.host_badge.label')}
    </Text>
  </View>
)

/**
 * In a style array later entries win, so pillLabel replaces the typography of label. The text is
 * gray600 in both forms; only the icon differs, gray900 when plain and gray600 in the pill.
 */
const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pill: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray200,
  },
  label: { ...typography.body1, color: colorTokens.gray600 },
  pillLabel: { ...typography.body1M, color: colorTokens.gray600 },
})
