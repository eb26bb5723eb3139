/*
 * Reports the chosen minutes to analytics and dispatches the save for the chosen space. It doesn't
 * leave the screen itself: that happens in the form's `onSaved`, once the save has succeeded.
 */
import { useDispatch } from 'react-redux'
import { TrackSaveBufferTimeClicked } from 'app/analytics/hostToolEvents'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { saveSpaceBufferTime } from 'app/screens/HostCalendar/hostCalendarEventsSlice'
import {
  selectChosenSpace,
  selectChosenSpaceById,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'

/** `minutes` is null until they have loaded, and while a save is pending. */
export function BufferTimeSaveButton({ minutes }: { minutes: number | null }) {
  const dispatch = useDispatch()
  // Turns null into undefined for the analytics call.
  const hostId = useAppSelector(profilesSsoIdSelector) ?? undefined
  const spaceId = useAppSelector(selectChosenSpace)
  const space = useAppSelector(selectChosenSpaceById)

  const save = () => {
    // Compares with null, so that 0 minutes, a falsy number, could be saved too. The check also
    // narrows the type for the calls below.
    if (minutes === null) return
    TrackSaveBufferTimeClicked(hostId, space?._id, space?.metro, minutes)
    dispatch(saveSpaceBufferTime({ spaceId, minutes }))
  }
  return (
    <SaveAddButton
      disabled={minutes === null}
      onPress={save}
      actionTextStyle={minutes === null && { color: colorTokens.gray500 }}
    />
  )
}
