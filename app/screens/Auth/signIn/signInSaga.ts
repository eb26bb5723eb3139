import { call } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { EncryptedSession, setAccessTokenExpirationDate } from 'app/services/session/session'
import { enterSession } from './enterSession'
import { signInRequest, type SignInArguments } from './signInRequest'

/** Signs somebody in. It fails only when the server refuses. */
export function* signInSaga(args: SignInArguments) {
  try {
    const session = yield* call(signInRequest, args)
    yield* call([EncryptedSession, 'set'], session)
    yield* call(setAccessTokenExpirationDate, session.expiresIn)
    yield* call(enterSession, session, args)
  } catch (error) {
    reportFailure('signInSaga', error)
    throw error
  }
}
