/*
 * Holds the edited description until it is saved. It carries no validity flag, unlike the title,
 * because an empty description is acceptable.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const descriptionSlice = createFieldSlice({
  name: 'about/description',
  initialState: { description: { value: '' } },
  reducers: {
    changeDescription(state, { payload }: PayloadAction<string>) {
      state.description.value = payload
    },
  },
})

export const { changeDescription } = descriptionSlice.actions
