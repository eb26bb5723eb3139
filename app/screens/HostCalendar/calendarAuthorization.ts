import { isReload } from 'app/platform/links/incomingLinks'
import { LocalStorage } from 'app/services/state/LocalStorage'

const key = 'calendarAuthorization'

/** After this time a code is no longer expected. */
const MAX_MS = 3_600_000

type Authorization = { spaceId?: string; until?: number; isTaken?: boolean }

/** Starts the OAuth flow: the host goes to the calendar service, and returns by a link with a code. */
export const startCalendarAuthorization = (spaceId: string) =>
  LocalStorage.setItem(key, { spaceId, until: Date.now() + MAX_MS })

/**
 * Like the check of `state` in OAuth: whether this app has requested a code for the space. True only once, and
 * again after a page reload while the host is still choosing a calendar.
 */
export async function consumeCalendarAuthorization(spaceId: string) {
  const options = { shouldParseItem: true, defaultValue: {} }
  const expected = await LocalStorage.getItem<Authorization>(key, options)
  if (expected.spaceId !== spaceId || Date.now() > (expected.until ?? 0)) return false
  if (expected.isTaken) return isReload()
  await LocalStorage.setItem(key, { ...expected, isTaken: true })
  return true
}

export const endCalendarAuthorization = () => LocalStorage.setItem(key, {})
