import { bookingsApi } from './bookingsRequests'
import type { Proof } from './decisionProofs'

/** Whether a booking shows by now how far it has come: that a request has done its work, or not yet. */
export const hasReached = async (bookingId: string, isDone: Proof) =>
  isDone((await bookingsApi.getBookingApi(bookingId)).data)
