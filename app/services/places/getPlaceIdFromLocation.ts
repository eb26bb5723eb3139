import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { googleApi } from './googleApi'

/** The place that a text means; empty when there is none, or no answer. */
export async function getPlaceIdFromLocation(location?: string) {
  if (!location) return ''
  try {
    const { data } = await googleApi.fetchPlacesApi(location)
    return data.predictions?.[0]?.place_id ?? ''
  } catch (error) {
    reportServerFailure('landing/getPlaceIdFromLocation', error)
    return ''
  }
}
