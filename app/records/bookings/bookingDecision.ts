import type { Action } from '@reduxjs/toolkit'
import { call, put, select } from 'typed-redux-saga'
import { selectAskedBookingId } from './bookingsSelectors'
import { getActiveBookingRequest, setActiveBookingLoading } from './bookingsSlice'
import { isDoneAnyway } from './hasReached'
import { worker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'

/** Reads a booking anew, unless the user has gone on to another one. */
export function* reloadBooking(bookingId: string) {
  const asked = yield* select(selectAskedBookingId)
  if (!asked || asked === bookingId) yield* put(getActiveBookingRequest({ bookingId }))
}

/** Sends what leads a booking into a state, which tells whether only the answer has been lost. */
export function* sendDecision<Answer>(
  bookingId: string,
  status: string,
  send: () => Promise<Answer>,
) {
  try {
    return yield* call(send)
  } catch (error) {
    if (!(yield* isDoneAnyway(error, bookingId, status))) throw error
    return undefined
  }
}

/** A worker that changes a booking. Whatever comes of it, the booking is read anew. */
export const bookingDecision = <A extends Action>(
  location: string,
  findBookingId: (state: RootState, action: A) => string,
  decide: (action: A, bookingId: string) => Generator,
  onFailure?: () => Action,
) =>
  worker<A>(location, function* (action) {
    const bookingId = yield* select((state: RootState) => findBookingId(state, action))
    yield* put(setActiveBookingLoading(bookingId))
    try {
      yield* decide(action, bookingId)
    } catch (error) {
      if (onFailure) yield* put(onFailure())
      throw error
    } finally {
      yield* reloadBooking(bookingId)
    }
  })
