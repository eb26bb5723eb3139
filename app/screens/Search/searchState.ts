import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const searchReducers = {
  search: emptyReducer,
  searchListingsPrices: emptyReducer,
  searchParamsForPrices: emptyReducer,
}

export const searchWatchers: Watchers = []

export const defaultTimesWatchers: Watchers = []

export const placesWatchers: Watchers = []

export const searchListingsPricesWatchers: Watchers = []
