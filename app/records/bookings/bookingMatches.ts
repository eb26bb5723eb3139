import type { BookingPredicate } from './bookingPredicates'
import { bookingsApi } from './bookingsRequests'

/** Whether a booking shows by now how far it has come: that a request has done its work, or not yet. */
export const bookingMatches = async (bookingId: string, isDone: BookingPredicate) =>
  isDone((await bookingsApi.getBookingApi(bookingId)).data)
