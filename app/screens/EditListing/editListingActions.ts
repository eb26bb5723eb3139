import { createAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import { fields, isOfSpace, type FieldKey, type FieldValue } from './fields'

/** What an editor hands over to be stored. */
export type FieldChange<Key extends FieldKey = FieldKey> = {
  listingId: string
  spaceId: string
  field: Key
  /** Which one it is, where the listing has several. */
  part?: string
  value: FieldValue<Key>
}

export const editListingSubmit = createAction<FieldChange>('EDIT_LISTING/EDIT_LISTING_SUBMIT')

export const getEditorKey = ({
  listingId,
  spaceId,
  field,
  part = '',
}: Omit<FieldChange, 'value'>): FormKey =>
  `editor/${isOfSpace(field) ? spaceId : listingId}/${fields[field].texts}/${part}`
