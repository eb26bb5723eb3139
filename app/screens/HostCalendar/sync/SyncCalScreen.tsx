/*
 * Lets the host pick one calendar of the authorised account and connects it to a space. The space
 * id and the authorisation code come with the route, and with both the effect asks the store to
 * load the calendars. The selection stays local until the button sends it. The result arrives
 * through a subject and not from the dispatch, and any result is tracked and ends the flow.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import {
  analyticsCalSyncCurrentStep as steps,
  analyticsSyncedCalType,
  TrackSyncCompleted,
  TrackSyncContinueButtonPressed,
  TrackSyncFailed,
} from 'app/analytics/hostCalendarEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useSubjectWhileFocused } from 'app/navigation/useSubjectWhileFocused'
import {
  selectCronofyCals,
  selectIsSyncingCal,
} from 'app/screens/HostCalendar/connectCalendarSelectors'
import { initCalSelection, syncCalendar } from 'app/screens/HostCalendar/connectCalendarSlice'
import type { HostCalendarParams } from 'app/screens/HostCalendar/hostCalendarParams'
import { postChoseSpace } from 'app/screens/HostCalendar/hostCalendarSlice'
import { SyncCalResultSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { calSyncResult } from 'app/screens/HostCalendar/syncedCalendar'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { CronofyCalSelectionList } from './CronofyCalSelectionList'
import { SyncFrame } from './SyncFrame'
import { useLeaveSync } from './useLeaveSync'

const texts = 'host_calendar.sync.cal_selection'

/** Opens when the host returns from the calendar service, to choose one of the account's calendars. */
export function SyncCalScreen() {
  const dispatch = useDispatch()
  const leave = useLeaveSync()
  const { params } = useRoute<RouteProp<Partial<HostCalendarParams>, 'SyncCalScreen'>>()
  // The params are typed as partial and may be missing altogether, hence the default object and
  // the checks before each use.
  const { spaceId, cronofyAuthCode: authCode } = params ?? {}
  const ssoId = useAppSelector(ssoIdSelector) ?? undefined
  const calendars = useAppSelector(selectCronofyCals)
  const isSyncing = useAppSelector(selectIsSyncingCal)
  // Starts undefined, which keeps the button disabled until the host picks a calendar.
  const [selectedCalId, setSelectedCalId] = useState<string>()

  // Needs both values, and runs again if a new link brings another code while the screen is open.
  useEffect(() => {
    if (!spaceId || !authCode) return
    // The space is made the chosen one before its calendars are requested, so later steps that
    // read the chosen space agree with this one.
    dispatch(postChoseSpace({ spaceId }))
    dispatch(initCalSelection({ spaceId, authCode }))
  }, [dispatch, spaceId, authCode])

  // A failure leaves the screen as well: `leave(false)` closes the steps, while `leave(true)` goes
  // on to open `SyncedCalScreen`.
  useSubjectWhileFocused(SyncCalResultSubject$, (result) => {
    const isConnected = result === calSyncResult.success
    if (isConnected) TrackSyncCompleted(ssoId, analyticsSyncedCalType.External)
    else TrackSyncFailed(ssoId, steps.SelectCalendar, result)
    // Comes last, because leaving takes the focus from this screen.
    leave(isConnected)
  })

  // The disabled button already covers a missing calendar, but not a missing `spaceId`, so both
  // are checked. The press is tracked either way.
  const handleSyncCal = () => {
    TrackSyncContinueButtonPressed(ssoId, steps.SelectCalendar)
    if (spaceId && selectedCalId) dispatch(syncCalendar({ spaceId, selectedCalId }))
  }
  // An empty list counts as still loading and shows the spinner instead of the radio group.
  return (
    <SyncFrame
      title={localized(`${texts}.title`)}
      overview={localized(`${texts}.overview`)}
      button={
        <PrimaryButton
          disabled={!selectedCalId}
          loading={isSyncing}
          spinnerColor={colorTokens.baseWhite}
          containerStyle={styles.sync}
          onPress={handleSyncCal}
          testID={resolveTestID(testIDs.screens.hostCalendar.syncCal.syncBtn)}
        >
          {localized(`${texts}.sync_button`)}
        </PrimaryButton>
      }
    >
      {calendars.length ? (
        <CronofyCalSelectionList
          calendars={calendars}
          selectedCalId={selectedCalId}
          onChange={setSelectedCalId}
        />
      ) : (
        <Spinner style={styles.spinner} />
      )}
    </SyncFrame>
  )
}

/**
 * `flex: 1` on the spinner works because the scroll content of `SyncFrame` has `flexGrow: 1`, so
 * there is height left to fill.
 */
const styles = StyleSheet.create({
  sync: { backgroundColor: colorTokens.purple600 },
  spinner: { flex: 1 },
})
