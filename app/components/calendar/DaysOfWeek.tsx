import { StyleSheet } from 'react-native'
import { getCalendarNames, getFirstDayOfWeek } from 'app/i18n/calendarLocales'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useIsAuthorized } from './useIsAuthorized'
import { WeekdayNames } from './WeekdayNames'

/** The weekdays above a calendar whose months leave them out, as short names or as letters. */
export function DaysOfWeek({ as = 'dayNamesShort' }: { as?: 'dayNamesShort' | 'dayLetters' }) {
  const locale = useUserLocale()
  // The same as in the calendar below.
  const firstDay = getFirstDayOfWeek(useIsAuthorized() ? locale : undefined)
  return <WeekdayNames names={getCalendarNames()[as]} firstDay={firstDay} style={styles.row} />
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingVertical: 12,
    paddingHorizontal: 24,
  },
})
