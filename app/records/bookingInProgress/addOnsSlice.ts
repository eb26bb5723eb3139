/*
 * Holds the add-ons that the guest picks for a booking in progress, and the categories that narrow
 * the list. Counts and filter are independent: changing the filter leaves chosen add-ons in place,
 * and `clearCreateBookingFields` resets both.
 */
import { createSlice } from '@reduxjs/toolkit'
import { toggle } from 'app/basics/toggle'
import type { ListingAction } from './aboutListing'
import { clearCreateBookingFields } from './clearCreateBookingFields'

const initialState = {
  /** How many of each add-on the guest has chosen. */
  counts: {} as Partial<Record<string, number>>,
  /** The categories by which the guest has filtered the list. */
  categories: [] as string[],
}

const addOnsSlice = createSlice({
  name: 'addOns',
  initialState,
  reducers: {
    // An add-on without an entry counts as 0. With `maxCount` 2, presses give 1, 2 and then no
    // change.
    incrementAddOn(state, { payload }: ListingAction<{ addOnId: string; maxCount: number }>) {
      const { addOnId, maxCount } = payload
      const count = state.counts[addOnId] ?? 0
      if (count < maxCount) state.counts[addOnId] = count + 1
    },
    // Stops at 0 and keeps the entry, so a removed add-on has the count 0 rather than no key.
    decrementAddOn({ counts }, { payload }: ListingAction<{ addOnId: string }>) {
      counts[payload.addOnId] = Math.max((counts[payload.addOnId] ?? 0) - 1, 0)
    },
    setAddOnsFilter(state, { payload }: ListingAction<{ category: string }>) {
      state.categories = toggle(state.categories, payload.category)
    },
  },
  extraReducers: (builder) => builder.addCase(clearCreateBookingFields, () => initialState),
})

export const { incrementAddOn, decrementAddOn, setAddOnsFilter } = addOnsSlice.actions

export const addOnsReducer = addOnsSlice.reducer
