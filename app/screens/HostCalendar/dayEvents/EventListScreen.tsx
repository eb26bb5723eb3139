import { FlatList, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import type { HostCalendarEvent } from 'app/screens/HostCalendar/calendarEvent'
import {
  selectGetCalendarEventStatus,
  selectIsMonthLoaded,
  selectHasMonthFailed,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { getCalendarEventsRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EventListItem } from './EventListItem'
import { getBookingStateDetails } from './getBookingStateDetails'
import { useEventListDetails } from './useEventListDetails'

const ids = testIDs.screens.hostCalendar.eventList

/** A booking that no longer takes any time, such as a cancelled one, isn't listed. */
const isShown = ({ booking_id, booking_obj_state }: HostCalendarEvent) =>
  !booking_id || !!getBookingStateDetails(booking_obj_state).title

/** The calendar entries of the selected day. */
export function EventListScreen() {
  const locale = useUserLocale()
  const isRefreshing = useAppSelector(selectGetCalendarEventStatus)
  const dispatch = useDispatch()
  const { selectedDateEvents, selectedHostCalDay, operatingHours } = useEventListDetails()
  const { events = [] } = selectedDateEvents
  const [year, month] = selectedHostCalDay.split('-').map(Number)
  const hasFailed = useAppSelector(selectHasMonthFailed({ month, year }))
  const isUpToDate = useAppSelector(selectIsMonthLoaded({ month, year })) && !isRefreshing
  const load = () => void dispatch(getCalendarEventsRequest({ month, year }))
  useOnAppForeground(load)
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
        data={events.some(isShown) ? events : []}
        keyExtractor={({ _id }) => _id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <>
            {hasFailed && <LoadFailure onRetry={load} isRetrying={isRefreshing} />}
            {isUpToDate && (
              <Text style={styles.empty}>{localized('host_calendar.event_list.empty')}</Text>
            )}
          </>
        }
        renderItem={({ item, index }) =>
          isShown(item) ? (
            <EventListItem
              event={item}
              day={selectedHostCalDay}
              bookingId={item.booking_id}
              hideDivider={index === 0}
            />
          ) : null
        }
      />
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  refreshing: {
    ...corvantiaTypography.Small,
    paddingTop: 24,
    paddingBottom: 16,
    backgroundColor: colorTokens.gray200,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
  header: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: colorTokens.gray300,
  },
  hours: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  empty: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginTop: 24 },
})
