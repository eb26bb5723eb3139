import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { clearSearch } from 'app/records/search/searchSlice'

/** The last search without paging, ranking and price limits: the body of the request for total prices. */
export type SearchPricesParams = Record<string, unknown>

const initialState: SearchPricesParams = {}

const searchParamsForPricesSlice = createSlice({
  name: 'searchParamsForPrices',
  initialState,
  reducers: {
    setSearchParams: (_state, { payload }: PayloadAction<SearchPricesParams>) => payload,
  },
  extraReducers: (builder) => builder.addCase(clearSearch, () => initialState),
})

export const { setSearchParams } = searchParamsForPricesSlice.actions

export const searchParamsForPricesReducer = searchParamsForPricesSlice.reducer
