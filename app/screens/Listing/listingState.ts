import { takeLatest } from 'redux-saga/effects'
import { setRwgToken } from 'app/records/listings/listingsSlice'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import { handleRwgToken } from './listingWorkers'
import { getRecommendedListingsRequest } from './recommendedListingsSlice'
import { getRecommendedListingsWorker } from './similar/recommendedListingsWorkers'

export const listingPageWatchers: Watchers = [
  takeLatest(setRwgToken, handleRwgToken),
  takeLatestById(
    getRecommendedListingsRequest,
    ({ payload }) => payload.listingId,
    getRecommendedListingsWorker,
  ),
]
