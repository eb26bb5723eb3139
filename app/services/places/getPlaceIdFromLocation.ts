import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { googleApi } from './googleApi'

/** The place that a text means; empty when there is none. */
export async function findPlaceId(location: string) {
  const { data } = await googleApi.fetchPlacesApi(location)
  return data.predictions?.[0]?.place_id ?? ''
}

/** For those who can go on without the place: it is empty, too, when no answer came. */
export async function getPlaceIdFromLocation(location?: string) {
  if (!location) return ''
  try {
    return await findPlaceId(location)
  } catch (error) {
    reportServerFailure('landing/getPlaceIdFromLocation', error)
    return ''
  }
}
