import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const listingReducers = {
  listings: emptyReducer,
  recommendedListings: emptyReducer,
}

export const listingsWatchers: Watchers = []
