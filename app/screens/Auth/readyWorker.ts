import { put, select } from 'typed-redux-saga'
import { selectIsSagaReady } from './authSelectors'
import { sagaReady } from './authSlice'

/** Tells the launch gateway that the features' workers are running. */
export function* markSagaReadyWorker() {
  if (!(yield* select(selectIsSagaReady))) yield* put(sagaReady())
}
