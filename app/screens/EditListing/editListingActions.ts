import { createAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import { fields, isOfSpace, type FieldKey } from './fields'

type EditedField = { listingId: string; spaceId: string; field: FieldKey }

type Submission = EditedField & {
  form: FormKey
  /** What is shown, where the server doesn't hold all of it. */
  notStored?: unknown
}

/** Stores what an editor's form holds. */
export const editListingSubmit = createAction<Submission>('EDIT_LISTING/EDIT_LISTING_SUBMIT')

/** The form of a field that the listing has once. */
export const getEditorKey = ({ listingId, spaceId, field }: EditedField): FormKey =>
  `editor/${isOfSpace(field) ? spaceId : listingId}/${fields[field].texts}`
