/*
 * Keeps the edited maximum of guests in the store, starting from an empty text.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { emptyText, filledNumber } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const maximumGuestsSlice = createFieldSlice({
  name: 'rules/maximum_guests',
  initialState: { maximumGuests: emptyText },
  reducers: {
    changeMaximumGuests(state, { payload }: PayloadAction<string>) {
      // Replaces the whole record, so the result for an earlier text can't linger.
      state.maximumGuests = filledNumber(payload)
    },
  },
})

export const { changeMaximumGuests } = maximumGuestsSlice.actions
