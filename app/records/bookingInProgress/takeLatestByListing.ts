import type { Action } from '@reduxjs/toolkit'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { OfListing } from './ofListing'

/** Runs a worker for the latest of these actions about the booking of each listing. */
export const takeLatestByListing = <A extends OfListing>(
  pattern: { match: (action: Action) => action is A },
  worker: (action: A) => Generator,
) => takeLatestById(pattern, ({ payload }) => payload.listingId, worker)
