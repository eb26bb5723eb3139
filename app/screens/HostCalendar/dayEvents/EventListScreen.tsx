import { FlatList, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useAppReturn } from 'app/navigation/useAppReturn'
import {
  selectGetCalendarEventStatus,
  selectIsMonthMissing,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { getCalendarEventsRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EventListItem } from './EventListItem'
import { getBookingStateDetails } from './getBookingStateDetails'
import { useEventListDetails } from './useEventListDetails'

const ids = testIDs.screens.hostCalendar.eventList

/** What is in the calendar on the chosen day. */
export function EventListScreen() {
  const locale = useUserLocale()
  const isRefreshing = useAppSelector(selectGetCalendarEventStatus)
  const dispatch = useDispatch()
  const { selectedDateEvents, selectedHostCalDay, operatingHours } = useEventListDetails()
  const [year, month] = selectedHostCalDay.split('-').map(Number)
  const isMissing = useAppSelector(selectIsMonthMissing({ month, year }))
  const load = () => void dispatch(getCalendarEventsRequest({ month, year }))
  useAppReturn(load)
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
        data={selectedDateEvents.events}
        keyExtractor={({ _id }) => _id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          isMissing ? <LoadFailure onRetry={load} isRetrying={isRefreshing} /> : null
        }
        renderItem={({ item, index }) =>
          !item.booking_id || getBookingStateDetails(item.booking_obj_state).title ? (
            <EventListItem event={item} bookingId={item.booking_id} hideDivider={index === 0} />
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
})
