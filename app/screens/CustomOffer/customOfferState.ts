import { takeEvery } from 'redux-saga/effects'
import { takeLatestByBooking } from 'app/records/bookings/takeLatestByBooking'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'
import { takeLatestById } from 'app/services/state/takeLatestById'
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
  takeLatestByBooking(getPaymentOptions, getPaymentOptionsWorker),
  takeLatestByBooking(getCustomOfferQuote, getCustomOfferQuoteWorker),
  takeEvery(sendCustomOffer, sendCustomOfferWorker),
  takeEvery(createAddonRequest, createNewAddonWorker),
  takeLatestById(getAllAddons, ({ payload: spaceId }) => spaceId, getAllAddonsWorker),
]
