import { createSelector } from '@reduxjs/toolkit'
import { CURRENT_METRO } from 'app/basics/constants'
import { convertLocation } from 'app/basics/converters'
import { selectFilterLocation } from 'app/records/search/searchSelectors'
import { selectSortedDefaultLocations } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { selectUserLocation } from 'app/session/userSelectors'

/** A place as the lists of places show it. */
type LocationRow = { title: string; city?: string; placeId?: string | null }

/** @internal */
export const selectPlacesPredictions = createSelector(
  [(state: RootState) => state.places.places.predictions],
  (predictions) => convertLocation(predictions),
)

/** Predictions for the typed text, or the cities nearest to the user while there are none. */
export const selectPlacesPredictionsFormatted = createSelector(
  [selectPlacesPredictions, selectUserLocation, selectSortedDefaultLocations],
  (predictions, userLocation, metros): LocationRow[] => {
    if (predictions.length) {
      return predictions.map(({ description, placeId, structured_formatting }) => ({
        title: description,
        placeId: placeId ?? '',
        city: structured_formatting?.main_text ?? description,
      }))
    }
    const rows = metros.map((metro) => ({ ...metro, title: metro.title ?? '' }))
    const isLocated = userLocation && Object.keys(userLocation).length > 0
    return isLocated ? [{ title: CURRENT_METRO }, ...rows] : rows
  },
)

/** The prediction that the searched place came from. */
export const selectPlacesLocation = createSelector(
  [selectPlacesPredictions, selectFilterLocation],
  (predictions, location) => predictions.find(({ description }) => description === location),
)
