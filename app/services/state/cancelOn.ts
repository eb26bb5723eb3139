import type { ActionPattern } from 'redux-saga/effects'
import { call, race, take } from 'typed-redux-saga'

/**
 * Cancels a worker when an action arrives: `takeLatest(getIdeas, cancelOn(clearIdeas, worker))`. What it has already
 * sent still reaches the server.
 *
 * Most workers need no such protection against stale responses and race conditions: state that is kept by the id of
 * its record (`keptById`), or a response that contains the id, can't be mistaken for another one's, and the end of a
 * session cancels all workers. Otherwise
 * - a new request cancels the previous one: `takeLatest`, or `takeLatestById` for each record; with polling, only a
 *   new response does: `takeLatestResponseById`;
 * - work for a screen ends with it: `cancelOn`, and in a component `whileMounted` or `useIsStillFocused`;
 * - work that must finish even without its screen checks with `whileOpen` whether that is still open.
 *
 * A worker has a `race` of its own if it is cancelled for one record only, or has to clean up afterwards. Changes
 * that must all be saved, in their order, go through a queue: `inQueue`.
 */
export const cancelOn = <Args extends unknown[]>(
  end: ActionPattern,
  work: (...args: Args) => Generator,
) =>
  function* (...args: Args) {
    yield* race([call(work, ...args), take(end)])
  }
