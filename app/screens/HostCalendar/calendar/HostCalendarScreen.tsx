/*
 * Puts the host's calendar together: the space selector, the list of months, the legend and the
 * question about availability. The spaces are loaded first, and until one is chosen the screen
 * shows a loader or a failure with a retry. The chosen space then drives the request for its
 * synced calendar. On each focus the screen also reports a view and, behind a gate, starts the
 * check whether the host has to confirm dates; the answer arrives through the store and a subject.
 */
import { Portal } from '@gorhom/portal'
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { useSubject } from 'app/basics/useSubject'
import { Divider } from 'app/components/layout/Divider'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { Separator } from 'app/components/layout/Separator'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useGate } from 'app/platform/experiments/useExperiments'
import { ConfirmAvailMiniModal } from 'app/screens/HostCalendar/availability/ConfirmAvailMiniModal'
import {
  selectConfirmationNeeded,
  selectDates,
  selectMiniModalDismissed,
} from 'app/screens/HostCalendar/calendarAvailabilitySelectors'
import { checkCalendarConfirmation } from 'app/screens/HostCalendar/calendarAvailabilitySlice'
import { fetchedSyncedCalData } from 'app/screens/HostCalendar/connectCalendarSlice'
import type { HostCalendarParams } from 'app/screens/HostCalendar/hostCalendarParams'
import {
  selectChosenSpaceById,
  selectHaveCalendarSpacesFailed,
  selectSpaces,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import {
  getSpacesIdle,
  getSpacesRequest,
  postChoseSpace,
} from 'app/screens/HostCalendar/hostCalendarSlice'
import { ConfirmAvailMiniModalSubject$ } from 'app/screens/HostCalendar/hostCalendarSubjects'
import { pickSpace } from 'app/screens/HostCalendar/hostCalendarWorkers'
import { CalendarSyncToolTip } from 'app/screens/HostCalendar/sync/CalendarSyncToolTip'
import { useSyncSheet } from 'app/screens/HostCalendar/sync/useSyncSheet'
import { addOSTrigger } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { HostCalendarList } from './HostCalendarList'
import { LegendLabel } from './LegendLabel'
import { SpaceListBottomSheet } from './SpaceListBottomSheet'
import { SpaceSelector } from './SpaceSelector'

/** A host's calendar of one space. */
export function HostCalendarScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<Partial<HostCalendarParams>, 'HostCalendarScreen'>>()
  // Makes the check ignore the stored time at which the question was last shown.
  const bypassTimestamps = params?.showAvailability ?? false
  const { openBottomSheet } = useBottomSheet()
  const ssoId = useAppSelector(ssoIdSelector)
  const spaces = useAppSelector(selectSpaces)
  const space = useAppSelector(selectChosenSpaceById)
  const haveSpacesFailed = useAppSelector(selectHaveCalendarSpacesFailed)
  const isConfirmationNeeded = useAppSelector(selectConfirmationNeeded)
  const isMiniModalDismissed = useAppSelector(selectMiniModalDismissed)
  // The check may have run in the inbox, before the first visit here.
  const [isMiniModalShown, setIsMiniModalShown] = useState(useAppSelector(selectDates).length > 0)
  const asksForAvailability = useGate('host_confirm_availability_modal')
  const canSync = useGate('mobile_cal_sync')
  const spaceId = space?._id
  // Loaded spaces aren't enough: this is true only once the chosen id belongs to one of them.
  const isReady = !!space

  const loadSpaces = useCallback(() => {
    dispatch(getSpacesRequest())
    dispatch(getSpacesIdle())
  }, [dispatch])
  // The question may come before the spaces have loaded, while its modal is not mounted yet.
  useSubject(ConfirmAvailMiniModalSubject$, ({ action }) => setIsMiniModalShown(action === 'show'))

  useFocusEffect(
    useCallback(() => {
      // Coming back to the screen dispatches this again, but the worker returns early after the
      // first successful check, so the server isn't asked each time.
      if (asksForAvailability && ssoId) {
        dispatch(checkCalendarConfirmation({ ssoId, bypassTimestamps }))
      }
    }, [dispatch, asksForAvailability, ssoId, bypassTimestamps]),
  )
  useFocusEffect(
    useCallback(() => {
      ScreenAnalytics('Host Calendar')
      void addOSTrigger('screen', 'Host Calendar')
    }, []),
  )
  useFocusEffect(
    useCallback(() => {
      // A focus with a space already chosen loads nothing. When the space arrives while the screen
      // is focused, the callback changes and runs once more, without a request.
      if (!isReady) loadSpaces()
    }, [isReady, loadSpaces]),
  )
  // Covers a mount without focus, in which the focus effect above doesn't run. A focused mount is
  // left to that effect, so the spaces aren't requested twice.
  useEffect(() => {
    // The header's buttons work before this screen has mounted, and the screens that they open need the spaces.
    if (!navigation.isFocused()) loadSpaces()
  }, [navigation, loadSpaces])
  useSyncSheet(isReady && canSync)

  // A link may have chosen a space that isn't the host's.
  useEffect(() => {
    // An empty list is skipped, as there is nothing to pick from. Once the choice matches a space,
    // `isReady` turns true and the effect has no more to do.
    if (!isReady && spaces.length) dispatch(postChoseSpace({ spaceId: pickSpace(spaces) }))
  }, [dispatch, isReady, spaces])
  // Depends on the id and not on the space object, so a refreshed list with the same space doesn't
  // request the connection again, while a switch to another space does.
  useEffect(() => {
    if (canSync && spaceId) dispatch(fetchedSyncedCalData({ spaceId }))
  }, [dispatch, canSync, spaceId])

  // The sheet opens at once with the spaces that the store already has, and the list updates when
  // the answer arrives.
  const openSpaces = () => {
    openBottomSheet(BottomSheetNames.SpaceList)
    // The host may have added one since.
    dispatch(getSpacesRequest())
  }

  // This return has to stay below all hooks, which must run in the same order on each render. The
  // failure shows only while there is no space, so a refresh that fails later leaves the calendar
  // on screen.
  if (!space) {
    if (haveSpacesFailed) return <LoadFailure onRetry={loadSpaces} style={styles.failure} />
    return <ScreenLoader />
  }
  return (
    <View style={styles.screen}>
      <CalendarSyncToolTip />
      <Text role="heading" aria-level={1} style={styles.title}>
        {localized('host_calendar.text.title')}
      </Text>
      <Separator size={24} />
      <SpaceSelector
        space={space}
        showCarat
        onSelect={openSpaces}
        containerStyle={styles.selector}
      />
      <Divider variant="extraSmall" style={styles.line} />
      <HostCalendarList />
      <LegendLabel />
      {asksForAvailability && isConfirmationNeeded && !isMiniModalDismissed && (
        <ConfirmAvailMiniModal isShown={isMiniModalShown} />
      )}
      <Portal>
        <SpaceListBottomSheet />
      </Portal>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  failure: { flex: 1, justifyContent: 'center', backgroundColor: colorTokens.baseWhite },
  title: { ...legacyTheme.corvantiaHeadlines.H3, marginHorizontal: 16 },
  selector: { padding: 16 },
  line: { marginVertical: 0 },
})
