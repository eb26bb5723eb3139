/*
 * Keeps the add-ons of a booking draft in step with its listing. The middleware watches for a
 * listing that was read, a draft that begins and a draft that is cleared, and dispatches
 * replaceAddOns for that draft.
 */
import type { Middleware } from '@reduxjs/toolkit'
import { selectListingAddOns } from 'app/records/listings/listingSelectors'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { replaceAddOns } from './addOnsSlice'
import { beginDraft, draftOf, forDraft, hasDraft } from './bookingDrafts'
import { clearCreateBookingFields } from './clearCreateBookingFields'

/** Takes the add-ons of a booking in progress from its listing before the action's dispatch returns. */
const refill: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    // The reducers must run first: the state read below has to hold the new listing, the new draft
    // or the cleared fields.
    const result = next(action)
    const state = getState()
    let listingId: string | undefined
    if (getListingSuccess.match(action)) listingId = action.payload._id
    else if (beginDraft.match(action)) listingId = action.payload
    else if (clearCreateBookingFields.match(action)) listingId = draftOf(state, action)
    // Listings are also read without a draft, and those must not be filled.
    if (listingId !== undefined && hasDraft(state, listingId)) {
      dispatch(forDraft(listingId, replaceAddOns(selectListingAddOns(state, listingId))))
    }
    return result
  }

export const addOnsListeners = [refill]
