import axios from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { buildUrl } from 'app/services/server/buildUrl'
import { Endpoints, GrantTypes } from 'app/services/server/endpoints'
import { identityHeaders } from 'app/services/server/identityHeaders'
import {
  EncryptedSession,
  endSession,
  getSsoHandshakeToken,
  hasAccessTokenRunOut,
  readNewSession,
  setAccessTokenExpirationDate,
  storedSession,
  type Session,
} from './session'

const TIMEOUT = 30_000

/** Exchanges a refresh token for a new session, which it does not store. */
async function refreshSessionRequest(refresh_token: string | null): Promise<Session> {
  if (!refresh_token) throw new Error('No refresh token')
  const headers = { ...identityHeaders(), Authorization: await getSsoHandshakeToken() }
  const body = { grant_type: GrantTypes.RefreshToken, refresh_token }
  const url = await buildUrl(Endpoints.RefreshToken)
  const { data } = await axios.post(url, body, { headers, timeout: TIMEOUT })
  return readNewSession(data)
}

/** A server that can't be reached, or that its gateway answers for, has refused nobody. */
const isServerAway = (error: unknown) =>
  axios.isAxiosError(error) && [0, 502, 503, 504].includes(error.response?.status ?? 0)

async function exchange(former: Session) {
  const isStillStored = async () => (await storedSession()).refreshToken === former.refreshToken
  try {
    const session = await refreshSessionRequest(former.refreshToken)
    if (!(await isStillStored())) return
    await EncryptedSession.set(session)
    await setAccessTokenExpirationDate(session.expiresIn)
  } catch (error) {
    reportFailure('refreshSessionRequest', error)
    if (isServerAway(error) || !(await isStillStored())) return
    await endSession({ isRefused: true })
  }
}

/** One for each refresh token: of two, the server might refuse the second. */
const renewals = new Map<string | null, Promise<void>>()

/**
 * The session with which a request may be sent again that had failed with the session `sent`.
 * Nothing, when there is no newer one to be had or somebody else has signed in. A refusal signs the
 * user out.
 */
export async function renewSession(sent: Session, method = 'GET'): Promise<Session | undefined> {
  // A server that fails may have made the payment all the same, unless the session was over.
  const mayRepeat = method.toUpperCase() === 'GET' || (await hasAccessTokenRunOut())
  const former = await storedSession()
  if (former.accessToken && former.accessToken === sent.accessToken) {
    const key = former.refreshToken
    const renewal = renewals.get(key) ?? exchange(former).finally(() => renewals.delete(key))
    renewals.set(key, renewal)
    await renewal
  }
  const session = await storedSession()
  const isNewer = session.accessToken !== sent.accessToken
  const isSameUser = session.ssoid === sent.ssoid
  return session.accessToken && isNewer && isSameUser && mayRepeat ? session : undefined
}
