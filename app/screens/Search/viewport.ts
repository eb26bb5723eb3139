import { call, put, select } from 'typed-redux-saga'
import type { SearchFilter } from 'app/records/search/searchFilter'
import {
  filterSelector,
  selectFilterLocation,
  selectSearchedPlace,
} from 'app/records/search/searchSelectors'
import { choosePlace, postFiltersRequest } from 'app/records/search/searchSlice'
import { findPlaceId } from 'app/services/places/getPlaceIdFromLocation'
import { googleApi } from 'app/services/places/googleApi'
import type { SavedLocation } from 'app/services/places/savedLocation'
import { selectPlacesLocation } from './placesSelectors'
import type { ViewportChoice } from './searchQuery'

/** Where a guest searches of whom nothing is known. */
const DEFAULT_VIEWPORT = '[37.943,-122.585,37.578,-122.219]'

/** The box of a place, or none when the map service does not know it. */
async function buildViewport(placeId: string) {
  const { data } = await googleApi.fetchViewportApi(placeId)
  const place = data.results?.[0]
  if (!place) return { viewport: null, addressType: null }
  const { northeast, southwest } = place.geometry.viewport
  return {
    viewport: JSON.stringify([northeast.lat, southwest.lng, southwest.lat, northeast.lng]),
    addressType: place.types[0] === 'locality' ? 'city' : 'other',
  }
}

type Searched = Pick<SearchFilter, 'location' | 'mapViewport'>

/** The home screen may still look up the former place when the guest has chosen another one. */
function* isStillSearched({ location }: Searched) {
  return (yield* select(selectFilterLocation)) === location
}

/** The chosen place. A board names another one, which then counts like one that the guest has chosen. */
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
  // The map service does not know it: its name is all that the server can search by.
  if (!placeId && location) return { viewport: null, addressType: null, isMapRegion: false }
  if (!placeId) return { viewport: DEFAULT_VIEWPORT, addressType: 'city', isMapRegion: false }
  return { ...(yield* call(buildViewport, placeId)), isMapRegion: false, placeId }
}

/** Chooses the box to search in and keeps it in the guest's filter, for the pages that follow. */
export function* getViewportWorker(filter: Searched, isSuggested = false) {
  const place = yield* findPlace(filter)
  const choice: Omit<ViewportChoice, 'locationStr'> = yield* chooseViewport(filter, place)
  // The home screen's searches send no name. Without a box they stay in the place that was chosen before.
  if (isSuggested && !choice.viewport) {
    const chosen = yield* select(selectSearchedPlace)
    return { ...(yield* chooseViewport({ location: '' }, chosen)), locationStr: '' }
  }
  const { mapViewport } = yield* select(filterSelector)
  if (choice.viewport && !mapViewport && (yield* isStillSearched(filter))) {
    yield* put(postFiltersRequest({ mapViewport: JSON.parse(choice.viewport) }))
  }
  return { ...choice, locationStr: place.title || place.city || '' }
}
