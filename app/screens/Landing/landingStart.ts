import { call } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { cancelOn } from 'app/services/state/cancelOn'
import { spawnForSession } from 'app/session/sessionEnded'
import { getPopularListings } from './landingSlice'
import { getPopularListingsWorker } from './popularListingsWorker'
import { getInitialUseType } from './recentSearchWorkers'

export { getInitialRecentlyViewedListings } from './recentlyViewedWorkers'

/** Prepares the home screen before any feature runs. */
export function* initializeLandingScreenWorker() {
  try {
    yield* call(getInitialUseType)
    // Runs the worker itself: at start-up no watcher handles its action yet, and the app's loader waits for this.
    yield* spawnForSession(cancelOn(getPopularListings, getPopularListingsWorker))
  } catch (error) {
    reportFailure('landing/initializeLandingScreen', error)
  }
}
