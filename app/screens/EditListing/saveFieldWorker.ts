import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { formWorker } from 'app/services/forms/formWorker'
import { readSpacesAnew } from 'app/session/readSpacesAnew'
import { readChangedListing } from './editedListingWorkers'
import type { editListingSubmit } from './editListingActions'
import { describeFailure, showEditListingError } from './editListingError'
import type { Field } from './field'
import { fields, isOfSpace } from './fields'

/** Stores what an editor hands over. */
export const saveFieldWorker = formWorker(
  'saveField',
  ({ payload }: ReturnType<typeof editListingSubmit>) => payload.form,
  function* ({ payload: { listingId, spaceId, field, value } }) {
    const { refuse, save } = fields[field] as Field<typeof value>
    const refusal = refuse?.(value)
    if (refusal) return localized(`screens.edit_listing.${refusal}`)
    const ofSpace = isOfSpace(field)
    try {
      yield* call(save, ofSpace ? spaceId : listingId, value, yield* select())
    } catch (error) {
      return describeFailure(error)
    }
    if (ofSpace) yield* readSpacesAnew()
    yield* readChangedListing(listingId)
  },
  (reason, _action, isOpen) => {
    if (isOpen) showEditListingError(reason)
    return undefined
  },
)
