/*
 * Keeps the edited minimum of hours in the store, as the raw text with a flag for its validity.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { readNumber } from 'app/i18n/plainNumber'
import { emptyText } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

const MOST_HOURS = 12

export const minimumHoursSlice = createFieldSlice({
  name: 'rules/minimum_hours',
  initialState: { minimumHours: emptyText },
  reducers: {
    changeMinimumHours(state, { payload }: PayloadAction<string>) {
      const hours = readNumber(payload)
      // The text is kept even if it is out of range. 12 hours are valid, 0 and 13 aren't, and NaN
      // would fail both comparisons.
      state.minimumHours = { value: payload, isValid: hours >= 1 && hours <= MOST_HOURS }
    },
  },
})

export const { changeMinimumHours } = minimumHoursSlice.actions
