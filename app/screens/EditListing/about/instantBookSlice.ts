/*
 * Holds the chosen instant booking variant until it is saved, starting with 'off'.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const instantBookVariants = { INSTANT_BOOK_ON: 'on', INSTANT_BOOK_OFF: 'off' } as const
export type InstantBookVariant = (typeof instantBookVariants)[keyof typeof instantBookVariants]

/**
 * The cast widens the initial value to both variants. Without it the state could be inferred as
 * 'off' alone, and the reducer could not assign 'on'.
 */
export const instantBookSlice = createFieldSlice({
  name: 'about/instant_book',
  initialState: {
    instantBook: { variant: instantBookVariants.INSTANT_BOOK_OFF as InstantBookVariant },
  },
  reducers: {
    changeInstantBook(state, { payload }: PayloadAction<InstantBookVariant>) {
      state.instantBook.variant = payload
    },
  },
})

export const { changeInstantBook } = instantBookSlice.actions
