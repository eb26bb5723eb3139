import { useRoute, type RouteProp } from '@react-navigation/native'
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { Navigate } from 'app/navigation/navigationService'
import { getBookingChannelId } from 'app/records/bookings/bookingBundle'
import { selectKnownBooking } from 'app/records/bookings/bookingsSelectors'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import { mustUseWeb } from 'app/records/bookings/bookingTexts'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { useBooking } from 'app/records/bookings/useBooking'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'

/** The data and the handlers of `BookingOverviewScreen`. */
export function useBookingOverview() {
  const { bookingId } = useRoute<RouteProp<BookingsParams, 'BookDetailsScreen'>>().params
  const booking = useAppSelector((state) => selectKnownBooking(state, bookingId))
  const {
    booking: loaded,
    isLoading,
    hasFailed,
    isNotFound,
    load,
  } = useBooking(bookingId, { refetchOnOpen: true })
  const { openMapsURL } = useLinking()
  const openConversation = useNavigateToMessageThread(
    bookingId,
    getBookingChannelId(booking ?? {}) ?? undefined,
  )
  const { details = {} } = booking ?? {}
  const { listing, space } = details
  const isHost = details.view_as === BookingIdentifiers.HOST
  // The server sends only the other participant.
  const other = details.guest ?? details.host
  const address = space?.address ?? ''
  const { schedule = [], timezone } = details

  const track = (type: string) => TrackBookingAction(`details-${type}`, isHost, false, bookingId)

  return {
    bookingId,
    /** Undefined until the booking has loaded. */
    listing,
    /** A response without a listing counts as failed, too. */
    hasFailed: hasFailed || (loaded !== null && !isLoading && !listing),
    isNotFound,
    load,
    state: details.obj_state,
    side: details.view_as,
    isCalledOff: !!getCalledOffText(details.obj_state),
    isHost,
    other,
    address,
    space,
    schedule,
    timeZoneName: timezone?.name,
    addEventToCalendar() {
      track('calendar')
      const title = `${listing?.title ?? ''} <> ${other?.name?.first ?? ''}`
      return addToCalendar({ title, address, schedule, timeZone: timezone?.id })
    },
    onMessagePress() {
      track('messages')
      openConversation()
    },
    getDirections() {
      TrackBookingAction('details-directions', false, true, bookingId)
      void openMapsURL(address)
    },
    onRulesPress() {
      Navigate('RulesScreen', { bookingId })
      track('rules')
    },
    onManagePress() {
      track('details')
      Navigate(mustUseWeb(details.obj_state) ? 'RNWebView' : 'ManageBooking', { bookingId })
    },
    onSupportPress() {
      Navigate('AccountHelpScreen')
      track('support')
    },
  }
}
