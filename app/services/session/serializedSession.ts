import { object, string } from 'app/basics/schema'
import {
  respondToTabs,
  queryTabs,
  onTabMessage,
  broadcastToTabs,
} from 'app/platform/storage/otherTabs'
import { secureStore } from 'app/platform/storage/secureStore'

// Storage keys. Users stay signed in across updates, so these never change.
export const EncryptedSessionKey = 'corvantiaSession'
export const AccessTokenExpiration = 'corvantiaAccessTokenExpiration'

/** A session and its expiry as they are stored. */
const serializedSession = object({ session: string(''), expiry: string('') }, {})
export type SerializedSession = ReturnType<typeof serializedSession>

export async function readSerializedSession() {
  const read = (key: string) => secureStore.getItem(key).catch(() => null)
  return serializedSession({
    session: await read(EncryptedSessionKey),
    expiry: await read(AccessTokenExpiration),
  })
}

/** The sessions of the other open tabs of the browser, the one that expires last first. */
export async function findSessionsOfTabs(longestWait?: number) {
  const sessions = (await queryTabs(longestWait)).map((answer) => serializedSession(answer))
  return sessions.filter(({ session }) => session).sort((a, b) => (a.expiry < b.expiry ? 1 : -1))
}

/** The other tab may run an older version of the app, so these names never change. */
const refresh = object({ former: string(''), kept: serializedSession }, {})

/**
 * Sends the renewed session to the other tabs, which share it: the server may no longer accept its previous token.
 */
export const broadcastSessionRefresh = async (previous: string | null) =>
  broadcastToTabs({ former: previous, kept: await readSerializedSession() })

/** Calls the listener when another tab has renewed a session. `previous` is its previous refresh token. */
export const onSessionRefreshed = (
  listener: (previous: string, refreshed: SerializedSession) => void,
) =>
  onTabMessage((message) => {
    const { former, kept } = refresh(message)
    if (former && kept.session) listener(former, kept)
  })

async function join() {
  respondToTabs(readSerializedSession)
  if ((await readSerializedSession()).session) return
  const [found] = await findSessionsOfTabs()
  if (!found) return
  await secureStore.setItem(AccessTokenExpiration, found.expiry)
  await secureStore.setItem(EncryptedSessionKey, found.session)
}

let joining: Promise<void> | undefined

/** A new tab takes over the session of one that is open. If that fails, it starts signed out. */
export const joinTabs = () => (joining ??= join().catch(() => {}))
