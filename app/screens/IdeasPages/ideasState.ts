/*
 * Connects the actions of the ideas slice to the sagas that carry them out. The watchers are
 * effect descriptions, so nothing listens until a saga runs them. Workers whose result could reach
 * a list or submission that is no longer current are wrapped in cancelOn with the actions that end
 * it. Importing the module also registers the deep link jobs.
 */
import { takeLatest } from 'redux-saga/effects'
import { registerDeepLinkJob } from 'app/navigation/deepLinkJobs'
import { cancelOn } from 'app/services/state/cancelOn'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import {
  cancelUploadPhotos,
  clearIdeas,
  clearIdeasFilters,
  getFeaturedIdeas,
  getFeaturedImage,
  getInitialActivityImages,
  getMoreActivityImages,
  getSimilarListings,
  getUgcEligibleBookings,
  setActivityImagePage,
  uploadPhotos,
} from './ideasSlice'
import {
  filterActivityImagesWorker,
  getFeaturedIdeasWorker,
  getFeaturedImageWorker,
  getInitialActivityImagesWorker,
  getSimilarListingsWorker,
  getUgcEligibleBookingsWorker,
  loadPastBookings,
  openLinkedPhoto,
  setActivityImagePageWorker,
  sortLinkedActivity,
} from './ideasWorkers'
import { uploadPhotosWorker } from './uploadPhotosWorker'

/** After one of these actions, responses for the previous list are stale. */
const newList = [clearIdeasFilters, getInitialActivityImages, getMoreActivityImages]

/**
 * Photos and similar listings are keyed by id because several may be loading at once; the lists
 * have one current request each.
 */
export const ideasWatchers: Watchers = [
  // A page that arrives after the gallery has closed would appear twice in the next one.
  takeLatest(getFeaturedIdeas, cancelOn(clearIdeas, getFeaturedIdeasWorker)),
  takeLatest(getInitialActivityImages, cancelOn(clearIdeasFilters, getInitialActivityImagesWorker)),
  takeLatestById(getFeaturedImage, ({ payload }) => payload.imageId, getFeaturedImageWorker),
  takeLatest(getMoreActivityImages, cancelOn(newList, filterActivityImagesWorker)),
  takeLatest(setActivityImagePage, cancelOn(newList, setActivityImagePageWorker)),
  takeLatestById(getSimilarListings, ({ payload }) => payload, getSimilarListingsWorker),
  takeLatest(getUgcEligibleBookings, getUgcEligibleBookingsWorker),
]

/**
 * Exported separately from the gallery watchers, so both lists have to be run.
 */
export const ideasUploadWatchers: Watchers = [
  takeLatest(uploadPhotos, cancelOn(cancelUploadPhotos, uploadPhotosWorker)),
]

// Jobs are found by these strings, which differ from the function names, so renaming a function
// must leave its string alone.
registerDeepLinkJob('getUgcEligibleBookingsWorker', loadPastBookings)
registerDeepLinkJob('updateNavHistory', openLinkedPhoto)
registerDeepLinkJob('sortIdeasActivityScreen', sortLinkedActivity)
