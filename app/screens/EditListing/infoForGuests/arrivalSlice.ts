import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const arrivalSlice = createFieldSlice({
  name: 'info_for_guests/arrival',
  initialState: { arrival: { value: '' } },
  reducers: {
    changeArrival(state, { payload }: PayloadAction<string>) {
      state.arrival.value = payload
    },
    clearArrival(state) {
      state.arrival.value = ''
    },
  },
})

export const { changeArrival, clearArrival } = arrivalSlice.actions
