import type { ActionPattern } from 'redux-saga/effects'
import { call, race, take } from 'typed-redux-saga'

/**
 * Ends work once nobody waits for its outcome: `takeLatest(getIdeas, cancelOn(clearIdeas, worker))`.
 * What it has sent arrives all the same.
 *
 * Most late answers need no such care: what is kept under the id of its record, or carries it, can be
 * taken for no other's, and the end of a session ends all workers. Otherwise
 * - a newer question ends the work on the former one: `takeLatest`, or `takeLatestById` for each record;
 *   where it is asked again and again, only a newer answer does: `takeLatestResponseById`;
 * - work for a screen ends with it: `cancelOn`, and in a component `whileMounted` or `useIsStillFocused`;
 * - work that must be done without its screen, too, learns from `whileOpen` where to tell its outcome.
 *
 * A worker holds a `race` of its own where it is ended for one record only, or has something left to do
 * then. Changes that must all arrive, in their order, go `inQueue`.
 */
export const cancelOn = <Args extends unknown[]>(
  end: ActionPattern,
  work: (...args: Args) => Generator,
) =>
  function* (...args: Args) {
    yield* race([call(work, ...args), take(end)])
  }
