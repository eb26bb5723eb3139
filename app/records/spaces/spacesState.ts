import { takeEvery, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { getProfileListingsRequest, getProfileSpacesRequest } from './spacesSlice'
import { getProfileListingsWorker, getProfileSpacesWorker } from './spaceWorkers'

export const spacesWatchers: Watchers = [
  takeEvery(getProfileListingsRequest, getProfileListingsWorker),
  takeLatest(getProfileSpacesRequest, getProfileSpacesWorker),
]
