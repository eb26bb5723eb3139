/*
 * Connects the card actions to their workers. Loading and saving cards use takeEvery, so a further
 * request doesn't cancel a save that is still waiting for the bank.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { addNewCreditCardRequest, getCreditCardsRequest, getProfileCredits } from './cardsSlice'
import {
  addNewCreditCardWorker,
  getProfileCreditCardsWorker,
  getProfileCreditsRequest,
} from './cardWorkers'

export const cardsWatchers: Watchers = [
  takeLatest(getProfileCredits, getProfileCreditsRequest),
  takeEvery(getCreditCardsRequest, getProfileCreditCardsWorker),
  takeEvery(addNewCreditCardRequest, addNewCreditCardWorker),
]
