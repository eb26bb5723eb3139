import type { RootState } from 'app/store/rootState'

export const selectHoldLoaderForInitialListings = (state: RootState) =>
  state.landing.holdLoaderForInitialListings
