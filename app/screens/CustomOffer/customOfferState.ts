import type { Watchers } from 'app/store/watchers'
import { createAddonReducer } from './createAddonSlice'
import { customOfferReducer } from './customOfferSlice'

export const customOfferReducers = {
  customOffer: customOfferReducer,
  createAddon: createAddonReducer,
}

export const customOfferWatchers: Watchers = []
