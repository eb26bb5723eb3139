import { object, string } from 'app/basics/schema'
import { LocalStorage } from 'app/services/state/LocalStorage'

/** The place in which the user searches. The search state contains it; the device stores it for the next start. */
export type SavedLocation = { title?: string; city?: string; placeId?: string | null }

/** The name of the place as the search filter contains it. */
export const getPlaceName = ({ title, city }: SavedLocation) => title || city || ''

const savedLocation = object({ title: string(), city: string(), placeId: string() }, {})

const KEY = 'savedLocation'

export const saveLocation = (place: SavedLocation) => LocalStorage.setItem(KEY, place)

/** An empty record if no place is stored. */
export const readSavedLocation = async (): Promise<SavedLocation> =>
  savedLocation(await LocalStorage.getItem<unknown>(KEY, { shouldParseItem: true }))
