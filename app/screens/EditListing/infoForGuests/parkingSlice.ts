import type { PayloadAction } from '@reduxjs/toolkit'
import { emptyText, type CheckedText } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { toggle } from 'app/services/state/toggle'

const SHORTEST_DESCRIPTION = 35

const describe = (value: string): CheckedText => ({
  value,
  isValid: value.trim().length >= SHORTEST_DESCRIPTION,
})

type StoredParking = {
  initHasParkingOptions: boolean
  initParkingOptions: string[]
  initDescription: string
}

export const parkingSlice = createFieldSlice({
  name: 'info_for_guests/parking',
  initialState: {
    hasParkingOptions: false,
    parkingOptions: [] as string[],
    description: emptyText,
  },
  reducers: {
    initParking(_state, { payload }: PayloadAction<StoredParking>) {
      return {
        hasParkingOptions: payload.initHasParkingOptions,
        parkingOptions: payload.initParkingOptions,
        description: describe(payload.initDescription),
      }
    },
    toggleHasParkingOptions(state, { payload }: PayloadAction<boolean>) {
      state.hasParkingOptions = payload
    },
    setParkingOptions(state, { payload }: PayloadAction<string>) {
      state.parkingOptions = toggle(state.parkingOptions, payload)
    },
    changeDescription(state, { payload }: PayloadAction<string>) {
      state.description = describe(payload)
    },
  },
})

export const { initParking, toggleHasParkingOptions, setParkingOptions, changeDescription } =
  parkingSlice.actions
