import type { ActionPattern } from 'redux-saga/effects'
import { cancel, fork, take } from 'typed-redux-saga'

/**
 * Runs work that goes on when its screen is left. `isOpen` tells the work whether its outcome still
 * has somewhere to go: after an action that matches `left` it belongs to no screen any more, and must
 * not touch the one that took its place.
 */
export function* whileOpen<Result>(
  left: ActionPattern,
  work: (isOpen: () => boolean) => Generator<unknown, Result, unknown>,
) {
  const screen = yield* fork(function* () {
    yield* take(left)
  })
  try {
    return yield* work(() => screen.isRunning())
  } finally {
    yield* cancel(screen)
  }
}
