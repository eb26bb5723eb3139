import { memoizeAsync } from 'app/basics/memoizeAsync'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { googleApi } from './googleApi'

/** Finds the id of the place that a text describes; empty if there is none. */
export const findPlaceId = memoizeAsync(async (location) => {
  const { data } = await googleApi.fetchPlacesApi(location)
  return data.predictions?.[0]?.place_id ?? ''
})

/** For callers that can do without the place: also returns an empty text if the request fails. */
export async function getPlaceIdFromLocation(location?: string) {
  if (!location) return ''
  try {
    return await findPlaceId(location)
  } catch (error) {
    reportServerFailure('landing/getPlaceIdFromLocation', error)
    return ''
  }
}
