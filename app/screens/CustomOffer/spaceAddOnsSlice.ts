import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import {
  type AddOnModel,
  type AddOnRecord,
  addOnsConverter,
} from 'app/services/listings/addOnsConverter'

type SpaceAddOns = {
  /** The add-ons that guests can order; missing until a request has succeeded. */
  addOns?: AddOnModel[]
  /** The last request has failed. */
  hasFailed: boolean
}

export const initialAddOns: SpaceAddOns = { hasFailed: false }

/** The add-ons of the spaces for which a host makes offers, by space id. */
const spaceAddOnsSlice = createSlice({
  name: 'spaceAddOns',
  initialState: {} as Partial<Record<string, SpaceAddOns>>,
  reducers: {
    getAllAddons(state, { payload: spaceId }: PayloadAction<string>) {
      state[spaceId] = { ...state[spaceId], hasFailed: false }
    },
    getAllAddonsSuccess(
      state,
      { payload: { spaceId, items } }: PayloadAction<{ spaceId: string; items: AddOnRecord[] }>,
    ) {
      state[spaceId] = { addOns: addOnsConverter(items), hasFailed: false }
    },
    getAllAddonsFailure(state, { payload: spaceId }: PayloadAction<string>) {
      state[spaceId] = { ...state[spaceId], hasFailed: true }
    },
  },
})

export const { getAllAddons, getAllAddonsSuccess, getAllAddonsFailure } = spaceAddOnsSlice.actions

export const spaceAddOnsReducer = spaceAddOnsSlice.reducer
