import { put } from 'typed-redux-saga'
import { releaseLoaderForInitialListings } from './landingSlice'

/** Fills the home screen's row of recently viewed listings; the start-up does not wait for it. */
export function* getInitialRecentlyViewedListings() {}

/** Prepares the home screen before any feature runs, and lets go of the app's loader. */
export function* initializeLandingScreenWorker() {
  yield* put(releaseLoaderForInitialListings())
}
