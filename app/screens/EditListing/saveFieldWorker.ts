import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { selectForm } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { readSpacesAnew } from './readSpacesAnew'
import { getEditedListing } from './editedListingsSlice'
import { getEditedListingWorker, readChangedListing } from './editedListingWorkers'
import type { editListingSubmit } from './editListingActions'
import { readEditingRefusal } from './editListingError'
import type { Field } from './field'
import { fields, isOfSpace } from './fields'

/** Stores what an editor hands over. */
export const saveFieldWorker = formWorker(
  'saveField',
  ({ payload }: ReturnType<typeof editListingSubmit>) => payload.form,
  function* ({ payload: { listingId, spaceId, field, form, value } }, onto) {
    const { refuse, readNow, save } = fields[field] as Field<typeof value>
    const refusal = refuse?.(value)
    if (refusal) return localized(`screens.edit_listing.${refusal}`)
    const ofSpace = isOfSpace(field)
    const id = ofSpace ? spaceId : listingId
    const state = yield* select()
    const now = readNow ? yield* call(readNow, id, value, state) : value
    yield* call(save, id, onto({ value: now }).value, state, form)
    // An editor that was opened again since would show the former value until that is read anew.
    const { visit, sentVisit } = yield* select(selectForm, form)
    if (ofSpace) yield* readSpacesAnew()
    else if (visit && visit !== sentVisit) {
      yield* call(getEditedListingWorker, getEditedListing({ _id: listingId }))
    }
    yield* readChangedListing(listingId)
  },
  readEditingRefusal,
)
