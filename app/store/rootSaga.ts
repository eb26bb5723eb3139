import { all, call, delay, fork, race, spawn, take } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { getUsersLocationRequest } from 'app/screens/Account/locationWorkers'
import {
  getInitialRecentlyViewedListings,
  initializeLandingScreenWorker,
} from 'app/screens/Landing/landingStart'
import {
  getEnvSuccess,
  getEnvUserSettingsFailure,
  getEnvUserSettingsSuccess,
} from 'app/session/envSlice'
import { initialAuthSetupSaga } from './sessionWorkers'
import { featureWatchers, startUpWatchers } from './watcherGroups'
import type { Watchers } from 'app/session/watchers'

/** An error that escapes a worker restarts its own group and stops nobody else. */
function* keepWatching(name: string, watchers: Watchers) {
  for (;;) {
    try {
      yield* call(function* () {
        yield* all(watchers)
      })
      return
    } catch (error) {
      reportFailure(name, error)
      // A group that fails at once every time must not hold up the app.
      yield* delay(100)
    }
  }
}

function* start(groups: Record<string, Watchers>) {
  for (const [name, watchers] of Object.entries(groups)) {
    yield* fork(keepWatching, name, watchers)
  }
}

/** Brings the app through its start-up, then starts the watchers of every feature. */
export function* root() {
  yield* start(startUpWatchers)
  yield* call(initialAuthSetupSaga)
  yield* all([
    take(getEnvSuccess),
    race([take(getEnvUserSettingsSuccess), take(getEnvUserSettingsFailure)]),
  ])
  yield* call(getUsersLocationRequest)
  yield* spawn(getInitialRecentlyViewedListings)
  yield* call(initializeLandingScreenWorker)
  yield* start(featureWatchers)
}
