import type { Watchers } from 'app/store/watchers'
import { placesReducer } from './placesSlice'
import { searchListingsPricesReducer } from './searchListingsPricesSlice'
import { searchParamsForPricesReducer } from './searchParamsForPricesSlice'
import { searchReducer } from './searchSlice'

export const searchReducers = {
  search: searchReducer,
  searchListingsPrices: searchListingsPricesReducer,
  searchParamsForPrices: searchParamsForPricesReducer,
  places: placesReducer,
}

export const searchWatchers: Watchers = []

export const defaultTimesWatchers: Watchers = []

export const placesWatchers: Watchers = []

export const searchListingsPricesWatchers: Watchers = []
