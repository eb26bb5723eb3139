/*
 * Two sagas load a user's listings and spaces and report the outcome to the store as a success or
 * failure action. Each catches its own errors, so a failed request doesn't throw into the saga
 * that runs it.
 */
import { call, put, select } from 'typed-redux-saga'
import { profileApi } from 'app/services/profile/profileApi'
import {
  getProfileListingsFailure,
  getProfileListingsSuccess,
  getProfileSpacesFailure,
  getProfileSpacesSuccess,
  type getProfileListingsRequest,
} from 'app/session/profilesSlice'
import { ssoIdSelector } from 'app/session/userSelectors'

export function* getProfileListingsWorker({
  payload: { ssoId },
}: ReturnType<typeof getProfileListingsRequest>) {
  try {
    const { data } = yield* call(profileApi.getProfileListingsApi, ssoId)
    yield* put(getProfileListingsSuccess({ listings: data.listings, ssoId }))
  } catch (error) {
    // A thrown value that isn't an Error gives an empty message.
    const message = error instanceof Error ? error.message : ''
    yield* put(getProfileListingsFailure({ message }))
  }
}

/** Only the signed-in user's own spaces are ever loaded. */
export function* getProfileSpacesWorker() {
  try {
    // Read once, before the request, so the result is stored with the id it was requested for.
    const ssoId = (yield* select(ssoIdSelector)) ?? ''
    const { data } = yield* call(profileApi.getProfileSpacesApi, ssoId)
    yield* put(getProfileSpacesSuccess({ data, ssoId }))
  } catch {
    // The host's spaces read as empty until the next load.
    yield* put(getProfileSpacesFailure())
  }
}
