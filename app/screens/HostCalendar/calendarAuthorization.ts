import { LocalStorage } from 'app/services/state/LocalStorage'

const key = 'calendarAuthorization'

/** The host leaves for the calendar service, which sends them back by a link with a code. */
export const startCalendarAuthorization = (spaceId: string) => LocalStorage.setItem(key, spaceId)

/** Whether this app has asked for a code for the space. The answer is true only once. */
export async function takeCalendarAuthorization(spaceId: string) {
  const expected = await LocalStorage.getItem(key, { shouldParseItem: true, defaultValue: '' })
  if (!expected || expected !== spaceId) return false
  await LocalStorage.setItem(key, '')
  return true
}
