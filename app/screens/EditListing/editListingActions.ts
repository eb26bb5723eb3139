import { createAction } from '@reduxjs/toolkit'
import type { ContentKey } from './contentKeys'

export const EDIT_LISTING_SUBMIT = 'EDIT_LISTING/EDIT_LISTING_SUBMIT'
export const CLEAR_EDIT_LISTING_FIELDS_ACTION = 'EDIT_LISTING/CLEAR_FIELDS'
export const CANCEL_EDIT_LISTING_SUBMIT_REQUEST = 'EDIT_LISTING/CANCEL_EDIT_SUBMIT_REQUEST'

/** Saves what the editor of that key holds. */
export const editListingSubmit = createAction<ContentKey>(EDIT_LISTING_SUBMIT)

/** Drops what was typed in every editor. */
export const clearEditListingFields = createAction(CLEAR_EDIT_LISTING_FIELDS_ACTION)

/** Ends a running save and lets the next one begin. */
export const cancelEditListingSubmitRequest = createAction(CANCEL_EDIT_LISTING_SUBMIT_REQUEST)
