import { isReload } from 'app/platform/links/incomingLinks'
import { LocalStorage } from 'app/services/state/LocalStorage'

const key = 'calendarAuthorization'

/** The host leaves for the calendar service, which sends them back by a link with a code. */
export const startCalendarAuthorization = (spaceId: string) => LocalStorage.setItem(key, spaceId)

/**
 * Whether this app has asked for a code for the space. The answer is true only once, and for a page
 * that is loaded anew while the host still chooses a calendar.
 */
export async function takeCalendarAuthorization(spaceId: string) {
  const expected = await LocalStorage.getItem(key, { shouldParseItem: true, defaultValue: '' })
  const taken = `taken ${spaceId}`
  if (expected !== spaceId) return isReload() && expected === taken
  await LocalStorage.setItem(key, taken)
  return true
}

export const endCalendarAuthorization = () => LocalStorage.setItem(key, '')
