import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const wifiSlice = createFieldSlice({
  name: 'info_for_guests/wifi',
  /** Nothing for a space without instructions, until the host types some. */
  initialState: { wifi: { value: '' as string | undefined } },
  reducers: {
    changeWifi(state, { payload }: PayloadAction<string | undefined>) {
      state.wifi.value = payload
    },
  },
})

export const { changeWifi } = wifiSlice.actions
