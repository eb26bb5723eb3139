/*
 * Loads the catalogue of amenities in the host's preferred language and puts it into the store,
 * with getAmenitiesListFailure as the action for a failed request.
 */
import { call, put, select } from 'typed-redux-saga'
import { getAmenitiesListApi } from 'app/screens/EditListing/editListingRequests'
import { quietWorker } from 'app/services/state/worker'
import { preferredLangSelector } from 'app/session/userSelectors'
import { getAmenitiesListFailure, getAmenitiesListSuccess } from './amenitiesSlice'

export const requestAmenitiesList = quietWorker(
  'getAmenitiesListRequest',
  function* () {
    // The language is read at the time of each request, so a repeated request follows a changed
    // preference.
    const language = yield* select(preferredLangSelector)
    const { data } = yield* call(getAmenitiesListApi, language)
    yield* put(getAmenitiesListSuccess(data.amenities))
  },
  getAmenitiesListFailure,
)
