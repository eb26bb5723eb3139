import { put, race, take } from 'typed-redux-saga'
import {
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/records/spaces/spacesSlice'

/** Refetches the host's spaces after a save, and waits for them: until then the previous values would show. */
export function* refetchSpaces() {
  yield* put(getProfileSpacesRequest({ haveChanged: true }))
  yield* race([take(getProfileSpacesSuccess), take(getProfileSpacesFailure)])
}
