import { reportFailure } from 'app/analytics/reportFailure'
import { convertToBuffer } from 'app/basics/converters'
import { createSubject } from 'app/basics/createSubject'
import { number, object, string } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { secureStore } from 'app/platform/storage/secureStore'
import {
  isMarkedSignedOut,
  markSignedOut,
  onSignOutMark,
  unmarkSignedOut,
} from 'app/platform/storage/signOutMarks'
import { InvalidResponseError } from 'app/services/server/parseOrThrow'
import {
  getSessionKey,
  isSignOutPending,
  startPendingSignOut,
  stopPendingSignOut,
  takeInterruptedSignOut,
} from './pendingSignOut'
import { forgetPreviousInstallation } from './previousInstallation'
import {
  AccessTokenExpiration,
  EncryptedSessionKey,
  findSessionsOfTabs,
  joinTabs,
  onSessionRefreshed,
  readSerializedSession,
  type SerializedSession,
} from './serializedSession'
import { hideUserKeys, restoreUserKeys } from './userKeys'

/** The session of the signed-in user. All fields are null when nobody is signed in. */
export type Session = {
  accessToken: string | null
  tokenType: string | null
  /** Seconds. */
  expiresIn: number | null
  refreshToken: string | null
  /** The user's id. */
  ssoid: string | null
}

/** The fields of a stored session, and of a token response of the server. */
const sessionRecord = object(
  {
    accessToken: string(null),
    access_token: string(null),
    tokenType: string(null),
    token_type: string(null),
    expiresIn: number(null),
    expires_in: number(null),
    refreshToken: string(null),
    refresh_token: string(null),
    ssoid: string(null),
    SSOid: string(null),
  },
  {},
)

export function convertSession(source: unknown): Session {
  const session = sessionRecord(source)
  return {
    accessToken: session.access_token ?? session.accessToken,
    tokenType: session.token_type ?? session.tokenType,
    expiresIn: session.expires_in ?? session.expiresIn,
    refreshToken: session.refresh_token ?? session.refreshToken,
    ssoid: session.SSOid ?? session.ssoid,
  }
}

/** @internal */
export const validateSession = (session?: Partial<Session> | null) =>
  [session?.accessToken, session?.tokenType, session?.ssoid].every(
    (value) => typeof value === 'string',
  )

/** Parses a token response of the server. */
export function parseNewSession(response: unknown) {
  const session = convertSession(response)
  if (!validateSession(session)) throw new InvalidResponseError()
  return session
}

/** Set if the server has revoked the session. The user has not signed out, and may sign in again. */
type Revocation = { isRevoked?: boolean }

const changes = createSubject<Session & Revocation>()

/**
 * Deletes the session of a previous installation, and joins the session of other tabs, each once. This runs before
 * the stored session is read or set, or it could overwrite a new one.
 */
async function prepareStore() {
  await forgetPreviousInstallation()
  await joinTabs()
}

/** The stored session. Subscribers are notified of every change, even if storing it has failed. */
export const EncryptedSession = {
  subscribe: changes.subscribe,
  async remove(revocation?: Revocation) {
    await secureStore.removeItem(getSessionKey()).catch(() => {})
    // A user who is signing out isn't asked to sign in again.
    const reason = isSignOutPending() ? undefined : revocation
    stopPendingSignOut()
    changes.next({ ...convertSession(null), ...reason })
  },
  /** With `isRenewal` the session stays the same, under other tokens. */
  async set(session: Session, isRenewal = false) {
    if (!validateSession(session)) return EncryptedSession.remove()
    const userId = session.ssoid ?? ''
    await prepareStore()
    if (!isRenewal) {
      stopPendingSignOut()
      unmarkSignedOut(userId)
      await restoreUserKeys(userId)
      // A phone may refuse to store the new session. The next start must not find the previous user's.
      await secureStore.removeItem(EncryptedSessionKey).catch(() => {})
    }
    await secureStore.setItem(getSessionKey(), JSON.stringify(session)).catch(() => {})
    changes.next(session)
  },
  /** Throws if the stored session can't be parsed. */
  async get(): Promise<Session> {
    await prepareStore()
    const text = await secureStore.getItem(getSessionKey()).catch(() => null)
    const session = convertSession(text ? JSON.parse(text) : null)
    const hasEnded = session.ssoid && isMarkedSignedOut(session.ssoid) && !isSignOutPending()
    return hasEnded ? convertSession(null) : session
  },
}

