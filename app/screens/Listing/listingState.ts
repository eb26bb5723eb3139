import type { Watchers } from 'app/store/watchers'
import { listingsReducer } from './listingsSlice'
import { recommendedListingsReducer } from './recommendedListingsSlice'

export const listingReducers = {
  listings: listingsReducer,
  recommendedListings: recommendedListingsReducer,
}

export const listingsWatchers: Watchers = []
