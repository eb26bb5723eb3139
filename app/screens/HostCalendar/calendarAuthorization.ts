import { isReload } from 'app/platform/links/incomingLinks'
import { LocalStorage } from 'app/services/state/LocalStorage'

const key = 'calendarAuthorization'

/** Whoever takes longer has given up, and expects no code any more. */
const MAX_MS = 3_600_000

type Authorization = { spaceId?: string; until?: number; isTaken?: boolean }

/** The host leaves for the calendar service, which sends them back by a link with a code. */
export const startCalendarAuthorization = (spaceId: string) =>
  LocalStorage.setItem(key, { spaceId, until: Date.now() + MAX_MS })

/**
 * Whether this app has asked for a code for the space. The answer is true only once, and for a page
 * that is loaded anew while the host still chooses a calendar.
 */
export async function takeCalendarAuthorization(spaceId: string) {
  const options = { shouldParseItem: true, defaultValue: {} }
  const expected = await LocalStorage.getItem<Authorization>(key, options)
  if (expected.spaceId !== spaceId || Date.now() > (expected.until ?? 0)) return false
  if (expected.isTaken) return isReload()
  await LocalStorage.setItem(key, { ...expected, isTaken: true })
  return true
}

export const endCalendarAuthorization = () => LocalStorage.setItem(key, {})
