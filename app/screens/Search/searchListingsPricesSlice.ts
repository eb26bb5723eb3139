/*
 * Keeps the prices of the listings that match the search, with their currency and the state of the
 * request for them. A request action marks loading, and either success or failure ends it; the
 * reducers only record this and fetch nothing themselves.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { LocaleCurrencies } from 'app/basics/enumerations'
import { clearSearch } from 'app/records/search/searchSlice'
import type { SearchPricesParams } from './searchParamsForPricesSlice'

const initialState = {
  /** The total prices of all listings that match the search. */
  listingsPrices: [] as number[],
  currencyCode: LocaleCurrencies.USD as string,
  isLoading: false,
  error: null as string | null,
}

type Prices = { listingPrices: number[]; currencyCode: string }

const searchListingsPricesSlice = createSlice({
  name: 'searchListingsPrices',
  initialState,
  reducers: {
    // The payload isn't stored. Earlier prices stay in place while new ones load.
    searchListingsPricesRequest(state, _action: PayloadAction<SearchPricesParams | undefined>) {
      state.isLoading = true
      state.error = null
    },
    searchListingsPricesSuccess(state, { payload }: PayloadAction<Prices>) {
      state.listingsPrices = payload.listingPrices
      state.currencyCode = payload.currencyCode
      state.isLoading = false
    },
    // Leaves the last prices and their currency untouched, so an error can stand beside older
    // values.
    searchListingsPricesFailure(state, { payload }: PayloadAction<string>) {
      state.error = payload
      state.isLoading = false
    },
  },
  extraReducers: (builder) => builder.addCase(clearSearch, () => initialState),
})

export const {
  searchListingsPricesRequest,
  searchListingsPricesSuccess,
  searchListingsPricesFailure,
} = searchListingsPricesSlice.actions

export const searchListingsPricesReducer = searchListingsPricesSlice.reducer
