import { createAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import { fields, isOfSpace, type FieldKey } from './fields'

type EditedField = { listingId: string; spaceId: string; field: FieldKey }

type Submission = EditedField & {
  form: FormKey
  /** The value that is shown, if it contains defaults that the server hasn't stored yet. */
  notStored?: unknown
}

/** Saves the form of an editor. */
export const editListingSubmit = createAction<Submission>('EDIT_LISTING/EDIT_LISTING_SUBMIT')

/** The form key of a field. Calendar rates have other keys, since a listing can have several. */
export const getEditorKey = ({ listingId, spaceId, field }: EditedField): FormKey =>
  `editor/${isOfSpace(field) ? spaceId : listingId}/${fields[field].texts}`
