import { call } from 'typed-redux-saga'
import { bookingsApi } from './bookingsRequests'

/** Whether a booking is in this state by now. Where it can't be read, nothing says so. */
export function* hasReached(bookingId: string, status: string) {
  try {
    const { data } = yield* call(bookingsApi.getBookingApi, bookingId)
    return data.details?.obj_state === status
  } catch {
    // The failure that led to this look is the one to tell.
    return false
  }
}
