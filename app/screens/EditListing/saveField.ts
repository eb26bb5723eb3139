import { call, put, race, select, take } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import {
  getProfileSpacesFailure,
  getProfileSpacesRequest,
  getProfileSpacesSuccess,
} from 'app/session/profilesSlice'
import type { FieldChange } from './editListingActions'
import type { Field } from './field'
import { fields, isOfSpace } from './fields'

/** Stores what an editor hands over. It fails with a text for the host. */
export function* saveField({ listingId, spaceId, field, value }: FieldChange) {
  const { refuse, save } = fields[field] as Field<typeof value>
  const refusal = refuse?.(value)
  if (refusal) throw new Error(localized(`screens.edit_listing.${refusal}`))
  const ofSpace = isOfSpace(field)
  yield* call(save, ofSpace ? spaceId : listingId, value, yield* select())
  if (!ofSpace) return
  // Until the spaces have come anew, the listing and a reopened editor would show the former value.
  yield* put(getProfileSpacesRequest())
  yield* race([take(getProfileSpacesSuccess), take(getProfileSpacesFailure)])
}
