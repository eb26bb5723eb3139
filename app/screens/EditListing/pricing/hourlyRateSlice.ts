/*
 * Holds the edited hourly rate as text with its currency, and checks it anew on each change.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { readNumber } from 'app/i18n/plainNumber'
import { emptyText, isFilled } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const HOURLY_RATE_MAX = 99000

export const hourlyRateSlice = createFieldSlice({
  name: 'pricing/hourly_rate',
  initialState: { hourlyRate: { ...emptyText, currency: '' } },
  reducers: {
    changeHourlyRate(
      state,
      { payload: { value, currency = '' } }: PayloadAction<{ value: string; currency?: string }>,
    ) {
      // The maximum itself is allowed: 99000 passes, 99001 doesn't. A payload without a currency
      // resets the previous one to an empty string.
      const isValid = isFilled(value) && readNumber(value) <= HOURLY_RATE_MAX
      state.hourlyRate = { value, currency, isValid }
    },
  },
})

export const { changeHourlyRate } = hourlyRateSlice.actions
