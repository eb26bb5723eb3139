import type { ActionPattern } from 'redux-saga/effects'
import { cancel, fork, take } from 'typed-redux-saga'

/**
 * Runs work that continues after its screen has closed. `isOpen` tells the work whether the screen is still open.
 * After an action that matches `closeAction`, `isOpen` returns false, and the outcome must not change the screen that
 * is open by then.
 */
export function* whileOpen<Result>(
  closeAction: ActionPattern,
  work: (isOpen: () => boolean) => Generator<unknown, Result, unknown>,
) {
  const screen = yield* fork(function* () {
    yield* take(closeAction)
  })
  try {
    return yield* work(() => screen.isRunning())
  } finally {
    yield* cancel(screen)
  }
}
