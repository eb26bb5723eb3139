import { record, text } from 'app/basics/shape'
import { answerTabs, askTabs, onTabNews, tellTabs } from 'app/platform/storage/otherTabs'
import { secureStore } from 'app/platform/storage/secureStore'

// People stay signed in across updates, so these keys never change.
export const EncryptedSessionKey = 'corvantiaSession'
export const AccessTokenExpiration = 'corvantiaAccessTokenExpiration'

/** A session and its expiry as they are stored. */
const keptSession = record({ session: text(''), expiry: text('') }, {})
export type KeptSession = ReturnType<typeof keptSession>

export async function readKeptSession() {
  const read = (key: string) => secureStore.getItem(key).catch(() => null)
  return keptSession({
    session: await read(EncryptedSessionKey),
    expiry: await read(AccessTokenExpiration),
  })
}

/** Those that the other tabs of the browser hold; the one that lasts longest comes first. */
export async function findSessionsOfTabs(longestWait?: number) {
  const sessions = (await askTabs(longestWait)).map((answer) => keptSession(answer))
  return sessions.filter(({ session }) => session).sort((a, b) => (a.expiry < b.expiry ? 1 : -1))
}

const renewal = record({ former: text(''), kept: keptSession }, {})

/** The tabs share a session, and the server may take its former token no more. */
export const tellRenewal = async (former: string | null) =>
  tellTabs({ former, kept: await readKeptSession() })

/** The listener is told which token was renewed. */
export const onRenewal = (listener: (former: string, renewed: KeptSession) => void) =>
  onTabNews((news) => {
    const { former, kept } = renewal(news)
    if (former && kept.session) listener(former, kept)
  })

async function join() {
  answerTabs(readKeptSession)
  if ((await readKeptSession()).session) return
  const [found] = await findSessionsOfTabs()
  if (!found) return
  await secureStore.setItem(AccessTokenExpiration, found.expiry)
  await secureStore.setItem(EncryptedSessionKey, found.session)
}

let joining: Promise<void> | undefined

/** A new tab goes on with the session of those that are open. Where that fails it begins signed out. */
export const joinTabs = () => (joining ??= join().catch(() => {}))
