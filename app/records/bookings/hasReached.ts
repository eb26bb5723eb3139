import { call } from 'typed-redux-saga'
import { readFailure } from 'app/services/server/readFailure'
import { bookingsApi } from './bookingsRequests'
import type { Proof } from './decisionProofs'

/** Whether a booking shows by now that a request has done its work. Where it can't be read, nothing says so. */
export function* hasReached(bookingId: string, isDone: Proof) {
  try {
    const { data } = yield* call(bookingsApi.getBookingApi, bookingId)
    return isDone(data)
  } catch {
    // The failure that led to this look is the one to tell.
    return false
  }
}

/** Without an answer, or with a fault of the server's own, a request may have done its work. */
export const isRefused = (error: unknown) => (readFailure(error) ?? 'unheard') !== 'unheard'

/** Whether a request has failed by its answer alone. */
export function* isDoneAnyway(error: unknown, bookingId: string, isDone: Proof) {
  return !isRefused(error) && (yield* hasReached(bookingId, isDone))
}
