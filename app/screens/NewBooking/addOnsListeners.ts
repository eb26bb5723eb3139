import type { Middleware } from '@reduxjs/toolkit'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { replaceAddOns } from './addOnsSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'

/** Takes the add-ons anew from the open listing before the action's dispatch returns. */
const refillOn =
  (trigger: { match: (action: unknown) => boolean }): Middleware =>
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const result = next(action)
    if (trigger.match(action)) {
      dispatch(replaceAddOns(addOnsConverter(selectActiveListing(getState()).addOns?.inventory)))
    }
    return result
  }

export const addOnsListeners = [refillOn(clearCreateBookingFields), refillOn(getListingSuccess)]
