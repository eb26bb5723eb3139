import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { DaysOfWeek } from 'app/components/calendar/DaysOfWeek'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { formatScheduleForDate } from 'app/i18n/timeUtils'
import { selectBoardActivityDate } from 'app/screens/Boards/boardFormSelectors'
import { changeBoardActivityDate } from 'app/records/boards/boardFormSlice'
import { useBoardForm, useFormBoardId } from './useBoardForm'

export function AddActivityDateScreen() {
  const dispatch = useDispatch()
  const externalId = useFormBoardId()
  const navigation = useNavigation()
  const date = useBoardForm(selectBoardActivityDate)
  return (
    <ScreenContainer edges={[]}>
      <DaysOfWeek />
      <Divider style={styles.line} />
      <CalendarDateAndTime
        showDayNames={false}
        calendarSelectedDay={formatScheduleForDate(date)}
        onCalendarDayPress={({ day, month, year }) => {
          dispatch(changeBoardActivityDate({ externalId, value: { day, month, year } }))
          navigation.goBack()
        }}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({ line: { marginBottom: 0 } })
