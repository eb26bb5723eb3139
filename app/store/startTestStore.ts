import { configureStore } from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'
import { all } from 'redux-saga/effects'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import type { RootState } from 'app/session/rootState'
import type { Watchers } from 'app/session/watchers'
import { createBufferedChannel } from './bufferedChannel'
import { rootReducer } from './rootReducer'

/**
 * For tests: a store with the reducers of every feature, in which only these watchers run. Screens also dispatch
 * actions for other workers: tests that render them set `isPartial`, which logs no missing worker.
 */
export function startTestStore(
  watchers: Watchers,
  preloadedState?: Partial<RootState>,
  isPartial = false,
) {
  const channel = createBufferedChannel()
  const sagas = createSagaMiddleware({ channel })
  const store = configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: (standard) =>
      standard({ serializableCheck: false }).concat(sagas, corvantiaApi.middleware),
  })
  const task = sagas.run(function* () {
    yield all(watchers)
  })
  if (!isPartial) channel.open()
  return { ...store, run: sagas.run, stop: () => task.cancel() }
}
