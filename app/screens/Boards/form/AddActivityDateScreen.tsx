/*
 * Shows a calendar with the form's current activity date selected. A tap on a day writes that day
 * to the form and leaves the screen at once, so there is no separate step to confirm.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { DaysOfWeek } from 'app/components/calendar/DaysOfWeek'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { formatScheduleForDate } from 'app/i18n/timeUtils'
import { useBoardForm } from './useBoardForm'

export function AddActivityDateScreen() {
  const navigation = useNavigation()
  const { values, updateValues } = useBoardForm()
  return (
    <ScreenContainer edges={[]}>
      <DaysOfWeek />
      <Divider style={styles.line} />
      <CalendarDateAndTime
        showDayNames={false}
        calendarSelectedDay={formatScheduleForDate(values.activityDate)}
        onCalendarDayPress={({ day, month, year }) => {
          // The date is kept as plain year, month and day, the same shape that
          // `formatScheduleForDate` gets above to mark the selected day.
          updateValues({ activityDate: { year, month, day } })
          navigation.goBack()
        }}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ line: { marginBottom: 0 } })
