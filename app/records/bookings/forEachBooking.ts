import type { Reducer, UnknownAction } from '@reduxjs/toolkit'

type Named = { bookingId?: string } | null | undefined

/**
 * Keeps the state of a reducer for each booking by itself. An action changes that of the booking which its
 * payload names; a state that is back at its start is forgotten.
 */
export function forEachBooking<State>(reducer: Reducer<State>) {
  const start = reducer(undefined, { type: '' })
  type States = Partial<Record<string, State>>
  return (states: States = {}, action: UnknownAction): States => {
    const bookingId = (action.payload as Named)?.bookingId
    if (!bookingId) return states
    const former = states[bookingId] ?? start
    const next = reducer(former, action)
    if (next === former) return states
    const { [bookingId]: _former, ...others } = states
    return next === start ? others : { ...others, [bookingId]: next }
  }
}
