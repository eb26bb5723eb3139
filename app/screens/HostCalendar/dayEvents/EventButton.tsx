/*
 * Shows the one action of an entry in the list of a day: deleting a blocked or buffer time, or
 * opening a booking. Deleting goes through the store, while opening navigates at once to a screen
 * chosen by the booking's state. The choice between booking and chat rests on `getEntryKind`,
 * which also picks the calendar's dots, so the two agree.
 */
import { useDispatch } from 'react-redux'
import { TrackDeleteBufferTimeClicked } from 'app/analytics/hostToolEvents'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { getEntryKind, isChangeRequested } from 'app/screens/HostCalendar/calendarDots'
import { deleteCalendarEventRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { selectEnvStreamEnabledFlag } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const ids = testIDs.screens.hostCalendar.eventList
const texts = 'host_calendar.event_list'

type Props = {
  blockEvent: boolean
  isBufferEvent?: boolean
  hostId?: string
  spaceId: string
  spaceMetro?: string
  groupId: string
  bookingState?: string
  bookingId?: string
  channelId?: string | null
}

/** Deletes a blocked time, or opens the booking or the chat with its guest. */
export function EventButton({
  blockEvent,
  isBufferEvent = false,
  hostId,
  spaceId,
  spaceMetro = '',
  groupId,
  bookingState,
  bookingId,
  channelId,
}: Props) {
  const dispatch = useDispatch()
  const hasLiveChat = useAppSelector(selectEnvStreamEnabledFlag)

  if (blockEvent) {
    return (
      <LinkButton
        highlighted={false}
        onPress={() => {
          if (isBufferEvent) TrackDeleteBufferTimeClicked(hostId, spaceId, spaceMetro)
          // The payload's `eventId` takes the id of the group: for a block listed on 5 days, one
          // press deletes the whole block and not just the day shown.
          dispatch(deleteCalendarEventRequest({ eventId: groupId }))
        }}
        testID={resolveTestID(ids.deleteEventButton)}
      >
        {localized(`${texts}.delete_event`)}
      </LinkButton>
    )
  }

  // Entries of kind null, such as cancelled bookings, count as not booked and lead to the chat.
  const isBooked = getEntryKind(bookingState) === 'booking'
  const open = () => {
    if (!bookingId) return
    // Has to come before `isBooked`, which is also true for a requested change and would open the
    // plain details instead.
    if (isChangeRequested(bookingState)) Navigate('ManageBooking', { bookingId })
    else if (isBooked) Navigate('BookDetailsScreen', { bookingId })
    else if (channelId && hasLiveChat) {
      Navigate('StreamMessagesStack', {
        screen: 'MessageChatStreamScreen',
        params: { bookingId },
        channelId,
      })
    } else Navigate('MessageChatScreen', { bookingId })
  }
  return (
    <LinkButton highlighted={false} onPress={open} testID={resolveTestID(ids.viewEventButton)}>
      {localized(`${texts}.${isBooked ? 'view_booking' : 'message_guest'}`)}
    </LinkButton>
  )
}
