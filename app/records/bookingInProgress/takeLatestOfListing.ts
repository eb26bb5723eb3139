import type { Action } from '@reduxjs/toolkit'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { OfListing } from './ofListing'

/** Runs a worker for the latest of these actions about the booking of each listing. */
export const takeLatestOfListing = <A extends OfListing>(
  pattern: { match: (action: Action) => action is A },
  worker: (action: A) => Generator,
) => takeLatestOf(pattern, ({ payload }) => payload.listingId, worker)
