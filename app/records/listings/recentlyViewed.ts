import { createAction } from '@reduxjs/toolkit'

/** A guest has looked at a listing. */
export const addRecentlyViewedListing = createAction<{ id: string }>(
  'landing/addRecentlyViewedListing',
)
