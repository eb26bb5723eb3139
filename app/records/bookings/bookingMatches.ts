import type { BookingPredicate } from './bookingPredicates'
import { bookingsApi } from './bookingsRequests'

/** Fetches a booking and applies the predicate to it, such as whether a request has taken effect. */
export const bookingMatches = async (bookingId: string, isDone: BookingPredicate) =>
  isDone((await bookingsApi.getBookingApi(bookingId)).data)
