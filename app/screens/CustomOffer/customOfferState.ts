import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const customOfferReducers = {
  customOffer: emptyReducer,
  createAddon: emptyReducer,
}

export const customOfferWatchers: Watchers = []
