import { reportFailure } from 'app/analytics/reportFailure'
import { convertToBuffer } from 'app/basics/converters'
import { createSubject } from 'app/basics/createSubject'
import { number, record, text } from 'app/basics/schema'
import { localized } from 'app/i18n/localized'
import { secureStore } from 'app/platform/storage/secureStore'
import {
  isMarkedSignedOut,
  markSignedOut,
  onSignOutMark,
  unmarkSignedOut,
} from 'app/platform/storage/signOutMarks'
import { InvalidResponseError } from 'app/services/server/parseOrThrow'
import { forgetPreviousInstallation } from './previousInstallation'
import {
  AccessTokenExpiration,
  EncryptedSessionKey,
  findSessionsOfTabs,
  joinTabs,
  onRenewal,
  readSerializedSession,
  type SerializedSession,
} from './serializedSession'
import { restoreUserKeys } from './userKeys'

/** All fields are null when nobody is signed in. */
export type Session = {
  accessToken: string | null
  tokenType: string | null
  /** Seconds. */
  expiresIn: number | null
  refreshToken: string | null
  /** The user's id. */
  ssoid: string | null
}

/** A session of ours, or a token answer of the server. */
const sessionRecord = record(
  {
    accessToken: text(null),
    access_token: text(null),
    tokenType: text(null),
    token_type: text(null),
    expiresIn: number(null),
    expires_in: number(null),
    refreshToken: text(null),
    refresh_token: text(null),
    ssoid: text(null),
    SSOid: text(null),
  },
  {},
)

