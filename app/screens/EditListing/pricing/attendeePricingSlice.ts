import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createSubject } from 'app/basics/createSubject'
import type { EditedAttendeePricing } from './editedAttendeePricing'

/** The index of a tier in the list. */
type TierPayload = { index: number }

/**
 * The reducer for the editor of the tiers. It isn't part of the store: its state is the editor's form value. The
 * first tier can't be removed.
 */
const attendeePricingSlice = createSlice({
  name: 'attendeePricing',
  initialState: { maxGuests: '', tiers: [] } as EditedAttendeePricing,
  reducers: {
    initAttendeePricing: (_state, { payload }: PayloadAction<EditedAttendeePricing>) => payload,
    /** The new tier starts two attendees above the start of the last one. */
    addPricingTier({ tiers }) {
      const last = tiers.at(-1)
      if (last) tiers.push({ min: last.min + 2, price: '0' })
    },
    removePricingTier({ tiers }, { payload: index }: PayloadAction<number>) {
      if (index > 0) tiers.splice(index, 1)
    },
    setTierMin(
      { tiers },
      { payload: { index, min } }: PayloadAction<TierPayload & { min: number }>,
    ) {
      const tier = tiers.at(index)
      if (tier && index > 0) tier.min = min
    },
    setTierPrice(
      { tiers },
      { payload: { index, price } }: PayloadAction<TierPayload & { price: string }>,
    ) {
      const tier = tiers.at(index)
      if (tier) tier.price = price
    },
    setMaxGuestsValue(state, { payload }: PayloadAction<string>) {
      state.maxGuests = payload
    },
  },
})

export const attendeePricingReducer = attendeePricingSlice.reducer

/** @internal */
export const { initAttendeePricing } = attendeePricingSlice.actions

export const { addPricingTier, removePricingTier, setTierMin, setTierPrice, setMaxGuestsValue } =
  attendeePricingSlice.actions

/** Passes the guest limit that the host has entered to the editor of the tiers. */
export const MaximumGuestsSubject$ = createSubject<{ listingId: string; maxGuests: string }>()
