import { select, take } from 'typed-redux-saga'
import { selectIsSessionRevoked } from './authSelectors'
import { onUserChanged } from './authSlice'

/**
 * Runs idempotent work. If it fails because the server has ended the session, the work runs again once the user has
 * signed in again. If they don't, or somebody else does, the end of the session cancels it.
 */
export function* repeatAfterSignIn<Result>(work: () => Generator<unknown, Result>) {
  try {
    return yield* work()
  } catch (error) {
    if (!(yield* select(selectIsSessionRevoked))) throw error
    yield* take(onUserChanged)
    return yield* work()
  }
}
