/*
 * Keeps the edited minimum age in the store, as a string.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const ageRequirementSlice = createFieldSlice({
  name: 'rules/age_requirement',
  /** "0" admits everybody. */
  initialState: { minAge: '0' },
  reducers: {
    // Takes the text as it comes, without a check or a conversion.
    setMinAge(state, { payload }: PayloadAction<string>) {
      state.minAge = payload
    },
  },
})

export const { setMinAge } = ageRequirementSlice.actions
