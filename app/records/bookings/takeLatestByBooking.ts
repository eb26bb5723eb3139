import type { Action } from '@reduxjs/toolkit'
import { takeLatestById } from 'app/services/state/takeLatestById'

/** `takeLatest`, separately for each booking. */
export const takeLatestByBooking = <A extends Action & { payload: { bookingId: string } }>(
  pattern: { match: (action: Action) => action is A },
  worker: (action: A) => Generator,
) => takeLatestById(pattern, ({ payload }) => payload.bookingId, worker)
