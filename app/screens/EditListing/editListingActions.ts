import { createAction } from '@reduxjs/toolkit'
import type { FieldKey, FieldValue } from './fields'

/** What an editor hands over to be stored. */
export type FieldChange<Key extends FieldKey = FieldKey> = {
  listingId: string
  spaceId: string
  field: Key
  value: FieldValue<Key>
}

export const editListingSubmit = createAction<FieldChange>('EDIT_LISTING/EDIT_LISTING_SUBMIT')

/** Lets the next save begin, while a running one goes on in the background. */
export const cancelEditListingSubmitRequest = createAction(
  'EDIT_LISTING/CANCEL_EDIT_SUBMIT_REQUEST',
)
