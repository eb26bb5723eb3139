/*
 * Tests the session store, the expiry check, plain storage and joining another tab's session. The
 * first three tests use the module instance imported above, while the last loads its own to play a
 * newly opened tab. Stored data and failure reports outlive a single test, so both are reset in
 * between.
 */
import { clearReports, reports } from 'app/platform/reports/reports'
import { withSession } from 'app/services/server/withSession'
import { LocalStorage } from 'app/services/state/LocalStorage'
import type * as Sessions from './session'
import {
  clearAccessTokenExpiration,
  convertSession,
  EncryptedSession,
  getAccessToken,
  isAccessTokenExpired,
  setAccessTokenExpirationDate,
  validateSession,
  type Session,
} from './session'

const emptySession = convertSession(null)
/**
 * Where both spellings are present the one from the token response wins, so 'older' is dropped and
 * `SSOid` ends up as `ssoid`.
 */
const ada = convertSession({
  access_token: 'é',
  accessToken: 'older',
  token_type: 'bearer',
  expires_in: 60,
  refresh_token: 'r',
  SSOid: 'u1',
})

beforeEach(() => {
  window.sessionStorage.clear()
  // Tests below compare the entire list of reports, so one left over from an earlier test would
  // fail them.
  clearReports()
})

test('a session is stored, and its subscribers are notified; an invalid one ends it', async () => {
  const notified: Session[] = []
  const stop = EncryptedSession.subscribe((session) => notified.push(session))
  expect(await EncryptedSession.get()).toEqual(emptySession)
  await EncryptedSession.set(ada)
  expect(await EncryptedSession.get()).toEqual({
    accessToken: 'é',
    tokenType: 'bearer',
    expiresIn: 60,
    refreshToken: 'r',
    ssoid: 'u1',
  })
  // The token is encoded before it is sent: 'é' is the two bytes C3 A9 in UTF-8, which give w6k=
  // in Base64.
  expect(getAccessToken(await EncryptedSession.get())).toBe('Bearer w6k=')
  const greet = withSession(({ ssoid, isAuthorized }, word: string) => [word, ssoid, isAuthorized])
  expect(await greet('Hello')).toEqual(['Hello', 'u1', true])
  // Without an id `validateSession` fails, so `set` hands over to `remove`, which notifies
  // subscribers with the empty session.
  await EncryptedSession.set({ ...ada, ssoid: null })
  expect(await EncryptedSession.get()).toEqual(emptySession)
  stop()
  // This removal comes after `stop`, so it must not add a third entry.
  await EncryptedSession.remove()
  expect(notified).toEqual([ada, emptySession])
  // Only the types are checked, so an empty token still passes.
  expect(validateSession({ ...ada, accessToken: '' })).toBe(true)
})

test('a token counts as expired five days early, and if its expiry is unknown', async () => {
  const day = 24 * 3600
  expect(await isAccessTokenExpired()).toBe(true)
  // With a margin of five days, six days leave one to spare, while four put the limit a day in the
  // past.
  await setAccessTokenExpirationDate(6 * day)
  expect(await isAccessTokenExpired()).toBe(false)
  await setAccessTokenExpirationDate(4 * day)
  expect(await isAccessTokenExpired()).toBe(true)
  await setAccessTokenExpirationDate(6 * day)
  await clearAccessTokenExpiration()
  expect(await isAccessTokenExpired()).toBe(true)
  // A null lifetime is stored as the epoch, whose time of 0 reads as unknown.
  await setAccessTokenExpirationDate(null)
  expect(await isAccessTokenExpired()).toBe(true)
  expect(reports.analytics).toEqual([])
})

test('plain values are stored and read; an unreadable one returns the default', async () => {
  await LocalStorage.setItem('place', { city: 'Oakland' })
  const parsed = { shouldParseItem: true }
  expect(await LocalStorage.getItem('place', parsed)).toEqual({ city: 'Oakland' })
  expect(await LocalStorage.getItem('place')).toBe('{"city":"Oakland"}')
  // The default stands in for a missing value only when parsing is requested; otherwise the null
  // comes through.
  expect(await LocalStorage.getItem('none')).toBeNull()
  expect(await LocalStorage.getItem('none', parsed)).toBe('')
  expect(reports.analytics).toEqual([])

  // Written directly, because `setItem` would turn the text into valid JSON.
  window.localStorage.setItem('broken', '{')
  expect(await LocalStorage.getItem('broken', { ...parsed, defaultValue: [] })).toEqual([])
  const circle: { self?: unknown } = {}
  // `JSON.stringify` throws on a cycle; `setItem` reports that instead of rejecting.
  circle.self = circle
  await LocalStorage.setItem('circle', circle)
  expect(reports.analytics.map(({ properties }) => properties?.location)).toEqual([
    'LocalStorage.getItem',
    'LocalStorage.setItem',
  ])
})

test('a signed-out tab does not join the session of another user, even after its renewal', async () => {
  const otherSession = { ...ada, ssoid: 'u2' }
  const from = 'corvantiaTabs beside'
  class Channel {
    listeners: ((message: object) => void)[] = []
    addEventListener(_type: string, listener: () => void) {
      this.listeners.push(listener)
    }
    postMessage({ question: to }: { question?: string }) {
      // Serialized anew for every question, so later changes to `otherSession` show up in the next
      // answer.
      const answer = { session: JSON.stringify(otherSession), expiry: '"2999-01-01"' }
      for (const listener of this.listeners) setTimeout(listener, 0, { data: { answer, from, to } })
    }
  }
  const locks = {
    query: async () => ({ held: [{ name: from }] }),
    request: async (_name: string, work: () => unknown) => work(),
  }
  Object.assign(window, { BroadcastChannel: Channel })
  Object.defineProperty(navigator, 'locks', { value: locks })
  let tab: typeof Sessions | undefined
  // A fresh module registry gives this tab its own `otherUsers` and `joining`, untouched by the
  // tests above.
  jest.isolateModules(() => (tab = jest.requireActual<typeof Sessions>('./session')))
  const { EncryptedSession, endSessionEverywhere, findSessionToJoin } = tab!

  await EncryptedSession.set(ada)
  // Marks u1 as signed out, then records u2, whose session the other tab still holds.
  await endSessionEverywhere()
  // Renewal changes the token but not the id, and the id is what was recorded.
  otherSession.accessToken = 'renewed'
  expect(await findSessionToJoin()).toBeUndefined()
  otherSession.ssoid = 'u3'
  expect(await findSessionToJoin()).toBeDefined()
})
