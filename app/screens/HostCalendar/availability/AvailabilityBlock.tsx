/*
 * Draws one row of the availability list: month, day and weekday on the left, the localized
 * availability on the right. It keeps no state and works from its two props alone.
 */
import { StyleSheet, Text, View } from 'react-native'
import { toDate, formatDateAs } from 'app/i18n/dates'
import type { AvailabilityDate } from 'app/screens/HostCalendar/calendarAvailabilitySlice'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { localizeAvailability } from './localizeAvailability'

/**
 * Comes to 10. A value of the form YYYY-MM-DDTHH:mm:ssZ is cut to its first ten characters, and
 * one that is a bare date passes unchanged. The date therefore has to come first in the string.
 */
const DATE_LENGTH = 'YYYY-MM-DD'.length

/** A date with its availability in the space's calendar. */
export function AvailabilityBlock({ date, availability }: AvailabilityDate) {
  // Without the time, which may fall on another day in the device's time zone.
  const day = toDate(date.slice(0, DATE_LENGTH))
  return (
    <View style={styles.box}>
      <View>
        <Text style={legacyTheme.corvantiaTypography.Medium}>{formatDateAs(day, 'MMM D')}</Text>
        <Text style={styles.weekday}>{formatDateAs(day, 'dddd')}</Text>
      </View>
      <Text style={legacyTheme.corvantiaTypography.Regular}>
        {localizeAvailability(availability)}
      </Text>
    </View>
  )
}

/**
 * Has to stand above the styles, which spread it as soon as the module loads.
 */
const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  weekday: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