/** The stored session; all fields are null if it can't be parsed. */
export const storedSession = () => EncryptedSession.get().catch(() => convertSession(null))

/** Signs the user in on this device, until the session expires. */
export async function saveSession(session: Session, isRenewal?: boolean) {
  await EncryptedSession.set(session, isRenewal)
  await setAccessTokenExpirationDate(session.expiresIn)
}

const parseSession = ({ session }: SerializedSession) => convertSession(JSON.parse(session))

/** Takes over the session of another tab. */
export async function adoptSession(kept: SerializedSession, isRenewal?: boolean) {
  // Stored first: otherwise a subscriber that reads the new session at once would renew it again.
  await secureStore.setItem(AccessTokenExpiration, kept.expiry).catch(() => {})
  const session = parseSession(kept)
  await EncryptedSession.set(session, isRenewal)
  return session
}

/**
 * Takes over the session of another tab that has already renewed it, perhaps while this one was starting: the server
 * might reject a second renewal. Returns false if there is none.
 */
export async function takeRefreshedSession() {
  // The other tabs have already ended this session. If they have one of the same user, it is a new one.
  if (isSignOutPending()) return false
  // If the browser restores many tabs at once, they respond slowly.
  const sessions = await findSessionsOfTabs((await isAccessTokenExpired()) ? 5000 : undefined)
  const { ssoid } = await storedSession()
  const found = sessions.find((kept) => parseSession(kept).ssoid === ssoid)
  if (!found || found.expiry <= (await readSerializedSession()).expiry) return false
  if (isNearExpiry(Date.parse(JSON.parse(found.expiry)))) return false
  await adoptSession(found, true)
  return true
}

/** Access tokens that the server has revoked. A tab that has sent no request since still holds them. */
const revokedTokens = new Set<string | null>()
/**
 * The ids of users who had a session in another tab when the user of this one signed out. Ids, because tokens change
 * with each renewal.
 */
const otherUsers = new Set<string>()

/**
 * For a tab in which nobody is signed in: finds a session in the other tabs. If the server has revoked the session of
 * `userId`, whose screens are still open, only one of that user counts.
 */
export async function findSessionToJoin(userId = '') {
  const sessions = await findSessionsOfTabs()
  return sessions.find((kept) => {
    const { ssoid, accessToken } = parseSession(kept)
    if (!ssoid || isMarkedSignedOut(ssoid) || revokedTokens.has(accessToken)) return false
    return userId ? ssoid === userId : !otherUsers.has(ssoid)
  })
}

/** Signs the user out of this device, or of this tab of a browser. */
export async function endSession(revocation?: Revocation) {
  if (revocation?.isRevoked) revokedTokens.add((await storedSession()).accessToken)
  await EncryptedSession.remove(revocation)
  await clearAccessTokenExpiration()
}

/** Signs the user out of this tab, which then doesn't take over another user's session from another tab. */
async function endSessionHere() {
  await endSession()
  for (const kept of await findSessionsOfTabs()) {
    const { ssoid } = parseSession(kept)
    // The user's own other tabs may still be signing out.
    if (ssoid && !isMarkedSignedOut(ssoid)) otherUsers.add(ssoid)
  }
}

/**
 * Signs the user out while this page still saves something with the session: of every other tab, and of the next start
 * of the app. Returns false if nobody is signed in.
 */
export async function beginSignOut() {
  await startPendingSignOut()
  const { ssoid } = await storedSession()
  if (ssoid) markSignedOut(ssoid)
  return isSignOutPending()
}

