import {
  clearAccessTokenExpiration,
  convertSession,
  EncryptedSession,
  setAccessTokenExpirationDate,
  validateSession,
  type Session,
} from './session'

/** A text that can't be read is no session. */
const storedSession = () => EncryptedSession.get().catch(() => convertSession(null))

/**
 * Puts the session that `ask` brings in the place of the stored one, and tells whether the failed
 * request may be sent again. A refusal signs the user out. Whoever signed out or in while the answer
 * was on its way is left alone.
 */
export async function renewSession(
  ask: (refreshToken: string | null) => Promise<Session | undefined>,
): Promise<boolean> {
  const former = await storedSession()
  const isStillStored = async () => (await storedSession()).refreshToken === former.refreshToken
  try {
    const session = await ask(former.refreshToken)
    if (!session) return false
    if (!validateSession(session)) throw new Error('The answer holds no session')
    if (!(await isStillStored())) {
      // Another request has renewed the session of the same user meanwhile.
      const { accessToken, ssoid } = await storedSession()
      return Boolean(accessToken) && ssoid === former.ssoid
    }
    await EncryptedSession.set(session)
    await setAccessTokenExpirationDate(session.expiresIn)
    return true
  } catch {
    if (await isStillStored()) {
      await EncryptedSession.remove()
      await clearAccessTokenExpiration()
    }
    return false
  }
}
