import { takeLatest } from 'redux-saga/effects'
import { takeLatestOfBooking } from 'app/records/bookings/takeLatestOfBooking'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'
import type { Watchers } from 'app/session/watchers'
import { createAddonReducer, createAddonRequest, getAllAddons } from './createAddonSlice'
import { createNewAddonWorker, getAllAddonsWorker } from './createAddonWorkers'
import {
  acceptOfferRequest,
  customOfferReducer,
  getCustomOfferQuote,
  getPaymentOptions,
  sendCustomOffer,
  withdrawOfferRequest,
} from './customOfferSlice'
import {
  acceptCustomOfferWorker,
  declineCustomOffer,
  withdrawOfferWorker,
} from './offerDecisionWorkers'
import {
  getCustomOfferQuoteWorker,
  getPaymentOptionsWorker,
  sendCustomOfferWorker,
} from './offerWorkers'

export const customOfferReducers = {
  customOffer: customOfferReducer,
  createAddon: createAddonReducer,
}

export const customOfferWatchers: Watchers = [
  takeLatestOfBooking(declineOfferRequest, declineCustomOffer),
  takeLatestOfBooking(acceptOfferRequest, acceptCustomOfferWorker),
  takeLatestOfBooking(withdrawOfferRequest, withdrawOfferWorker),
  takeLatestOfBooking(getPaymentOptions, getPaymentOptionsWorker),
  takeLatestOfBooking(getCustomOfferQuote, getCustomOfferQuoteWorker),
  takeLatestOfBooking(sendCustomOffer, sendCustomOfferWorker),
  takeLatest(createAddonRequest, createNewAddonWorker),
  takeLatest(getAllAddons, getAllAddonsWorker),
]
