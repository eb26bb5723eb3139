import type { Action } from '@reduxjs/toolkit'
import { takeLatestOf } from 'app/services/state/takeLatestOf'

/** Runs a worker for the latest of these actions about each booking. */
export const takeLatestOfBooking = <A extends Action & { payload: { bookingId: string } }>(
  pattern: { match: (action: Action) => action is A },
  worker: (action: A) => Generator,
) => takeLatestOf(pattern, ({ payload }) => payload.bookingId, worker)
