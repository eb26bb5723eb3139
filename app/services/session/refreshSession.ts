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
import { broadcastSessionRefresh } from './serializedSession'
import {
  endSession,
  getAccessToken,
  isAccessTokenPastExpiry,
  saveSession,
  parseNewSession,
  storedSession,
  takeRefreshedSession,
  type Session,
} from './session'

const TIMEOUT = 30_000

/** Session renewal (token refresh): exchanges the refresh token for a new session. */
type Exchange = (body: object) => Promise<{ data: unknown }>

const exchangeDirectly: Exchange = async (body) => {
  const headers = { ...identityHeaders(), Authorization: await getSsoHandshakeToken() }
  return axios.post(await buildUrl(Endpoints.RefreshToken), body, { headers, timeout: TIMEOUT })
}

/** How many times in a row the server has responded to the renewal of a session with a 500. */
const serverErrors = { refreshToken: '', times: 0, lastAt: 0 }
const MAX_SERVER_ERRORS = 3
/** In milliseconds. Errors within this time have the same cause, and count once. */
const ERROR_WINDOW = 5000

function countServerErrors(refreshToken: string) {
  if (serverErrors.refreshToken !== refreshToken) {
    Object.assign(serverErrors, { refreshToken, times: 0, lastAt: 0 })
  }
  if (Date.now() - serverErrors.lastAt >= ERROR_WINDOW) {
    serverErrors.times++
    serverErrors.lastAt = Date.now()
  }
  return serverErrors.times
}

/**
 * Whether the server fails for this user alone: it responds with a 500 to their own request, but properly to one for
 * their public profile.
 */
async function isUserUnknown(session: Session) {
  const headers = { Authorization: getAccessToken(session) }
  const hasServerError = await anonymousClient
    .get(Endpoints.MyProfile, { headers })
    .then(() => false, isInternalServerError)
  // If all profiles fail, it is an outage that will end. A signed-out user could not sign in again during it.
  const arePublicProfilesUp = () =>
    anonymousClient
      .get(path`/v1/profiles/${session.ssoid ?? ''}`)
      .then(Boolean, (error) => classifyError(error) !== 'outcomeUnknown')
  return hasServerError && arePublicProfilesUp()
}

/**
 * Whether a failed renewal ends the session. It does if the server rejects the refresh token. A 500 ends it only if
 * it repeats, and for this user alone. A session without a refresh token ends when its access token expires.
 */
async function hasSessionEnded(session: Session, error: unknown) {
  if (!session.refreshToken) return isAccessTokenPastExpiry()
  if (!isInternalServerError(error))
    return ['clientError', 'unauthorized'].includes(classifyError(error) ?? '')
  return countServerErrors(session.refreshToken) >= MAX_SERVER_ERRORS && isUserUnknown(session)
}

async function refresh(previous: Session, exchange: Exchange) {
  const isStillStored = async () => (await storedSession()).refreshToken === previous.refreshToken
  const { refreshToken: refresh_token } = previous
  const lock = acquireTabLock('corvantiaRenewal')
  // The tab that holds the lock may have been frozen by the browser.
  await withTimeout(lock, TIMEOUT).catch(() => {})
  try {
    if (!(await isStillStored()) || (await takeRefreshedSession())) return
    if (!refresh_token) throw new Error('No refresh token')
    const { data } = await exchange({ grant_type: GrantTypes.RefreshToken, refresh_token })
    const session = parseNewSession(data)
    if (!(await isStillStored())) return
    await saveSession(session, true)
    await broadcastSessionRefresh(refresh_token)
  } catch (error) {
    reportFailure('refreshSessionRequest', error)
    if (!(await hasSessionEnded(previous, error)) || !(await isStillStored())) return
    await endSession({ isRevoked: true })
  } finally {
    void lock.then((release) => release())
  }
}

/**
 * The renewals in flight, by refresh token. Requests that fail at the same time share one: the server might reject a
 * second renewal.
 */
const refreshes = new Map<string | null, Promise<void>>()

/** A request that has failed. */
type FailedRequest = {
  method?: string
  /** The next poll repeats the request soon. */
  isPolled?: boolean
}

/**
 * Renews the session after a request with the session `sent` has failed, and returns the new one for a retry.
 * Undefined if there is no newer session, if another user has signed in, or if the request must not be retried. If
 * the server rejects the refresh token, the user is signed out.
 */
export async function refreshSession(
  sent: Session,
  { method = 'GET', isPolled }: FailedRequest = {},
  exchange = exchangeDirectly,
): Promise<Session | undefined> {
  const isPastExpiry = await isAccessTokenPastExpiry()
  // Otherwise polling would send a server in trouble many times as many requests as a healthy one.
  if (isPolled && !isPastExpiry) return undefined
  // Despite a server error, a payment may have gone through, unless the session had expired.
  const canRetry = method.toUpperCase() === 'GET' || isPastExpiry
  const previous = await storedSession()
  if (previous.accessToken && previous.accessToken === sent.accessToken) {
    const key = previous.refreshToken
    const pendingRefresh =
      refreshes.get(key) ?? refresh(previous, exchange).finally(() => refreshes.delete(key))
    refreshes.set(key, pendingRefresh)
    await pendingRefresh
  }
  const session = await storedSession()
  const isNewer = session.accessToken !== sent.accessToken
  const isSameUser = session.ssoid === sent.ssoid
  return session.accessToken && isNewer && isSameUser && canRetry ? session : undefined
}
