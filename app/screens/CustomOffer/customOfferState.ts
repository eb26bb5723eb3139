import { takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { createAddonReducer } from './createAddonSlice'
import { customOfferReducer, declineOfferRequest, withdrawOfferRequest } from './customOfferSlice'
import { declineCustomOffer, withdrawOfferWorker } from './offerDecisionWorkers'

export const customOfferReducers = {
  customOffer: customOfferReducer,
  createAddon: createAddonReducer,
}

export const customOfferWatchers: Watchers = [
  takeLatest(declineOfferRequest, declineCustomOffer),
  takeLatest(withdrawOfferRequest, withdrawOfferWorker),
]
