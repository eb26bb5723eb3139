import type { Action } from '@reduxjs/toolkit'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { ListingAction } from './aboutListing'

/** `takeLatest`, separately for the booking of each listing. */
export const takeLatestByListing = <A extends ListingAction>(
  pattern: { match: (action: Action) => action is A },
  worker: (action: A) => Generator,
) => takeLatestById(pattern, ({ payload }) => payload.listingId, worker)
