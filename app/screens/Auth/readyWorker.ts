import { put, select } from 'typed-redux-saga'
import { selectIsSagaReady } from './authSelectors'
import { sagaReady } from './authSlice'

/** Marks the features' watchers as running. The launch of the app waits for that. */
export function* markSagaReadyWorker() {
  if (!(yield* select(selectIsSagaReady))) yield* put(sagaReady())
}
