import { call, put, select } from 'typed-redux-saga'
import { memoizeAsync } from 'app/basics/memoizeAsync'
import type { SearchFilter } from 'app/records/search/searchFilter'
import {
  filterSelector,
  selectFilterLocation,
  selectSearchedPlace,
} from 'app/records/search/searchSelectors'
import { choosePlace, postFiltersRequest } from 'app/records/search/searchSlice'
import { findPlaceId } from 'app/services/places/getPlaceIdFromLocation'
import { googleApi } from 'app/services/places/googleApi'
import { getPlaceName, type SavedLocation } from 'app/services/places/savedLocation'
import { selectPlacesLocation } from './placesSelectors'
import type { ViewportChoice } from './searchQuery'

/** Searched when no place is known: San Francisco and its surroundings. */
const DEFAULT_VIEWPORT = '[37.943,-122.585,37.578,-122.219]'

/**
 * The viewport of a place; undefined if the map service doesn't know the place. The searches of the home screen ask
 * for the same one at the same time, and each request is billed.
 */
const buildViewport = memoizeAsync(async (placeId) => {
  const { data } = await googleApi.fetchViewportApi(placeId)
  const place = data.results?.[0]
  if (!place) return undefined
  const { northeast, southwest } = place.geometry.viewport
  return {
    viewport: JSON.stringify([northeast.lat, southwest.lng, southwest.lat, northeast.lng]),
    addressType: place.types[0] === 'locality' ? 'city' : 'other',
  }
})

type Searched = Pick<SearchFilter, 'location' | 'mapViewport'>

/** False for a stale lookup: the guest may choose another place while the home screen still looks up this one. */
function* isStillSearched({ location }: Searched) {
  return (yield* select(selectFilterLocation)) === location
}

/** The chosen place. A board may set another one by its name alone: that is looked up and becomes the chosen one. */
function* findPlace(filter: Searched) {
  const { location, mapViewport } = filter
  const chosen = yield* select(selectSearchedPlace)
  const isChosen = !location || [chosen.title, chosen.city].includes(location)
  if (isChosen && (mapViewport || !location || chosen.placeId)) return chosen
  const named: SavedLocation = { title: location, city: location }
  if (mapViewport) return named
  const prediction = yield* select(selectPlacesLocation)
  const placeId = prediction?.placeId || (yield* call(findPlaceId, location))
  if (!placeId) return named
  const place = { ...named, placeId }
  if (yield* isStillSearched(filter)) yield* put(choosePlace(place))
  return place
}

function* chooseViewport({ location, mapViewport }: Searched, { placeId }: SavedLocation) {
  if (mapViewport) return { viewport: JSON.stringify(mapViewport), isMapRegion: true, placeId }
  // The map service doesn't know the place, so the server can only search by its name.
  if (!placeId && location) return { viewport: null, addressType: null, isMapRegion: false }
  if (!placeId) return { viewport: DEFAULT_VIEWPORT, addressType: 'city', isMapRegion: false }
  const found = yield* call(buildViewport, placeId)
  return { viewport: null, addressType: null, ...found, isMapRegion: false, placeId }
}

/** Chooses the bounding box to search in, and stores it in the filter for further pages. */
export function* getViewportWorker(filter: Searched, isSuggested = false) {
  const place = yield* findPlace(filter)
  const choice: Omit<ViewportChoice, 'locationStr'> = yield* chooseViewport(filter, place)
  // The home screen's searches send no place name. Without a box they fall back to the chosen place.
  if (isSuggested && !choice.viewport) {
    const chosen = yield* select(selectSearchedPlace)
    return { ...(yield* chooseViewport({ location: '' }, chosen)), locationStr: '' }
  }
  const { mapViewport } = yield* select(filterSelector)
  if (choice.viewport && !mapViewport && (yield* isStillSearched(filter))) {
    yield* put(postFiltersRequest({ mapViewport: JSON.parse(choice.viewport) }))
  }
  return { ...choice, locationStr: getPlaceName(place) }
}
