import { call, select } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { selectForm } from 'app/services/forms/formsSlice'
import { changeWorker } from 'app/services/forms/formWorker'
import { readSpacesAnew } from './readSpacesAnew'
import { getEditedListing } from './editedListingsSlice'
import { getEditedListingWorker, readChangedListing } from './editedListingWorkers'
import type { editListingSubmit } from './editListingActions'
import { readEditingRefusal } from './editListingError'
import type { Field } from './field'
import { fields, isOfSpace } from './fields'

/** Stores what an editor has changed. */
export const saveFieldWorker = changeWorker(
  'saveField',
  ({ payload }: ReturnType<typeof editListingSubmit>) => payload.form,
  function* ({ payload: { listingId, spaceId, field, form } }, onto) {
    const { refuse, readNow, switches, save } = fields[field] as Field<unknown>
    const ofSpace = isOfSpace(field)
    const id = ofSpace ? spaceId : listingId
    const state = yield* select()
    const typed = onto<{ value?: unknown }>({})
    const now = readNow && (yield* call(readNow, id, typed.value, state))
    const { value } = onto({ value: now }, switches)
    const refusal = refuse?.(value)
    if (!refusal) yield* call(save, id, value, state, now, form)
    // An editor that was opened again since would show the former value until that is read anew, and one that is
    // refused doesn't show yet what another device has put in its way.
    const { visit, save: sent } = yield* select(selectForm, form)
    if (ofSpace) yield* readSpacesAnew()
    else if (refusal || (visit && visit !== sent.visit)) {
      yield* call(getEditedListingWorker, getEditedListing({ _id: listingId }))
    }
    yield* readChangedListing(listingId)
    if (refusal) return localized(`screens.edit_listing.${refusal}`)
  },
  readEditingRefusal,
)
