import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { formatScheduleForDate } from 'app/i18n/timeUtils'
import { selectBoardActivityDate } from 'app/screens/Boards/boardFormSelectors'
import { changeBoardActivityDate } from 'app/screens/Boards/boardFormSlice'
import { useAppSelector } from 'app/session/useAppSelector'

export function AddActivityDateScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const date = useAppSelector(selectBoardActivityDate)
  return (
    <CalendarDateAndTime
      calendarSelectedDay={formatScheduleForDate(date)}
      onCalendarDayPress={({ day, month, year }) => {
        dispatch(changeBoardActivityDate({ day, month, year }))
        navigation.goBack()
      }}
    />
  )
}
