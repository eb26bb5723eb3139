import type { Watchers } from 'app/session/watchers'
import { createAddonReducer } from './createAddonSlice'
import { customOfferReducer } from './customOfferSlice'

export const customOfferReducers = {
  customOffer: customOfferReducer,
  createAddon: createAddonReducer,
}

export const customOfferWatchers: Watchers = []
