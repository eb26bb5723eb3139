/*
 * Connects the slice's actions to their workers. A newer spaces request cancels the one in
 * progress, while listings requests run side by side, so several hosts can load together.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { getProfileListingsRequest, getProfileSpacesRequest, recognizeHost } from './spacesSlice'
import { getProfileListingsWorker, getProfileSpacesWorker, prepareHostWorker } from './spaceWorkers'

export const spacesWatchers: Watchers = [
  takeEvery(getProfileListingsRequest, getProfileListingsWorker),
  takeLatest(getProfileSpacesRequest, getProfileSpacesWorker),
  takeEvery(recognizeHost, prepareHostWorker),
]
