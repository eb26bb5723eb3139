import { call, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { enterSession } from 'app/screens/Auth/enterSession'
import { saveSession } from 'app/services/session/session'
import type { RootState } from 'app/session/rootState'
import { signInRequest, type SignInArguments } from './signInRequest'

/**
 * Signs somebody in, unless they have turned away before the server answers. It fails only when the
 * server refuses.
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
