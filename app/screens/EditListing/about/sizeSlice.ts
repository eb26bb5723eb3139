import type { PayloadAction } from '@reduxjs/toolkit'
import { emptyText, filledNumber } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

/** Each is also the name of the field in which a space keeps its size in that unit. */
export const AreaUnits = { SquareFeet: 'sqft', SquareMeters: 'sqm' } as const
export type AreaUnit = (typeof AreaUnits)[keyof typeof AreaUnits]

export const sizeSlice = createFieldSlice({
  name: 'about/size',
  initialState: { size: { ...emptyText, units: AreaUnits.SquareFeet as AreaUnit } },
  reducers: {
    changeSize(state, { payload }: PayloadAction<{ size: string; units: AreaUnit }>) {
      state.size = { ...filledNumber(payload.size), units: payload.units }
    },
  },
})

export const { changeSize } = sizeSlice.actions
