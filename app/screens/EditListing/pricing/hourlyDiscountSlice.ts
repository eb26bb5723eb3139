/*
 * Holds the hourly discount as the text the host types, replaced on each change without being
 * parsed or checked here.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const hourlyDiscountSlice = createFieldSlice({
  name: 'pricing/hourly_discount',
  initialState: { hourlyDiscount: { value: '' } },
  reducers: {
    changeHourlyDiscount(state, { payload }: PayloadAction<string>) {
      state.hourlyDiscount.value = payload
    },
  },
})

export const { changeHourlyDiscount } = hourlyDiscountSlice.actions