export function convertSession(answer: unknown): Session {
  const session = sessionRecord(answer)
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

/** The session that an answer of the server gives. */
export function readNewSession(answer: unknown) {
  const session = convertSession(answer)
  if (!validateSession(session)) throw new InvalidResponseError()
  return session
}

/** The server no longer accepts the user, who has not left and may sign in again. */
type Refusal = { isRefused?: boolean }

const changes = createSubject<Session & Refusal>()

/** Both may change what is stored, once: a session that was set before them would be lost. */
async function prepareStore() {
  await forgetPreviousInstallation()
  await joinTabs()
}

/** The one stored session. Every change is announced, also when the store failed to keep it. */
export const EncryptedSession = {
  subscribe: changes.subscribe,
  async remove(refusal?: Refusal) {
    await secureStore.removeItem(EncryptedSessionKey).catch(() => {})
    changes.next({ ...convertSession(null), ...refusal })
  },
  async set(session: Session) {
    if (!validateSession(session)) return EncryptedSession.remove()
    const userId = session.ssoid ?? ''
    await prepareStore()
    unmarkSignedOut(userId)
    await restoreUserKeys(userId)
    await secureStore.setItem(EncryptedSessionKey, JSON.stringify(session)).catch(() => {})
    changes.next(session)
  },
  /** Fails when the stored text can't be read. */
  async get(): Promise<Session> {
    await prepareStore()
    const text = await secureStore.getItem(EncryptedSessionKey).catch(() => null)
    const session = convertSession(text ? JSON.parse(text) : null)
    return session.ssoid && isMarkedSignedOut(session.ssoid) ? convertSession(null) : session
  },
}

/** The stored session. One that can't be read belongs to nobody. */
export const storedSession = () => EncryptedSession.get().catch(() => convertSession(null))

/** Signs the user in on this device, until the session runs out. */
export async function saveSession(session: Session) {
  await EncryptedSession.set(session)
  await setAccessTokenExpirationDate(session.expiresIn)
}

const readKept = ({ session }: SerializedSession) => convertSession(JSON.parse(session))

/** Goes on with the session of another tab. */
export async function adoptSession(kept: SerializedSession) {
  // First, or whoever reads the session at once would renew it anew.
  await secureStore.setItem(AccessTokenExpiration, kept.expiry).catch(() => {})
  const session = readKept(kept)
  await EncryptedSession.set(session)
  return session
}

/**
 * Goes on with the session of another tab that has renewed it already, perhaps while this one was starting: of two
 * renewals the server might refuse the second.
 */
export async function takeRenewedSession() {
  // Restored together, all tabs are busy for a while.
  const sessions = await findSessionsOfTabs((await isAccessTokenExpired()) ? 5000 : undefined)
  const { ssoid } = await storedSession()
  const found = sessions.find((kept) => readKept(kept).ssoid === ssoid)
  if (!found || found.expiry <= (await readSerializedSession()).expiry) return false
  if (isNearExpiry(Date.parse(JSON.parse(found.expiry)))) return false
  await adoptSession(found)
  return true
}

/** What the server takes no more. A tab that has asked it nothing since still holds it. */
const revokedTokens = new Set<string | null>()
/** Who was signed in beside a user who has signed out. Their tokens change with each renewal. */
const strangers = new Set<string>()

/**
 * For a tab in which nobody is signed in: the session of whoever has signed in in another one. Where the server has
 * ended the session of a user whose screens are still open, only that user may go on.
 */
export async function findSessionToJoin(userId = '') {
  const sessions = await findSessionsOfTabs()
  return sessions.find((kept) => {
    const { ssoid, accessToken } = readKept(kept)
    if (!ssoid || isMarkedSignedOut(ssoid) || revokedTokens.has(accessToken)) return false
    return userId ? ssoid === userId : !strangers.has(ssoid)
  })
}

/** Signs the user out of this device, or of this tab of a browser. */
export async function endSession(refusal?: Refusal) {
  if (refusal?.isRefused) revokedTokens.add((await storedSession()).accessToken)
  await EncryptedSession.remove(refusal)
  await clearAccessTokenExpiration()
}

/** The user has left, and doesn't become somebody else who is signed in beside this tab. */
async function endSessionHere() {
  await endSession()
  for (const kept of await findSessionsOfTabs()) {
    const { ssoid } = readKept(kept)
    // The user's own tabs may still be ending theirs.
    if (ssoid && !isMarkedSignedOut(ssoid)) strangers.add(ssoid)
  }
}

/** Signs the user out of every tab of a browser. */
export async function endSessionEverywhere() {
  const { ssoid } = await storedSession()
  if (ssoid) markSignedOut(ssoid)
  await endSessionHere()
}

/** Hands on every change of the stored session, and what other tabs tell of it: its renewal, and its user's sign-out. */
export function followSession(listener: (session: Session & Refusal) => void) {
  const stopChanges = EncryptedSession.subscribe(listener)
  const stopMarks = onSignOutMark(async () => {
    const text = await secureStore.getItem(EncryptedSessionKey).catch(() => null)
    if (text && !(await storedSession()).ssoid) await endSessionHere()
  })
  const stopRenewals = onRenewal(async (previous, renewed) => {
    if ((await storedSession()).refreshToken === previous) await adoptSession(renewed)
  })
  return () => {
    stopChanges()
    stopMarks()
    stopRenewals()
  }
}

const missing = () => new Error(localized('common.exceptions.something_went_wrong'))

export const bearer = (accessToken: string) => `Bearer ${convertToBuffer(accessToken)}`

/** The Authorization value of the signed-in user's requests. */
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

/** When the access token runs out, in milliseconds; nothing where that isn't known. */
async function readExpiry() {
  try {
    const text = await secureStore.getItem(AccessTokenExpiration)
    return text ? new Date(JSON.parse(text)).getTime() : undefined
  } catch (error) {
    reportFailure('retrieveAccessTokenExpirationDate', error)
  }
}

/** True from five days before the expiry, so that a token does not run out while it is in use. */
export async function isAccessTokenExpired() {
  const expiry = await readExpiry()
  return !expiry || isNearExpiry(expiry)
}

/** Whether the server surely refuses the token by now. */
export async function hasAccessTokenRunOut() {
  const expiry = await readExpiry()
  return !!expiry && Date.now() > expiry
}
