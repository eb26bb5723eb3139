/*
 * Renders the rows of the calendar's menu and decides where each one leads. Blocking time is
 * offered in each case, the buffer time depends on remote config, and the calendar sync depends on
 * a gate. The sync row reads the connection from the store, and its label and its target both
 * follow from that state.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { TrackConnectButtonPressed } from 'app/analytics/hostCalendarEvents'
import { TrackBufferTimeClicked } from 'app/analytics/hostToolEvents'
import { getBufferTimeEnabled } from 'app/analytics/remoteConfig'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { useGate } from 'app/platform/experiments/useExperiments'
import {
  selectIsExternalCalSynced,
  selectSyncedCalendar,
} from 'app/screens/HostCalendar/connectCalendarSelectors'
import { fetchedSyncedCalData } from 'app/screens/HostCalendar/connectCalendarSlice'
import { selectChosenSpaceById } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { MenuRow } from './MenuRow'

const ids = testIDs.screens.hostCalendar.menu

export function CalendarMenuBottomSheet() {
  const dispatch = useDispatch()
  const hostId = useAppSelector(profilesSsoIdSelector) ?? undefined
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const space = useAppSelector(selectChosenSpaceById)
  const isSynced = useAppSelector(selectIsExternalCalSynced)
  // Undefined stands for "not loaded yet", which `isSynced` alone can't tell from "loaded, but not
  // connected".
  const isSyncLoaded = useAppSelector(selectSyncedCalendar) !== undefined
  const canSync = useGate('mobile_cal_sync')
  const spaceId = space?._id

  // Retries if the connection failed to load with the calendar. Otherwise the menu would offer to connect again.
  useEffect(() => {
    // The request needs the gate, a space and a connection that is still undefined. Once the
    // result arrives, the effect runs again and does nothing. A failure that leaves it undefined
    // changes no dependency, so the request doesn't loop.
    if (canSync && spaceId && !isSyncLoaded) dispatch(fetchedSyncedCalData({ spaceId }))
  }, [dispatch, canSync, spaceId, isSyncLoaded])

  const openBufferTime = () => {
    TrackBufferTimeClicked(hostId, space?._id, space?.metro)
    Navigate('BufferTimeScreen')
  }
  const openSync = () => {
    // Only a host without a synced calendar is counted as pressing "connect", so this return has
    // to come before the tracking.
    if (isSynced) return Navigate('SyncedCalScreen')
    TrackConnectButtonPressed(ssoId)
    Navigate('ConnectCalScreen')
  }
  return (
    <>
      <MenuRow
        icon="CalendarX24"
        label="host_calendar.add_event.title"
        onPress={() => Navigate('BlockTimeScreen')}
        testID={ids.blockTimeButton}
      />
      {getBufferTimeEnabled() && (
        <MenuRow
          icon="BufferTime24"
          label="host_calendar.buffer_time.title"
          onPress={openBufferTime}
          testID={ids.bufferTimeButton}
        />
      )}
      {canSync && (
        <MenuRow
          icon="CalendarDates24"
          label={`host_calendar.sync.${isSynced ? 'synced' : 'connect'}_label`}
          onPress={openSync}
          testID={ids.calendarSyncButton}
        />
      )}
    </>
  )
}
