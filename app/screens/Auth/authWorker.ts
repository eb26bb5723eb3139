import type { Action } from '@reduxjs/toolkit'
import { put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { joinPress } from 'app/services/state/pressWork'
import type { RootState } from 'app/session/rootState'
import { showError } from './showError'

/** The answer is for the screen that asked. On another one it would sign in, or complain, by surprise. */
export const forOpenScreen = (hasLeft: (state: RootState) => boolean, run: () => Generator) =>
  function* () {
    try {
      yield* run()
    } catch (error) {
      if (!(yield* select(hasLeft))) throw error
    }
  }

/** A worker whose failure is put as each of the failure actions, and shown to the user. */
export const authWorker = <A extends Action>(
  location: string,
  run: (action: A) => Generator,
  ...failures: ((message: string) => Action)[]
) =>
  function* (action: A) {
    const endPress = joinPress()
    try {
      yield* run(action)
    } catch (error) {
      const message = reportFailure(location, error)
      for (const failure of failures) yield* put(failure(message))
      showError(message)
    } finally {
      endPress()
    }
  }
