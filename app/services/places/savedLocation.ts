import { LocalStorage } from 'app/services/state/LocalStorage'

/** The place in which the user searches; it outlives the app's run. */
export type SavedLocation = { title?: string; city?: string; placeId?: string | null }

const KEY = 'savedLocation'

export const saveLocation = (place: SavedLocation) => LocalStorage.setItem(KEY, place)

/** Without a saved place it is an empty one. */
export async function readSavedLocation(): Promise<SavedLocation> {
  const options = { shouldParseItem: true, defaultValue: null }
  return (await LocalStorage.getItem<SavedLocation | null>(KEY, options)) ?? {}
}
