import { call, put, race, select, take } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import {
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'

type Request = (id: string, body: object, timestamp: number) => Promise<unknown>

type Field = {
  /** Stands after "screens.edit_listing." */
  refusal?: [isRefused: (state: RootState) => boolean, textKey: string]
  request: Request
  body: (state: RootState) => object
}

export function refuseIf(isRefused: boolean, textKey: string) {
  if (isRefused) throw new Error(localized(`screens.edit_listing.${textKey}`))
}

const saveTo = (getId: (state: RootState) => string, { refusal, request, body }: Field) =>
  function* () {
    const state = yield* select()
    const id = getId(state)
    if (!id) throw new Error(localized('common.exceptions.something_went_wrong'))
    if (refusal) refuseIf(refusal[0](state), refusal[1])
    yield* call(request, id, body(state), Date.now())
  }

/** Saves a field of the open listing. */
export const saveToListing = (field: Field) =>
  saveTo((state) => selectActiveListing(state)._id, field)

/** Until the spaces have come anew, the listing and a reopened editor would show the former value. */
export function* reloadSpaces() {
  yield* put(getProfileSpacesRequest())
  yield* race([take(getProfileSpacesSuccess), take(getProfileSpacesFailure)])
}

/** Saves a field of the space that holds the open listing, for all its listings. */
export const saveToSpace = (field: Field) => {
  const save = saveTo((state) => selectActiveListing(state).parentSpaceId, field)
  return function* () {
    yield* save()
    yield* reloadSpaces()
  }
}
