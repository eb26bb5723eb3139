import { reportFailure } from 'app/analytics/reportFailure'
import { hashText } from 'app/basics/hashText'
import { plainStore, readPlainKeys } from 'app/platform/storage/plainStore'

const hidden = (userId: string) => `~${hashText(userId)}`

/** A user's own keys end in "-" and the id, or hold it between colons. */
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
      // Another tab of the browser, which hears of the same sign-out, may have been quicker.
      if (value === null) continue
      await plainStore.setItem(renamed, value)
      await plainStore.removeItem(key)
    }
  } catch (error) {
    reportFailure('renameUserKeys', error)
  }
}

/**
 * What the device keeps for a user, as the spaces seen last, waits for their return. Meanwhile its keys
 * don't tell who that was.
 */
export const hideUserKeys = (userId: string) => renameAll(userId, hidden(userId))

export const restoreUserKeys = (userId: string) => renameAll(hidden(userId), userId)
