import type { Middleware } from '@reduxjs/toolkit'
import { selectActiveListing, selectActiveListingId } from 'app/records/listings/listingSelectors'
import { getListingSuccess, openListing } from 'app/records/listings/listingsSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { replaceAddOns } from './addOnsSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'

/** Takes the add-ons anew from the open listing before the action's dispatch returns. */
const refill: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const result = next(action)
    const isDue =
      clearCreateBookingFields.match(action) ||
      openListing.match(action) ||
      (getListingSuccess.match(action) && action.payload._id === selectActiveListingId(getState()))
    if (isDue) {
      dispatch(replaceAddOns(addOnsConverter(selectActiveListing(getState()).addOns?.inventory)))
    }
    return result
  }

export const addOnsListeners = [refill]
