/*
 * Shows the calendar connected to the chosen space, with its name, the time of the last sync, a
 * refresh link and a menu to disconnect it. All data comes from the store, and a spinner replaces
 * the card while there is no calendar or one is being disconnected. Refresh starts polling in the
 * store, which this screen has to stop when it closes. The disconnect itself is dispatched from
 * the sheets that the menu opens, and its result comes back through a subject.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IconButton } from 'app/components/buttons/IconButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { useClock } from 'app/components/calendar/useClock'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { isValid, toDate, formatTimeAgo } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { useSubjectWhileFocused } from 'app/navigation/useSubjectWhileFocused'
import { menuSheet } from 'app/screens/HostCalendar/calendar/menuSheet'
import {
  selectIsDisconnectingCal,
  selectIsRefreshing,
  selectSyncedCalendar,
} from 'app/screens/HostCalendar/connectCalendarSelectors'
import {
  clearTempStates,
  startCalendarRefreshPolling,
  stopCalendarRefreshPolling,
} from 'app/screens/HostCalendar/connectCalendarSlice'
import { selectChosenSpace } from 'app/screens/HostCalendar/hostCalendarSelectors'
import { DisconnectSyncedCalResultSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { calSyncResult } from 'app/screens/HostCalendar/syncedCalendar'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { DisconnectCalBottomSheet } from './DisconnectCalBottomSheet'
import { SyncFrame } from './SyncFrame'

const ids = testIDs.screens.hostCalendar.syncedCal

/** An invalid time counts as now. */
const timeAgo = (time: string) => formatTimeAgo(time && isValid(toDate(time)) ? time : new Date())

/** The external calendar that is connected to the space. */
export function SyncedCalScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { openCalSyncGuide } = useLinking()
  // The chosen space, not the `selectSpaceId` of the connection flow. The steps that connect a
  // calendar dispatch `postChoseSpace` first, so this is their space when they lead here.
  const spaceId = useAppSelector(selectChosenSpace)
  // May be missing, so each use below is guarded.
  const calendar = useAppSelector(selectSyncedCalendar)
  const isRefreshing = useAppSelector(selectIsRefreshing)
  const isDisconnecting = useAppSelector(selectIsDisconnectingCal)
  // Empty while there is no calendar, when the card isn't drawn either. `convertSyncedCalendar`
  // turns a missing time into an empty string, which `timeAgo` then counts as now.
  const syncedAgo = useClock(() => (calendar ? timeAgo(calendar.syncedLast) : ''))

  // Only a success leaves the screen. After any other result the host stays here, and the card
  // returns once `isDisconnecting` is false.
  useSubjectWhileFocused(DisconnectSyncedCalResultSubject$, (result) => {
    if (result === calSyncResult.success) navigation.goBack()
  })
  // The effect does nothing on mount and only returns a cleanup. `dispatch` keeps its identity, so
  // the cleanup runs when the screen unmounts and not between renders.
  useEffect(
    () => () => {
      // Ends the polling that the refresh link may have started, which nothing else in this
      // component does.
      dispatch(stopCalendarRefreshPolling())
      // Follows the stop, so that the temporary state is cleared after polling has been told to
      // end.
      dispatch(clearTempStates())
    },
    [dispatch],
  )

  // No `button` is passed, so `SyncFrame` draws no footer and the link to the guide sits in the
  // text instead. The name uses `||` and not `??`, because `convertSyncedCalendar` gives an empty
  // string for a missing name, and only `||` then falls back to `profileName`. While a refresh
  // runs, the spinner takes the place of the link, so a second refresh can't be started from here.
  return (
    <SyncFrame title={localized('host_calendar.sync.synced_label')}>
      <Text style={styles.text}>
        {`${localized('host_calendar.sync.add_external.overview')} `}
        <Text
          role="link"
          onPress={openCalSyncGuide}
          style={styles.link}
          testID={resolveTestID(ids.learnMoreBtn)}
        >
          {localized('common.learn_more')}
        </Text>
      </Text>
      {isDisconnecting || !calendar ? (
        <Spinner style={styles.spinner} />
      ) : (
        <View style={styles.card}>
          <IconButton
            aria-label={localized('host_calendar.disconnect_menu.title')}
            onPress={() =>
              openGenericSheet(
                <DisconnectCalBottomSheet spaceId={spaceId} />,
                menuSheet('host_calendar.disconnect_menu.title'),
              )
            }
            style={styles.menu}
            testID={resolveTestID(ids.disconnectMenu)}
          >
            <Icon name="MoreHorizontal24" />
          </IconButton>
          <Text style={styles.name}>{calendar.calendarName || calendar.profileName}</Text>
          <View style={styles.row}>
            <Text style={styles.time}>{syncedAgo}</Text>
            {isRefreshing ? (
              <Spinner style={styles.refreshing} />
            ) : (
              <LinkButton
                highlighted={false}
                textStyle={styles.refresh}
                onPress={() => dispatch(startCalendarRefreshPolling({ spaceId }))}
                testID={resolveTestID(ids.refreshBtn)}
              >
                {localized('host_calendar.sync.synced_cal.refresh_button')}
              </LinkButton>
            )}
          </View>
        </View>
      )}
    </SyncFrame>
  )
}

/**
 * The menu button is positioned absolutely in the corner of the card and takes no room in the
 * layout, so `name` keeps a right margin of 48 to stop a long name from running under it. A
 * `scale` changes only what is drawn: the refresh spinner still takes up 12 by 12 but is drawn at
 * 0.6 of that, about 7.
 */
const styles = StyleSheet.create({
  text: { ...typography.body2Long, color: colorTokens.gray600 },
  link: { textDecorationLine: 'underline' },
  spinner: { marginTop: 80 },
  card: {
    marginTop: 32,
    padding: 20,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
  },
  menu: { position: 'absolute', top: 20, right: 20, zIndex: 1 },
  name: { ...typography.body2M, marginRight: 48 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 8 },
  time: { ...typography.caption2, color: colorTokens.gray600 },
  refreshing: {
    width: 12,
    height: 12,
    marginLeft: 6,
    alignSelf: 'flex-start',
    transform: [{ scale: 0.6 }],
  },
  refresh: {
    ...typography.caption2,
    color: colorTokens.gray600,
    textDecorationLine: 'underline',
  },
})
