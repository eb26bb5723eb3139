/*
 * Shows the entries of one day under a heading with the opening hours, and tells whether they are
 * being refreshed or could not be loaded. The day comes from `useEventListDetails` and stays the
 * same while the screen is mounted. `load` requests the day's month and the opening hours, and the
 * results come back through the store. A request marks the month as stale and a success clears
 * that mark, so earlier entries remain visible in the meantime.
 */
import { useCallback } from 'react'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { getEntryKind } from 'app/screens/HostCalendar/calendarDots'
import { monthKey, type HostCalendarEvent } from 'app/screens/HostCalendar/calendarEvent'
import {
  selectChosenSpace,
  selectGetCalendarEventStatus,
  selectHasMonthFailed,
  selectLoadedMonths,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import {
  getCalendarEventsRequest,
  getOpHoursRequest,
} from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EventListItem } from './EventListItem'
import { useBlockedDays } from './useBlockedDays'
import { useEventListDetails } from './useEventListDetails'

const ids = testIDs.screens.hostCalendar.eventList

/** A booking that no longer takes any time, such as a cancelled one, isn't listed. */
const isShown = ({ booking_id, booking_obj_state }: HostCalendarEvent) =>
  !booking_id || !!getEntryKind(booking_obj_state)

/** The calendar entries of the selected day. */
export function EventListScreen() {
  const locale = useUserLocale()
  const dispatch = useDispatch()
  const { selectedDateEvents, selectedHostCalDay, operatingHours } = useEventListDetails()
  // Filtered before any other use, so that the texts for blocks, the list and the count in the
  // footer all refer to the same entries.
  const events = selectedDateEvents.events?.filter(isShown)
  // Texts by group id, for blocks only: bookings and buffers are left out.
  const blockedDays = useBlockedDays(selectedHostCalDay, events)
  // "2025-03-05" gives the year 2025 and the month 3, counted from 1. The conversion to numbers
  // also drops the leading zero, which keys such as "3-2025" don't have.
  const [year, month] = selectedHostCalDay.split('-').map(Number)
  const spaceId = useAppSelector(selectChosenSpace)
  // The selector is created anew on each render. Its result is a boolean, compared by value, so
  // this alone causes no further renders.
  const hasFailed = useAppSelector(selectHasMonthFailed({ month, year }))
  // False from the moment a refetch starts, even if earlier entries are there, and still false
  // after it fails: only a success removes the stale mark.
  const isUpToDate = useAppSelector(selectLoadedMonths).includes(monthKey({ month, year }))
  // This flag is shared by the requests for all months. After a failure for this month it is false
  // and `hasFailed` is true, so the band disappears and the failure is shown. A retry sets it
  // again while `hasFailed` stays true until a success, so both are visible then.
  const isLoading = useAppSelector(selectGetCalendarEventStatus)
  // The response for another month ends `isLoading`, too.
  const isRefreshing = !isUpToDate && (isLoading || !hasFailed)
  // Serves both the focus hook and the retry button. Memoized so that the hook gets the same
  // function after renders that come from store updates; month and year are numbers, so they
  // compare equal each time.
  const load = useCallback(() => {
    // Both values are passed explicitly, because the reducer would otherwise fall back to the
    // active month of the calendar, which may differ from the month of this day.
    dispatch(getCalendarEventsRequest({ month, year }))
    dispatch(getOpHoursRequest({ spaceId }))
  }, [dispatch, month, year, spaceId])
  useOnScreenFocus(load)
  // The text for an empty day needs a month that is up to date and hasn't failed; otherwise a day
  // whose entries are still unknown would look free. The first entry gets no divider, since the
  // header already ends in a border.
  return (
    <View style={styles.screen}>
      {isRefreshing && (
        <Text role="status" style={styles.refreshing}>
          {localized('host_calendar.text.refreshing')}
        </Text>
      )}
      <View style={styles.header}>
        <Text
          role="heading"
          aria-level={1}
          style={corvantiaHeadlines.H3}
          testID={resolveTestID(ids.selectedDateTitle)}
        >
          {localizeCommonDateString(selectedHostCalDay, locale)}
        </Text>
        {!!operatingHours && (
          <Text style={styles.hours} testID={resolveTestID(ids.operatingHoursLabel)}>
            {operatingHours}
          </Text>
        )}
      </View>
      <FlatList
        data={events}
        keyExtractor={({ _id }) => _id}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.entries}
        ListEmptyComponent={
          isUpToDate && !hasFailed ? (
            <Text style={styles.empty}>{localized('host_calendar.event_list.empty')}</Text>
          ) : null
        }
        renderItem={({ item, index }) => (
          <EventListItem
            event={item}
            day={selectedHostCalDay}
            bookingId={item.booking_id}
            blockedDays={blockedDays[item.group_id]}
            hideDivider={index === 0}
          />
        )}
        ListFooterComponent={<RemovalShield count={events?.length ?? 0} />}
        ListFooterComponentStyle={styles.overEntries}
      />
      {hasFailed && <LoadFailure onRetry={load} isRetrying={isRefreshing} />}
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `overEntries` stretches the footer over the list's content. With `box-none` the footer's own
 * area lets touches through to the entries, while its children can still receive them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  refreshing: {
    ...corvantiaTypography.Small,
    // Above the heading: a button that moves as the band comes or goes would be missed, or another one pressed.
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colorTokens.gray200,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
  header: {
    gap: 8,
    paddingTop: 32,
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  hours: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  // No higher than its entries: what follows is always in view.
  list: { flexGrow: 0 },
  entries: { paddingHorizontal: 16, paddingBottom: 24 },
  // In the list, where a finger can still scroll it.
  overEntries: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  empty: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginTop: 24 },
})
