/*
 * Reads the block by its form key, sends it, reports it to analytics and leaves the screen, in
 * that order and without awaiting a result. Start and end are the derived dates, so an all-day
 * block is sent with the midnights of its first and last day.
 */
import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { TrackBlockTimeSubmitted } from 'app/analytics/hostCalendarEvents'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { getDaysDifference } from 'app/i18n/timeUtils'
import { postCalendarEventRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { useBlock } from './useBlock'

type Props = { form: FormKey; onSubmit: () => void }

/** Submits the form, which closes without waiting for the response. */
export function HeaderSaveButton({ form, onSubmit }: Props) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const { block, spaceId } = useBlock(form)
  const { eventTitle, allDay, startDate, endDate } = block
  // The title starts out empty, so a new form can't be saved until something is typed.
  const isDisabled = !eventTitle

  const add = () => {
    dispatch(
      postCalendarEventRequest({
        form,
        spaceId,
        title: eventTitle,
        allDay,
        start: startDate,
        end: endDate,
      }),
    )
    // The day count includes both ends: all day from the 5th to the 7th is a difference of 2, and
    // thus 3 days.
    TrackBlockTimeSubmitted(ssoId, {
      title: eventTitle,
      is_all_day: allDay,
      space_id: spaceId,
      count_days_blocked: getDaysDifference(startDate, endDate) + 1,
      block_start_time: startDate,
      block_end_time: endDate,
    })
    // The form is told first, while its screen is still there to take the state change.
    onSubmit()
    navigation.goBack()
  }
  return (
    <SaveAddButton
      isAddLabel
      disabled={isDisabled}
      onPress={add}
      actionTextStyle={isDisabled && { color: colorTokens.gray500 }}
    />
  )
}
