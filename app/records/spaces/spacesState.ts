import { takeEvery, takeLatest } from 'redux-saga/effects'
import { getProfileSuccess } from 'app/session/profilesSlice'
import type { Watchers } from 'app/session/watchers'
import { getProfileListingsRequest, getProfileSpacesRequest } from './spacesSlice'
import { getProfileListingsWorker, getProfileSpacesWorker, prepareHostWorker } from './spaceWorkers'

export const spacesWatchers: Watchers = [
  takeEvery(getProfileListingsRequest, getProfileListingsWorker),
  takeLatest(getProfileSpacesRequest, getProfileSpacesWorker),
  takeEvery(getProfileSuccess, prepareHostWorker),
]
