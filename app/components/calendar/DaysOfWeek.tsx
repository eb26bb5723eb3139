import { StyleSheet, Text, View } from 'react-native'
import { getCalendarNames, getFirstDayOfWeek } from 'app/i18n/calendarLocales'
import { FIXED_PLACE_SCALE } from 'app/theme/typography'
import { calendarTheme } from './calendarTheme'
import { useIsAuthorized, usePreferredLang } from './useCalendarUser'

/** The names of the weekdays above a calendar whose months leave them out. */
export function DaysOfWeek() {
  const locale = usePreferredLang()
  // The calendar below begins its weeks in the same way.
  const firstDay = getFirstDayOfWeek(useIsAuthorized() ? locale : undefined)
  const { dayNamesShort } = getCalendarNames()
  return (
    <View style={styles.row}>
      {[...dayNamesShort.slice(firstDay), ...dayNamesShort.slice(0, firstDay)].map((name) => (
        <Text
          key={name}
          numberOfLines={1}
          maxFontSizeMultiplier={FIXED_PLACE_SCALE}
          style={calendarTheme.dayName}
        >
          {name}
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingVertical: 12,
    paddingHorizontal: 24,
  },
})
