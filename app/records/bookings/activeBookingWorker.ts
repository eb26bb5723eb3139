/*
 * Loads one booking into the store and, if a link asked for it, also sends the route of its
 * conversation to the navigation subject. The response goes to the slice first and to navigation
 * second. A failure is reported both ways as well: a link gets an error event, and the rethrown
 * error becomes the failure action.
 */
import { call, put } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { type DeepLinkJobs, DeeplinkNavigationSubject$ } from 'app/navigation/deepLinkSubject'
import type { Route } from 'app/navigation/routeParams'
import { isInaccessible } from 'app/services/server/classifyError'
import { quietWorker } from 'app/services/state/worker'
import { type BookingBundle, getBookingChannelId } from './bookingBundle'
import { bookingsApi } from './bookingsRequests'
import {
  getActiveBookingFailure,
  getActiveBookingRequest,
  getActiveBookingSuccess,
} from './bookingsSlice'

/** The booking's conversation: in the live chat, or else in the messages of the server. */
function getChatRoute(bookingId: string, booking: BookingBundle): Route {
  const channelId = getBookingChannelId(booking)
  // Both are needed: with the stream switched off, a booking that has a channel id still opens the
  // server's messages.
  if (!booking.details?.stream_enabled || !channelId) return ['MessageChatScreen', { bookingId }]
  const screen = 'MessageChatStreamScreen'
  return ['StreamMessagesStack', { screen, params: { bookingId }, channelId }]
}

export const getActiveBookingWorker = quietWorker(
  'getActiveBookingRequest',
  function* ({ payload: { bookingId, deeplink } }: ReturnType<typeof getActiveBookingRequest>) {
    try {
      const { data } = yield* call(bookingsApi.getBookingApi, bookingId)
      // Goes before the navigation, so that the success action is dispatched by the time the chat
      // route is sent.
      yield* put(getActiveBookingSuccess({ bookingId, data, message: 'Active booking fetched.' }))
      if (deeplink) DeeplinkNavigationSubject$.next({ route: getChatRoute(bookingId, data) })
    } catch (error) {
      // The user who followed the link stays on the current screen.
      if (deeplink) {
        const message = isInaccessible(error) ? localized('manage_booking.gone') : undefined
        DeeplinkNavigationSubject$.next({ error: true, message })
      }
      // Without this, the callback below would get no error from which to build
      // getActiveBookingFailure.
      throw error
    }
  },
  (message, { payload: { bookingId } }, error) =>
    getActiveBookingFailure({ bookingId, message, isNotFound: isInaccessible(error) }),
)

/** Loads the booking for a link that opens its conversation. */
export function* loadLinkedBooking({
  payload,
}: {
  payload: DeepLinkJobs['getActiveBookingRequest']
}) {
  yield* call(getActiveBookingWorker, getActiveBookingRequest(payload))
}
