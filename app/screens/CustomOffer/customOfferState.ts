import { takeEvery } from 'redux-saga/effects'
import { takeLatestOfBooking } from 'app/records/bookings/takeLatestOfBooking'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { Watchers } from 'app/session/watchers'
import { createAddonRequest } from './addonForm'
import { createNewAddonWorker, getAllAddonsWorker } from './createAddonWorkers'
import {
  acceptOfferRequest,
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
import { getAllAddons } from './spaceAddOnsSlice'

export const customOfferWatchers: Watchers = [
  takeEvery(declineOfferRequest, declineCustomOffer),
  takeEvery(acceptOfferRequest, acceptCustomOfferWorker),
  takeEvery(withdrawOfferRequest, withdrawOfferWorker),
  takeLatestOfBooking(getPaymentOptions, getPaymentOptionsWorker),
  takeLatestOfBooking(getCustomOfferQuote, getCustomOfferQuoteWorker),
  takeEvery(sendCustomOffer, sendCustomOfferWorker),
  takeEvery(createAddonRequest, createNewAddonWorker),
  takeLatestOf(getAllAddons, ({ payload: spaceId }) => spaceId, getAllAddonsWorker),
]
