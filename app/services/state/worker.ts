import type { Action } from '@reduxjs/toolkit'
import { put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { joinPress } from './pressWork'

/**
 * A background worker whose body holds only the normal course. An error is reported under
 * `location` and put as the failure action, so that it can never stop the watcher. The button whose
 * press started the work is locked until it ends.
 */
export function worker<A extends Action>(
  location: string,
  run: (action: A) => Generator,
  onFailure?: (message: string, action: A) => Action | undefined,
) {
  return function* (action: A) {
    const endPress = joinPress()
    try {
      yield* run(action)
    } catch (error) {
      const message = reportFailure(location, error)
      const failure = onFailure?.(message, action)
      if (failure) yield* put(failure)
    } finally {
      endPress()
    }
  }
}
