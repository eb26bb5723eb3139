/*
 * Renders one entry of a day's list: its times, a button or a spinner, and a description. The
 * entry arrives as a prop, while the booking, the chosen space and the deletions in progress are
 * read from the store. An entry without a booking id is treated as a block, which changes both the
 * button and the description. Until the chosen space is found in the store, a loading text takes
 * the place of the whole entry.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { formatDateAs } from 'app/i18n/dates'
import { localizeBookingDate, localizeTimesRange } from 'app/i18n/dateTexts'
import { joinNames } from 'app/i18n/labels'
import { localizeEventDescriptionPlaceholder } from 'app/i18n/listingLabels'
import { getCountryCode } from 'app/i18n/localCountry'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { getBookingChannelId } from 'app/records/bookings/bookingBundle'
import { selectHostBookings } from 'app/records/bookings/bookingsSelectors'
import type { HostCalendarEvent } from 'app/screens/HostCalendar/calendarEvent'
import {
  selectChosenSpace,
  selectChosenSpaceById,
  selectDeletingCalendarEventIds,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { EventButton } from './EventButton'
import { EventDescription } from './EventDescription'
import { getBookingAmount } from './getBookingAmount'
import { getBookingStateDetails } from './getBookingStateDetails'

const ids = testIDs.screens.hostCalendar.eventList

type Props = {
  event: HostCalendarEvent
  /** The day that the list shows, such as "2025-03-05". */
  day: string
  /**
   * Left out for a block. Only `undefined` marks one, so an empty string would be treated as a
   * booking.
   */
  bookingId?: string
  /** The first and the last day of a longer block. */
  blockedDays?: string
  hideDivider?: boolean
}

/** The times of an entry, with the date if it began on an earlier day. */
function formatTimes(
  { start, end, tzid: timezone = '' }: HostCalendarEvent,
  day: string,
  locale: string,
) {
  // In upper case, like the opening hours above the list.
  const times = localizeTimesRange(start, end, timezone, locale).toUpperCase()
  // The start is turned into a day in the entry's own time zone, in the same form as `day`, so the
  // two can be compared as text. An entry from 10 pm on 2025-03-04 to 2 am on 2025-03-05 gets its
  // date before the times in the list of the 5th, but only the times in the list of the 4th.
  const firstDay = formatDateAs(start, CLASSIC_DEFAULT_FORMATTING, { timezone })
  if (firstDay === day) return times
  return `${localizeBookingDate(firstDay, getCountryCode(locale))}, ${times}`
}

/** One entry of a day. */
export function EventListItem({ event, day, bookingId, blockedDays, hideDivider = false }: Props) {
  const locale = useUserLocale()
  const spaceId = useAppSelector(selectChosenSpace)
  const space = useAppSelector(selectChosenSpaceById)
  const deletingIds = useAppSelector(selectDeletingCalendarEventIds)
  // Hooks have to run on every render, so the lookup is made for blocks as well. A booking may not
  // be in the store yet, hence the optional reads of it below.
  const booking = useAppSelector(selectHostBookings)[bookingId ?? '']
  const { group_id, booking_obj_state: state, type, summary, all_day } = event
  const blockEvent = bookingId === undefined
  // A buffer is a block, too, so both flags are true for it. It differs in its title, which is a
  // fixed localized text instead of the entry's summary.
  const isBufferEvent = blockEvent && type === 'buffer'
  const guest = booking?.details?.guest

  // This has to stay below the hooks, whose number and order must not change between renders. Past
  // this point `space` isn't null, and the button can read its owner and metro.
  if (!space) {
    return <Text style={styles.loading}>{localized('host_calendar.event_list.loading')}</Text>
  }
  // Deletions are tracked by group, not by entry: while one runs, every entry of that group has a
  // spinner in place of its button, so the button can't be pressed again.
  return (
    <View testID={resolveTestID(ids.eventContainer)}>
      {hideDivider ? <Separator size={24} /> : <Divider style={styles.line} />}
      <View style={styles.row}>
        <Text style={styles.time} testID={resolveTestID(ids.eventTimeLabel)}>
          {all_day
            ? localized('host_calendar.event_list.all_day')
            : formatTimes(event, day, locale)}
        </Text>
        {deletingIds.includes(group_id) ? (
          <Spinner />
        ) : (
          <EventButton
            blockEvent={blockEvent}
            isBufferEvent={isBufferEvent}
            hostId={space.ownerId}
            spaceId={spaceId}
            spaceMetro={space.metro}
            groupId={group_id}
            bookingState={state}
            bookingId={bookingId}
            channelId={booking && getBookingChannelId(booking)}
          />
        )}
      </View>
      <EventDescription
        blockEvent={blockEvent}
        summary={isBufferEvent ? localized('host_calendar.buffer_time.event_title') : summary}
        blockedDays={blockedDays}
        bookingDetails={getBookingStateDetails(
          state,
          joinNames(guest?.name?.first, guest?.name?.last),
        )}
        avatarId={guest?.avatar_id}
        useType={localizeEventDescriptionPlaceholder(booking?.details?.listing?.use_type)}
        bookingAmount={getBookingAmount(booking, locale)}
      />
    </View>
  )
}

/**
 * The component reads the styles only when it renders, after the whole module has run, so they can
 * be declared below it.
 */
const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  loading: { ...corvantiaTypography.Regular, padding: 24, textAlign: 'center' },
  line: { marginVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
