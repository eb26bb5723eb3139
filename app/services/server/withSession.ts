import { EncryptedSession, type Session } from 'app/services/session/session'

type SessionWithFlag = Session & { isAuthorized: boolean }

/** Wraps a function that needs the session: it gets the stored one before the arguments of the call. */
export const withSession =
  <Arguments extends unknown[], Result>(
    run: (session: SessionWithFlag, ...args: Arguments) => Result,
  ) =>
  async (...args: Arguments) => {
    const session = await EncryptedSession.get()
    return run({ ...session, isAuthorized: Boolean(session.accessToken) }, ...args)
  }
