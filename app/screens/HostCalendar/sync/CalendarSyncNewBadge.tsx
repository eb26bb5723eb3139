/*
 * Draws a small green pill with a localized label, which the introduction sheet and the tooltip of
 * the calendar sync both place above their titles, so a change here shows in both.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

export const CalendarSyncNewBadge = () => (
  <View style={styles.pill}>
    <Text style={styles.text}>{localized('host_calendar.sync.nux.new_badge')}</Text>
  </View>
)

const styles = StyleSheet.create({
  pill: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded2,
    backgroundColor: colorTokens.green900,
  },
  text: { ...typography.body1M, color: colorTokens.baseWhite },
})
