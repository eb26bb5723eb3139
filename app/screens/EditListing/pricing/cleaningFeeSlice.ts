/*
 * Holds the host's choice between cleaning as part of the hourly rate and a separate fee, with the
 * text of that fee. Initialization derives both from one amount; afterwards the choice and the
 * text change independently.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { writeAmount } from 'app/i18n/localized'
import { readNumber } from 'app/i18n/plainNumber'
import { emptyText, type CheckedText } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export enum CleaningFeeVariant {
  /** Cleaning is part of the hourly rate. */
  Included = 'included',
  Additional = 'additional',
}

/**
 * An amount of 0 is invalid, and so is text that reads as NaN, since NaN > 0 is false.
 */
const feeOf = (value: string): CheckedText => ({ value, isValid: readNumber(value) > 0 })

export const cleaningFeeSlice = createFieldSlice({
  name: 'pricing/cleaning_fee',
  initialState: {
    cleaningFee: { variant: CleaningFeeVariant.Included },
    additionalFee: emptyText,
  },
  reducers: {
    initCleaningFee(state, { payload }: PayloadAction<number>) {
      state.cleaningFee.variant =
        payload > 0 ? CleaningFeeVariant.Additional : CleaningFeeVariant.Included
      state.additionalFee = feeOf(writeAmount(payload))
    },
    // The typed fee stays, so switching to `Included` and back restores it.
    changeCleaningFee(state, { payload }: PayloadAction<CleaningFeeVariant>) {
      state.cleaningFee.variant = payload
    },
    changeAdditionalFee(state, { payload }: PayloadAction<string>) {
      state.additionalFee = feeOf(payload)
    },
  },
})

export const { initCleaningFee, changeCleaningFee, changeAdditionalFee } = cleaningFeeSlice.actions
