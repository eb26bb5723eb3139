import { call, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { enterSession } from 'app/screens/Auth/enterSession'
import { saveSession } from 'app/services/session/session'
import type { RootState } from 'app/session/rootState'
import { signInRequest, type SignInArguments } from './signInRequest'

/**
 * Signs the user in. Returns false, without a session, if they have left the screen before the response (`hasLeft`).
 * Throws if the request fails, but not if an outside service does.
 */
export function* signInSaga(args: SignInArguments, hasLeft?: (state: RootState) => boolean) {
  try {
    const session = yield* call(signInRequest, args)
    if (hasLeft && (yield* select(hasLeft))) return false
    yield* call(saveSession, session)
    yield* call(enterSession, session, args)
    return true
  } catch (error) {
    reportFailure('signInSaga', error)
    throw error
  }
}
