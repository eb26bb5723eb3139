/*
 * Holds the edited title and brand name until they are saved. The title carries its validity,
 * while the brand name is kept as bare text, since it is optional and has checks of its own.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { emptyText, filledText } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const titleSlice = createFieldSlice({
  name: 'about/title',
  initialState: { title: emptyText, brandName: '' },
  reducers: {
    changeTitle(state, { payload }: PayloadAction<string>) {
      state.title = filledText(payload)
    },
    updateBrandName(state, { payload }: PayloadAction<string>) {
      state.brandName = payload
    },
  },
})

export const { changeTitle, updateBrandName } = titleSlice.actions
