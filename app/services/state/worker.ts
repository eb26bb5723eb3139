import type { Action } from '@reduxjs/toolkit'
import { put } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { joinPress } from './pressWork'

type Run<A> = (action: A) => Generator
type OnFailure<A> = (message: string, action: A, error: unknown) => Action | undefined

function createWorker<A extends Action>(
  location: string,
  run: Run<A>,
  onFailure?: OnFailure<A>,
  isQuiet = false,
) {
  return function* (action: A) {
    const endPress = joinPress()
    try {
      yield* run(action)
    } catch (error) {
      const message = reportFailure(location, error)
      if (!isQuiet) showErrorToast(message)
      const failure = onFailure?.(message, action, error)
      if (failure) yield* put(failure)
    } finally {
      endPress()
    }
  }
}

/**
 * A saga whose body contains only the success path. An error is reported under `location`, shown to the user on
 * whatever screen they are by then, and put as the failure action, so that it can never stop the watcher. The button
 * that has started the work is locked until it ends.
 */
export const worker = <A extends Action>(location: string, run: Run<A>, onFailure?: OnFailure<A>) =>
  createWorker(location, run, onFailure)

/**
 * A worker that shows no error toast: the screen shows the error itself or keeps its previous content, or the user
 * hasn't started the work.
 */
export const quietWorker = <A extends Action>(
  location: string,
  run: Run<A>,
  onFailure?: OnFailure<A>,
) => createWorker(location, run, onFailure, true)
