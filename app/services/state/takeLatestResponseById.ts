import type { Action } from '@reduxjs/toolkit'
import type { Task } from 'redux-saga'
import { call, cancel, fork, take } from 'redux-saga/effects'

/**
 * For polling: a newer request for the same record cancels the older ones only when it has finished, even if it has
 * failed. So a stale response never replaces a newer one. With `takeLatest`, a response that takes longer than the
 * polling interval would never arrive.
 */
export const takeLatestResponseById = <A extends Action>(
  pattern: { match: (action: Action) => action is A },
  getId: (action: A) => string,
  worker: (action: A) => Generator,
) =>
  fork(function* () {
    let running: { id: string; task: Task }[] = []
    for (;;) {
      const action: A = yield take(pattern.match)
      const id = getId(action)
      running = running.filter(({ task }) => task.isRunning())
      const previous = running.filter((other) => other.id === id).map(({ task }) => task)
      const task: Task = yield fork(function* () {
        yield call(worker, action)
        yield cancel(previous)
      })
      running.push({ id, task })
    }
  })
