import type { Action } from '@reduxjs/toolkit'
import type { Task } from 'redux-saga'
import { call, cancel, fork, take } from 'redux-saga/effects'

/**
 * For what is asked again and again: a later question about the same record ends the work on those before only
 * once it is done itself, be it in vain. With `takeLatest` an answer that takes longer than the time between
 * two questions would never come.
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
