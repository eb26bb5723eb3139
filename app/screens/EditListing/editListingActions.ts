import { createAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import { fields, isOfSpace, type FieldKey, type FieldValue } from './fields'

/** What an editor hands over to be stored. */
export type FieldChange<Key extends FieldKey = FieldKey> = {
  listingId: string
  spaceId: string
  field: Key
  /** That of the editor. */
  form: FormKey
  value: FieldValue<Key>
}

export const editListingSubmit = createAction<FieldChange>('EDIT_LISTING/EDIT_LISTING_SUBMIT')

/** The form of a field that the listing has once. */
export const getEditorKey = ({
  listingId,
  spaceId,
  field,
}: Omit<FieldChange, 'form' | 'value'>): FormKey =>
  `editor/${isOfSpace(field) ? spaceId : listingId}/${fields[field].texts}`
