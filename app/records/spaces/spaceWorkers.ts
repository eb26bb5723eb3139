import { call, put, select } from 'typed-redux-saga'
import { profileApi } from 'app/services/profile/profileApi'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  getProfileListingsFailure,
  getProfileListingsSuccess,
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
  type getProfileListingsRequest,
  type recognizeHost,
  selectAreSpacesRequested,
  selectProfileSpaces,
} from './spacesSlice'

export function* getProfileListingsWorker({
  payload: { ssoId },
}: ReturnType<typeof getProfileListingsRequest>) {
  try {
    const { data } = yield* call(profileApi.getProfileListingsApi, ssoId)
    yield* put(getProfileListingsSuccess({ listings: data.listings, ssoId }))
  } catch (error) {
    const message = error instanceof Error ? error.message : ''
    yield* put(getProfileListingsFailure({ message }))
  }
}

/** Only the signed-in user's own spaces are ever loaded. A failed refetch keeps those that were loaded before. */
export function* getProfileSpacesWorker() {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  try {
    const { data } = yield* call(profileApi.getProfileSpacesApi, ssoId)
    yield* put(getProfileSpacesSuccess({ data, ssoId }))
  } catch {
    const known = (yield* select(selectProfileSpaces))[ssoId]
    // A failed request must not look like a host without spaces.
    yield* put(getProfileSpacesFailure(known && { ssoId, data: known }))
  }
}

/** The tabs of a host depend on the spaces, so these load as soon as the user is known as a host. */
export function* prepareHostWorker({ payload: isHost }: ReturnType<typeof recognizeHost>) {
  if (!isHost || (yield* select(selectAreSpacesRequested))) return
  yield* put(getProfileSpacesRequest())
}
