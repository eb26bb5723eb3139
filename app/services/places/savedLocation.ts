import { LocalStorage } from 'app/services/state/LocalStorage'
import { record, text } from 'app/services/values/shape'

/** The place in which the user searches; it outlives the app's run. */
export type SavedLocation = { title?: string; city?: string; placeId?: string | null }

const savedLocation = record({ title: text(), city: text(), placeId: text() }, {})

const KEY = 'savedLocation'

export const saveLocation = (place: SavedLocation) => LocalStorage.setItem(KEY, place)

/** Without a saved place it is an empty one. */
export const readSavedLocation = async (): Promise<SavedLocation> =>
  savedLocation(await LocalStorage.getItem<unknown>(KEY, { shouldParseItem: true }))
