import { isAxiosError } from 'axios'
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

/** Without an answer, or with a fault of the server's own, a request may have done its work. */
export const isRefused = (error: unknown) =>
  isAxiosError(error) && (error.response?.status ?? 500) < 500

/** Whether a request that leads a booking into this state has failed by its answer alone. */
export function* isDoneAnyway(error: unknown, bookingId: string, status: string) {
  return !isRefused(error) && (yield* hasReached(bookingId, status))
}
