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
import { featureWatchers } from './featureWatchers'
import { initialAuthSetupSaga } from './sessionWorkers'
import { appWatchers, authWatchers, startUpWatchers } from './watcherGroups'

/** Supervises a group of watchers: an uncaught error restarts this group, and no other stops. */
function* keepWatching(name: string, watchers: Watchers) {
  for (;;) {
    try {
      yield* call(function* () {
        yield* all(watchers)
      })
      return
    } catch (error) {
      reportFailure(name, error)
      // A group that fails immediately every time must not block the app.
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
 * Cancels these watchers and their workers when a session ends, and starts them again. Pending responses are dropped
 * that way, so no worker has to check whether a response belongs to the previous user.
 */
function* startForEachSession(groups: Record<string, Watchers>) {
  for (;;) {
    const tasks = yield* fork(start, groups)
    yield* take(sessionEnded)
    yield* cancel(tasks)
  }
}

/** Runs the app's start-up, then starts the watchers of every feature, and calls `onRunning` once they run. */
export function* root(onRunning: () => void) {
  yield* start(appWatchers)
  yield* fork(startForEachSession, startUpWatchers)
  yield* call(initialAuthSetupSaga)
  // They don't wait for the server: a user who signs in while it is unreachable sees an error.
  yield* start(authWatchers)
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
