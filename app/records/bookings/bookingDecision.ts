import type { Action } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { IDLE } from 'app/services/values/constants'
import { selectBookingLoadStatus } from './bookingsSelectors'
import { getActiveBookingRequest, setActiveBookingLoading } from './bookingsSlice'
import type { Proof } from './decisionProofs'
import { isDoneAnyway } from './hasReached'
import { worker } from 'app/services/state/worker'

/** Reads a booking anew after work on it, as long as somebody looks at it. */
export function* reloadBooking(bookingId: string) {
  const isShown = (yield* select(selectBookingLoadStatus, bookingId)) !== IDLE
  if (isShown) yield* put(getActiveBookingRequest({ bookingId }))
}

/** Sends a decision on a booking, which tells whether only the answer has been lost. */
export function* sendDecision<Answer>(
  bookingId: string,
  isDone: Proof,
  send: () => Promise<Answer>,
) {
  try {
    return yield* call(send)
  } catch (error) {
    if (!(yield* isDoneAnyway(error, bookingId, isDone))) throw error
    return undefined
  }
}

type Decision = Action & { payload: { bookingId: string } }

/** A worker that changes a booking. Whatever comes of it, the booking is read anew. */
export const bookingDecision = <A extends Decision>(
  location: string,
  decide: (action: A) => Generator,
) =>
  worker<A>(location, function* (action) {
    const { bookingId } = action.payload
    yield* put(setActiveBookingLoading(bookingId))
    try {
      yield* decide(action)
    } finally {
      yield* reloadBooking(bookingId)
    }
  })
