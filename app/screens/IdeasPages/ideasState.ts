import { takeLatest } from 'redux-saga/effects'
import { registerDeepLinkJob } from 'app/navigation/deepLinkJobs'
import type { Watchers } from 'app/session/watchers'
import {
  getFeaturedIdeas,
  getFeaturedImage,
  getInitialActivityImages,
  getMoreActivityImages,
  getSimilarListings,
  getUgcEligibleBookings,
  ideasReducer,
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
} from './ideasWorkers'
import { uploadPhotosWorker } from './uploadPhotosWorker'

export const ideasReducers = {
  ideas: ideasReducer,
}

export const ideasWatchers: Watchers = [
  takeLatest(getFeaturedIdeas, getFeaturedIdeasWorker),
  takeLatest(getInitialActivityImages, getInitialActivityImagesWorker),
  takeLatest(getFeaturedImage, getFeaturedImageWorker),
  takeLatest(getMoreActivityImages, filterActivityImagesWorker),
  takeLatest(setActivityImagePage, setActivityImagePageWorker),
  takeLatest(getSimilarListings, getSimilarListingsWorker),
  takeLatest(getUgcEligibleBookings, getUgcEligibleBookingsWorker),
]

export const ideasUploadWatchers: Watchers = [takeLatest(uploadPhotos, uploadPhotosWorker)]

registerDeepLinkJob('getUgcEligibleBookingsWorker', loadPastBookings)
registerDeepLinkJob('updateNavHistory', openLinkedPhoto)
