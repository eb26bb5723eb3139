import { record, text } from 'app/basics/schema'
import {
  respondToTabs,
  queryTabs,
  onTabMessage,
  broadcastToTabs,
} from 'app/platform/storage/otherTabs'
import { secureStore } from 'app/platform/storage/secureStore'

// People stay signed in across updates, so these keys never change.
export const EncryptedSessionKey = 'corvantiaSession'
export const AccessTokenExpiration = 'corvantiaAccessTokenExpiration'

/** A session and its expiry as they are stored. */
const keptSession = record({ session: text(''), expiry: text('') }, {})
export type SerializedSession = ReturnType<typeof keptSession>

export async function readSerializedSession() {
  const read = (key: string) => secureStore.getItem(key).catch(() => null)
  return keptSession({
    session: await read(EncryptedSessionKey),
    expiry: await read(AccessTokenExpiration),
  })
}

/** Those that the other tabs of the browser hold; the one that lasts longest comes first. */
export async function findSessionsOfTabs(longestWait?: number) {
  const sessions = (await queryTabs(longestWait)).map((answer) => keptSession(answer))
  return sessions.filter(({ session }) => session).sort((a, b) => (a.expiry < b.expiry ? 1 : -1))
}

/** The other tab may run an older version of the app, so these names never change. */
const renewal = record({ former: text(''), kept: keptSession }, {})

/** The tabs share a session, and the server may no longer accept its previous token. */
export const broadcastRenewal = async (previous: string | null) =>
  broadcastToTabs({ former: previous, kept: await readSerializedSession() })

/** Calls the listener with the token that was renewed. */
export const onRenewal = (listener: (previous: string, renewed: SerializedSession) => void) =>
  onTabMessage((news) => {
    const { former, kept } = renewal(news)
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

/** A new tab goes on with the session of those that are open. Where that fails it begins signed out. */
export const joinTabs = () => (joining ??= join().catch(() => {}))
