import { put, race, take } from 'typed-redux-saga'
import {
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/records/spaces/spacesSlice'

/** For whoever has changed a space: until its host's spaces have come, the former values would show. */
export function* refetchSpaces() {
  yield* put(getProfileSpacesRequest({ haveChanged: true }))
  yield* race([take(getProfileSpacesSuccess), take(getProfileSpacesFailure)])
}
