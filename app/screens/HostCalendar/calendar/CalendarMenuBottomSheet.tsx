import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { TrackConnectButtonPressed } from 'app/analytics/hostCalendarEvents'
import { TrackBufferTimeClicked } from 'app/analytics/hostToolEvents'
import { getBufferTimeEnabled } from 'app/analytics/remoteConfig'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { Navigate } from 'app/navigation/navigationService'
import { useGate } from 'app/platform/experiments/useExperiments'
import { selectIsExternalCalSynced } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { selectChosenSpaceById } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.hostCalendar.menu

export function CalendarMenuBottomSheet() {
  const hostId = useAppSelector(profilesSsoIdSelector) ?? undefined
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const space = useAppSelector(selectChosenSpaceById)
  const isSynced = useAppSelector(selectIsExternalCalSynced)
  const canSync = useGate('mobile_cal_sync')

  const openBufferTime = () => {
    TrackBufferTimeClicked(hostId, space?._id, space?.metro)
    Navigate('BufferTimeScreen')
  }
  const openSync = () => {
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

type RowProps = { icon: string; label: string; onPress: () => void; testID: string }

const MenuRow = ({ icon, label, onPress, testID }: RowProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={opacityTokens.active}
    hitSlop={10}
    onPress={() => closeGenericSheet(onPress)}
    style={styles.row}
    testID={resolveTestID(testID)}
  >
    <Icon name={icon} />
    <Text style={typography.body2}>{localized(label)}</Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 24 },
})
