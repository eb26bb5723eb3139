import type { Action } from '@reduxjs/toolkit'
import { select } from 'typed-redux-saga'
import { quietWorker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import { showError } from './showError'

/** Ignores errors once the user has left the screen: a dialog would surprise them on another one. */
export const ignoreErrorsOnceLeft = (
  hasLeft: (state: RootState) => boolean,
  run: () => Generator,
) =>
  function* () {
    try {
      yield* run()
    } catch (error) {
      if (!(yield* select(hasLeft))) throw error
    }
  }

/** A worker that also shows its errors to the user, in a dialog. */
export const authWorker = <A extends Action>(
  location: string,
  run: (action: A) => Generator,
  onFailure: (message: string) => Action,
) =>
  quietWorker(location, run, (message) => {
    showError(message)
    return onFailure(message)
  })
