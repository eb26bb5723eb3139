/*
 * Connects the listing page's actions to the sagas that handle them.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { checkPrefilledDateWorker } from 'app/records/bookingInProgress/freeHoursWorkers'
import { setRwgToken } from 'app/records/listings/listingsSlice'
import { checkPrefilledDate } from 'app/records/search/searchSlice'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import { handleRwgToken } from './listingWorkers'
import { getRecommendedListingsRequest } from './recommendedListingsSlice'
import { getRecommendedListingsWorker } from './similar/recommendedListingsWorkers'

/**
 * A newer token cancels the handling of an older one, while each date check runs to its end.
 * Similar spaces are keyed by listing id, so a request for one listing doesn't cancel another's.
 */
export const listingPageWatchers: Watchers = [
  takeLatest(setRwgToken, handleRwgToken),
  takeEvery(checkPrefilledDate, checkPrefilledDateWorker),
  takeLatestById(
    getRecommendedListingsRequest,
    ({ payload }) => payload.listingId,
    getRecommendedListingsWorker,
  ),
]
