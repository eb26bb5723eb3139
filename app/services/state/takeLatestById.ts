import type { Action } from '@reduxjs/toolkit'
import type { Task } from 'redux-saga'
import { cancel, fork, select, take } from 'redux-saga/effects'
import type { RootState } from 'app/session/rootState'

/**
 * Like `takeLatest`, separately for each record: an action cancels the previous worker only if that has the same id.
 */
export const takeLatestById = <A extends Action>(
  pattern: { match: (action: Action) => action is A },
  getId: (action: A, state: RootState) => string,
  worker: (action: A) => Generator,
) =>
  fork(function* () {
    const tasks = new Map<string, Task>()
    for (;;) {
      const action: A = yield take(pattern.match)
      const id = getId(action, yield select())
      const previous = tasks.get(id)
      if (previous) yield cancel(previous)
      for (const [other, task] of tasks) if (!task.isRunning()) tasks.delete(other)
      tasks.set(id, yield fork(worker, action))
    }
  })
