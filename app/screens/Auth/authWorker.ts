import type { Action } from '@reduxjs/toolkit'
import { select } from 'typed-redux-saga'
import { quietWorker } from 'app/services/state/worker'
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

/** A worker whose failure is shown to the user, too. */
export const authWorker = <A extends Action>(
  location: string,
  run: (action: A) => Generator,
  onFailure: (message: string) => Action,
) =>
  quietWorker(location, run, (message) => {
    showError(message)
    return onFailure(message)
  })
