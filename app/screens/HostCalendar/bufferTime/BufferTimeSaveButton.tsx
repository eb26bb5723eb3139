import { useDispatch } from 'react-redux'
import { TrackSaveBufferTimeClicked } from 'app/analytics/hostToolEvents'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { saveSpaceBufferTime } from 'app/screens/HostCalendar/hostCalendarEventsSlice'
import {
  selectBufferTimeEvent,
  selectChosenSpaceById,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

export function BufferTimeSaveButton() {
  const dispatch = useDispatch()
  const hostId = useAppSelector(profilesSsoIdSelector) ?? undefined
  const space = useAppSelector(selectChosenSpaceById)
  const { selectedBufferTime, isLoading, isSaving } = useAppSelector(selectBufferTimeEvent)
  const isDisabled = isLoading || isSaving || selectedBufferTime === null

  const save = () => {
    TrackSaveBufferTimeClicked(hostId, space?._id, space?.metro, selectedBufferTime ?? 0)
    dispatch(saveSpaceBufferTime())
  }
  return (
    <SaveAddButton
      disabled={isDisabled}
      onPress={save}
      actionTextStyle={isDisabled && { color: legacyTheme.colors.gray500 }}
    />
  )
}
