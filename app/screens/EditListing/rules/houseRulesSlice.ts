/*
 * Keeps the edited house rules in the store. The action replaces the whole text, and accepts an
 * empty one too.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const houseRulesSlice = createFieldSlice({
  name: 'rules/house_rules',
  initialState: { houseRules: '' },
  reducers: {
    changeHouseRules(state, { payload }: PayloadAction<string>) {
      state.houseRules = payload
    },
  },
})

export const { changeHouseRules } = houseRulesSlice.actions
