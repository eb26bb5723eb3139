import { all, call, cancel, delay, fork, race, take } from 'typed-redux-saga'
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
import { sessionEnded, spawnForSession } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'
import { initialAuthSetupSaga } from './sessionWorkers'
import { appWatchers, featureWatchers, signingWatchers, startUpWatchers } from './watcherGroups'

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

/**
 * The end of a session stops all that the user's workers are doing, and they begin anew. What they
 * had asked for then reaches nobody, so no worker has to ask whose answer it holds.
 */
function* startForEachSession(groups: Record<string, Watchers>) {
  for (;;) {
    const tasks = yield* fork(start, groups)
    yield* take(sessionEnded)
    yield* cancel(tasks)
  }
}

/**
 * Brings the app through its start-up, then starts the watchers of every feature. `onRunning` hears
 * when they run.
 */
export function* root(onRunning: () => void) {
  yield* start(appWatchers)
  yield* fork(startForEachSession, startUpWatchers)
  yield* call(initialAuthSetupSaga)
  // Whoever signs in while the server is away is told so.
  yield* start(signingWatchers)
  yield* all([
    take(getEnvSuccess),
    race([take(getEnvUserSettingsSuccess), take(getEnvUserSettingsFailure)]),
  ])
  yield* call(getUsersLocationRequest)
  yield* spawnForSession(getInitialRecentlyViewedListings)
  yield* call(initializeLandingScreenWorker)
  yield* fork(startForEachSession, featureWatchers)
  yield* call(onRunning)
}
