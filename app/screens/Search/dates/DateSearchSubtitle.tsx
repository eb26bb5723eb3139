/*
 * Renders the centred line with a calendar icon that heads the date search panels.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

export const DateSearchSubtitle = () => (
  <View style={styles.row}>
    <Icon name="CalendarDates20" color={colorTokens.purple600} />
    <Text style={styles.text}>{localized('screens.search_date_time.subtitle')}</Text>
  </View>
)

/**
 * `flexShrink` lets a long translation wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  text: { ...typography.body1Long, flexShrink: 1 },
})
