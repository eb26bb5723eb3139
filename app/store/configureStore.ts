/*
 * Wires the reducer, the saga middleware with its buffering channel, the API's middleware and the
 * inspector's enhancers into one store. User actions that are dispatched before the workers run
 * wait in the channel until `open` is called.
 */
import { configureStore as createStore } from '@reduxjs/toolkit'
import createSagaMiddleware from 'redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { stateInspector } from 'app/platform/reports/stateInspector'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { setupQueryListeners } from 'app/services/server/setupQueryListeners'
import type { RootState } from 'app/session/rootState'
import { createBufferedChannel } from './bufferedChannel'
import { rootReducer } from './rootReducer'
import { root } from './rootSaga'

/** Creates the store and starts the app's background work. Called once. */
export function configureStore(preloadedState: Partial<RootState> = {}) {
  const channel = createBufferedChannel()
  const sagas = createSagaMiddleware({
    channel,
    onError: (error) => reportFailure('root', error),
  })
  const store = createStore({
    reducer: rootReducer,
    preloadedState,
    middleware: (standard) => standard().concat(sagas, corvantiaApi.middleware),
    enhancers: (standard) => standard().concat(...stateInspector()),
  })
  setupQueryListeners(store.dispatch)
  // Has to follow `createStore`: the middleware can't run a saga before it belongs to a store. The
  // root saga receives `open`, as the buffer may be delivered only when workers can take it.
  const task = sagas.run(root, channel.open)
  return { store, task }
}
