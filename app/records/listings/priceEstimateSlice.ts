import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { keptWhileMounted } from 'app/services/state/keptById'

type ListingAction<Rest = unknown> = PayloadAction<{ listingId: string } & Rest>

const initialState = { priceEstimate: null as PriceEstimate | null, isLoading: false }

/** What the shortest booking of a listing costs. */
const priceEstimateSlice = createSlice({
  name: 'priceEstimate',
  initialState,
  reducers: {
    getPriceEstimate(state, _action: ListingAction<{ country: string }>) {
      state.isLoading = true
    },
    getPriceEstimateSuccess: (
      _state,
      { payload }: ListingAction<{ priceEstimate: PriceEstimate }>,
    ) => ({
      priceEstimate: payload.priceEstimate,
      isLoading: false,
    }),
    getPriceEstimateFailure(state, _action: ListingAction) {
      state.isLoading = false
    },
  },
})

export const { getPriceEstimate, getPriceEstimateSuccess, getPriceEstimateFailure } =
  priceEstimateSlice.actions

/** Estimates by listing. Each is kept while the listing's page, or a step that it has led to, is open. */
export const priceEstimatesReducer = keptWhileMounted('listingId', priceEstimateSlice.reducer)
