import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { TrackBlockTimeSubmitted } from 'app/analytics/hostCalendarEvents'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { nowIn } from 'app/i18n/dates'
import { getDaysDifference } from 'app/i18n/timeUtils'
import {
  openBlockTime,
  resetCalendarEvents,
} from 'app/screens/HostCalendar/hostCalendarEventsSlice'
import {
  selectBlockTimeEvent,
  selectChosenSpace,
  selectChosenSpaceTimeZone,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { postCalendarEventRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Sends the form, which closes at once. */
export function HeaderSaveButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const spaceId = useAppSelector(selectChosenSpace)
  const timeZone = useAppSelector(selectChosenSpaceTimeZone)
  const { eventTitle, allDay, startDate, endDate } = useAppSelector(selectBlockTimeEvent)
  const isDisabled = !eventTitle

  // The next hour has moved on since the app's start, or the last form.
  const open = useEffectEvent(() => void dispatch(openBlockTime(spaceId, +nowIn(timeZone))))
  useEffect(() => {
    open()
    return () => void dispatch(resetCalendarEvents())
  }, [dispatch])

  const add = () => {
    dispatch(
      postCalendarEventRequest({
        spaceId,
        title: eventTitle,
        allDay,
        start: startDate,
        end: endDate,
      }),
    )
    TrackBlockTimeSubmitted(ssoId, {
      title: eventTitle,
      is_all_day: allDay,
      space_id: spaceId,
      count_days_blocked: getDaysDifference(startDate, endDate) + 1,
      block_start_time: startDate,
      block_end_time: endDate,
    })
    navigation.goBack()
  }
  return (
    <SaveAddButton
      isAddLabel
      disabled={isDisabled}
      onPress={add}
      actionTextStyle={isDisabled && { color: legacyTheme.colors.gray500 }}
    />
  )
}
