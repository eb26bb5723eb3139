import type { Action } from '@reduxjs/toolkit'
import type { Task } from 'redux-saga'
import { cancel, fork, take } from 'redux-saga/effects'

/**
 * Like `takeLatest`, for each record by itself: what is asked about another one ends nobody's work.
 * `getId` names the record of an action.
 */
export const takeLatestOf = <A extends Action>(
  pattern: { match: (action: Action) => action is A },
  getId: (action: A) => string,
  worker: (action: A) => Generator,
) =>
  fork(function* () {
    const tasks = new Map<string, Task>()
    for (;;) {
      const action: A = yield take(pattern.match)
      const former = tasks.get(getId(action))
      if (former) yield cancel(former)
      tasks.set(getId(action), yield fork(worker, action))
    }
  })
