import { bookingsApi } from './bookingsRequests'
import type { Proof } from './decisionProofs'

/** Whether a booking shows by now that a request has done its work. */
export const hasReached = async (bookingId: string, isDone: Proof) =>
  isDone((await bookingsApi.getBookingApi(bookingId)).data)
