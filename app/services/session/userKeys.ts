import { reportFailure } from 'app/analytics/reportFailure'
import { hashText } from 'app/basics/hashText'
import { plainStore, readPlainKeys } from 'app/platform/storage/plainStore'

const hidden = (userId: string) => `~${hashText(userId)}`

/** The storage keys of a user's own data end in "-" and the id, or contain it between colons. */
const rename = (key: string, from: string, to: string) =>
  key.endsWith(`-${from}`)
    ? key.slice(0, -from.length) + to
    : key.replace(`:${from}:`, () => `:${to}:`)

async function renameAll(from: string, to: string) {
  try {
    for (const key of await readPlainKeys()) {
      const renamed = rename(key, from, to)
      if (renamed === key) continue
      const value = await plainStore.getItem(key)
      // Another tab of the browser, which reacts to the same sign-out, may have renamed it already.
      if (value === null) continue
      await plainStore.setItem(renamed, value)
      await plainStore.removeItem(key)
    }
  } catch (error) {
    reportFailure('renameUserKeys', error)
  }
}

/**
 * After a sign-out the device keeps the data of a user, such as the recently viewed spaces, until they sign in again.
 * In the meantime its storage keys contain only a hash of the user's id.
 */
export const hideUserKeys = (userId: string) => renameAll(userId, hidden(userId))

export const restoreUserKeys = (userId: string) => renameAll(hidden(userId), userId)