/** Signs the user out of every tab of a browser. */
export async function endSessionEverywhere() {
  const { ssoid } = await storedSession()
  // After a `beginSignOut` the other tabs know it, and the same user may have signed in again there.
  if (ssoid && !isSignOutPending()) markSignedOut(ssoid)
  await endSessionHere()
}

/** Removes and returns the session of a sign-out that was interrupted: by a reload, a crash or the next sign-in. */
export async function takeInterruptedSession() {
  const text = await takeInterruptedSignOut()
  return convertSession(text ? JSON.parse(text) : null)
}

/** Hides what the device keeps for a user who has signed out, unless they have signed in again: perhaps in another tab. */
export async function hideUserData(userId: string) {
  const others = isMarkedSignedOut(userId) ? [] : (await findSessionsOfTabs()).map(parseSession)
  const sessions = [await storedSession(), ...others]
  if (!sessions.some(({ ssoid }) => ssoid === userId)) await hideUserKeys(userId)
}

/**
 * Calls the listener with every change of the stored session, including those that another tab has made: a renewal,
 * or a sign-out (`isSignedOutElsewhere`), after which the listener has to end the session of this tab.
 */
export function subscribeToSession(
  listener: (session: Session & Revocation & { isSignedOutElsewhere?: boolean }) => void,
) {
  const stopChanges = EncryptedSession.subscribe(listener)
  const stopMarks = onSignOutMark(async () => {
    const text = await secureStore.getItem(EncryptedSessionKey).catch(() => null)
    const hasEnded = text && !(await storedSession()).ssoid
    if (hasEnded) listener({ ...convertSession(null), isSignedOutElsewhere: true })
  })
  const stopRefreshes = onSessionRefreshed(async (previous, refreshed) => {
    if ((await storedSession()).refreshToken === previous) await adoptSession(refreshed, true)
  })
  return () => {
    stopChanges()
    stopMarks()
    stopRefreshes()
  }
}

const missing = () => new Error(localized('common.exceptions.something_went_wrong'))

export const bearer = (accessToken: string) => `Bearer ${convertToBuffer(accessToken)}`

/** The Authorization header of the signed-in user's requests. */
export function getAccessToken({ accessToken }: Session) {
  if (typeof accessToken !== 'string') throw missing()
  return bearer(accessToken)
}

/** @public */
export const getRefreshToken = async () => (await EncryptedSession.get()).refreshToken

const expiryMargin = 5 * 24 * 3600 * 1000
const isNearExpiry = (expiry: number) => Date.now() > expiry - expiryMargin

/** @internal */
export async function setAccessTokenExpirationDate(expiresIn?: number | null) {
  try {
    // Without a lifetime the token counts as expired.
    const expiry = expiresIn == null ? new Date(0) : new Date()
    expiry.setSeconds(expiresIn ?? 0)
    await secureStore.setItem(AccessTokenExpiration, JSON.stringify(expiry))
  } catch (error) {
    reportFailure('setAccessTokenExpirationDate', error)
  }
}

/** @internal */
export async function clearAccessTokenExpiration() {
  try {
    await secureStore.removeItem(AccessTokenExpiration)
  } catch (error) {
    reportFailure('clearAccessTokenExpiration', error)
  }
}

/** When the access token expires, in milliseconds; undefined if that is unknown. */
async function readExpiry() {
  try {
    const text = await secureStore.getItem(AccessTokenExpiration)
    return text ? new Date(JSON.parse(text)).getTime() : undefined
  } catch (error) {
    reportFailure('retrieveAccessTokenExpirationDate', error)
  }
}

/** True from five days before the expiry, so that a token does not expire while it is in use. */
export async function isAccessTokenExpired() {
  const expiry = await readExpiry()
  return !expiry || isNearExpiry(expiry)
}

/** Whether the access token has really expired, without the margin of five days. False if the expiry is unknown. */
export async function isAccessTokenPastExpiry() {
  const expiry = await readExpiry()
  return !!expiry && Date.now() > expiry
}
