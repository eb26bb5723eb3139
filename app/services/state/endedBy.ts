import type { ActionPattern } from 'redux-saga/effects'
import { call, race, take } from 'typed-redux-saga'

/**
 * Ends work once nobody waits for its outcome: `takeLatest(getIdeas, endedBy(clearIdeas, worker))`.
 * What it has sent arrives all the same.
 *
 * Most late answers need no such care: what is kept under the id of its record, or carries it, can be
 * taken for no other's, and the end of a session ends all workers. Otherwise
 * - a newer question ends the former one's work by `takeLatest`, or `takeLatestOf` for each record;
 * - work for a screen ends with it by `endedBy`; in an effect, `whileShown` tells whether it is there;
 * - work that goes on without its screen learns by `whileOpen` where to tell its outcome.
 */
export const endedBy = <Args extends unknown[]>(
  end: ActionPattern,
  work: (...args: Args) => Generator,
) =>
  function* (...args: Args) {
    yield* race([call(work, ...args), take(end)])
  }
