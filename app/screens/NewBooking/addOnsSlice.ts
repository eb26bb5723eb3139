/*
 * Holds the add-ons of a booking with their counts, and the category filters made from them.
 * Replacing the list rebuilds both parts but carries over the guest's counts and highlighted
 * filters by id, so a fresh listing doesn't undo choices. Clearing the booking drops everything.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { clearCreateBookingFields } from './clearCreateBookingFields'

/** A category by which the guest can narrow the list of add-ons. */
export type AddOnsFilter = { id: string; title?: string; highlighted: boolean }

const initialState = { data: [] as AddOnModel[], filters: [] as AddOnsFilter[] }

/** One filter a category, in the order in which visible add-ons name them. */
function getFilters(addOns: AddOnModel[]) {
  // A Map keeps a key at its first position when it is set again, so categories A, B, A give A, B.
  // The title is that of the last visible add-on in the category.
  const filters = new Map<string, AddOnsFilter>()
  for (const { visible, category_id: id, category: title } of addOns) {
    if (visible) filters.set(id, { id, title, highlighted: false })
  }
  return [...filters.values()]
}

export const addOnsSlice = createSlice({
  name: 'addOns',
  initialState,
  reducers: {
    incrementAddOn(state, { payload }: PayloadAction<string>) {
      const addOn = state.data.find(({ _id }) => _id === payload)
      // The count stays between 0 and maxCount, and an unknown id changes nothing.
      if (addOn && addOn.count < addOn.maxCount) addOn.count++
    },
    decrementAddOn(state, { payload }: PayloadAction<string>) {
      const addOn = state.data.find(({ _id }) => _id === payload)
      if (addOn && addOn.count > 0) addOn.count--
    },
    /** What the guest has chosen stays when the listing is read again. */
    replaceAddOns(state, { payload }: PayloadAction<AddOnModel[]>) {
      // Both lookups must be built before state.data and state.filters are overwritten.
      const chosen = new Map(state.data.map(({ _id, count }) => [_id, count]))
      const shown = new Set(
        state.filters.flatMap((filter) => (filter.highlighted ? filter.id : [])),
      )
      // A count of 5 becomes 3 if the new maximum is 3. A count of 0 is kept, since ?? falls back
      // to the listing's count just for add-ons that are new here. Add-ons missing from the
      // payload are dropped with their counts.
      state.data = payload.map((addOn) => ({
        ...addOn,
        count: Math.min(chosen.get(addOn._id) ?? addOn.count, addOn.maxCount),
      }))
      state.filters = getFilters(payload).map((filter) => ({
        ...filter,
        highlighted: shown.has(filter.id),
      }))
    },
    setAddOnsFilter(state, { payload }: PayloadAction<string>) {
      const filter = state.filters.find(({ id }) => id === payload)
      // Flips one filter and leaves the others, so several can be highlighted at once.
      if (filter) filter.highlighted = !filter.highlighted
    },
  },
  extraReducers: (builder) => builder.addCase(clearCreateBookingFields, () => initialState),
})

export const { incrementAddOn, decrementAddOn, replaceAddOns, setAddOnsFilter } =
  addOnsSlice.actions

export const addOnsReducer = addOnsSlice.reducer
