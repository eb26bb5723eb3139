import axios from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { acquireTabLock } from 'app/platform/device/tabLock'
import { withTimeout } from 'app/platform/device/withTimeout'
import { buildUrl } from 'app/services/server/buildUrl'
import { isInternalServerError, classifyError } from 'app/services/server/classifyError'
import { anonymousClient } from 'app/services/server/createClient'
import { Endpoints, GrantTypes } from 'app/services/server/endpoints'
import { identityHeaders } from 'app/services/server/identityHeaders'
import { path } from 'app/services/server/path'
import { getSsoHandshakeToken } from './handshake'
import { broadcastRenewal } from './serializedSession'
import {
  endSession,
  getAccessToken,
  hasAccessTokenRunOut,
  saveSession,
  readNewSession,
  storedSession,
  takeRenewedSession,
  type Session,
} from './session'

const TIMEOUT = 30_000

type Exchange = (body: object) => Promise<{ data: unknown }>

const exchangeDirectly: Exchange = async (body) => {
  const headers = { ...identityHeaders(), Authorization: await getSsoHandshakeToken() }
  return axios.post(await buildUrl(Endpoints.RefreshToken), body, { headers, timeout: TIMEOUT })
}

/** How often in a row the server has stumbled over the renewal of a session. */
const stumbles = { refreshToken: '', times: 0, lastAt: 0 }
const MAX_STUMBLES = 3
/** What fails in the same moment fails for one reason. */
const ONE_MOMENT = 5000

function countStumbles(refreshToken: string) {
  if (stumbles.refreshToken !== refreshToken) {
    Object.assign(stumbles, { refreshToken, times: 0, lastAt: 0 })
  }
  if (Date.now() - stumbles.lastAt >= ONE_MOMENT) {
    stumbles.times++
    stumbles.lastAt = Date.now()
  }
  return stumbles.times
}

/** The server tells everybody else of this user, and stumbles only over what the user asks for. */
async function isUserUnknown(session: Session) {
  const headers = { Authorization: getAccessToken(session) }
  const isStumble = await anonymousClient
    .get(Endpoints.MyProfile, { headers })
    .then(() => false, isInternalServerError)
  // An outage of all profiles is over some time, and nobody could sign in meanwhile.
  const isWell = () =>
    anonymousClient
      .get(path`/v1/profiles/${session.ssoid ?? ''}`)
      .then(Boolean, (error) => classifyError(error) !== 'outcomeUnknown')
  return isStumble && isWell()
}

/**
 * A server that stumbles has refused nobody: only its word about the token ends a session, or the same
 * stumble again and again. One without a refresh token ends by itself.
 */
async function isOver(session: Session, error: unknown) {
  if (!session.refreshToken) return hasAccessTokenRunOut()
  if (!isInternalServerError(error))
    return ['clientError', 'unauthorized'].includes(classifyError(error) ?? '')
  return countStumbles(session.refreshToken) >= MAX_STUMBLES && isUserUnknown(session)
}

async function renew(previous: Session, exchange: Exchange) {
  const isStillStored = async () => (await storedSession()).refreshToken === previous.refreshToken
  const { refreshToken: refresh_token } = previous
  const lock = acquireTabLock('corvantiaRenewal')
  // The browser may have put the tab to sleep that holds it.
  await withTimeout(lock, TIMEOUT).catch(() => {})
  try {
    if (!(await isStillStored()) || (await takeRenewedSession())) return
    if (!refresh_token) throw new Error('No refresh token')
    const { data } = await exchange({ grant_type: GrantTypes.RefreshToken, refresh_token })
    const session = readNewSession(data)
    if (!(await isStillStored())) return
    await saveSession(session)
    await broadcastRenewal(refresh_token)
  } catch (error) {
    reportFailure('refreshSessionRequest', error)
    if (!(await isOver(previous, error)) || !(await isStillStored())) return
    await endSession({ isRefused: true })
  } finally {
    void lock.then((giveBack) => giveBack())
  }
}

/** One for each refresh token: of two, the server might refuse the second. */
const renewals = new Map<string | null, Promise<void>>()

/** A request that has failed. */
type Sent = {
  method?: string
  /** The request is repeated in a moment anyway. */
  isPolled?: boolean
}

/**
 * The session with which a request may be sent again that had failed with the session `sent`.
 * Nothing, when there is no newer one to be had or somebody else has signed in. A refusal signs the
 * user out.
 */
export async function renewSession(
  sent: Session,
  { method = 'GET', isPolled }: Sent = {},
  exchange = exchangeDirectly,
): Promise<Session | undefined> {
  const hasRunOut = await hasAccessTokenRunOut()
  // A server in trouble would be asked many times as often as one that answers.
  if (isPolled && !hasRunOut) return undefined
  // A server that fails may have made the payment all the same, unless the session was over.
  const mayRepeat = method.toUpperCase() === 'GET' || hasRunOut
  const previous = await storedSession()
  if (previous.accessToken && previous.accessToken === sent.accessToken) {
    const key = previous.refreshToken
    const renewal =
      renewals.get(key) ?? renew(previous, exchange).finally(() => renewals.delete(key))
    renewals.set(key, renewal)
    await renewal
  }
  const session = await storedSession()
  const isNewer = session.accessToken !== sent.accessToken
  const isSameUser = session.ssoid === sent.ssoid
  return session.accessToken && isNewer && isSameUser && mayRepeat ? session : undefined
}
