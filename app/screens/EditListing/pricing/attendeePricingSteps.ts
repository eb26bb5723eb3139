import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createSubject } from 'app/services/state/createSubject'
import type { EditedAttendeePricing } from './attendeeTiers'

/** What a host can do to the tiers. Their editor holds them, not the store. The first one always stays. */
const steps = createSlice({
  name: 'attendeePricing',
  initialState: { maxGuests: '', tiers: [] } as EditedAttendeePricing,
  reducers: {
    initAttendeePricing: (_state, { payload }: PayloadAction<EditedAttendeePricing>) => payload,
    /** The last one keeps two attendee counts. */
    addPricingTier({ tiers }) {
      const last = tiers.at(-1)
      if (last) tiers.push({ id: last.id + 1, min: last.min + 2, price: '0' })
    },
    removePricingTier(state, { payload: id }: PayloadAction<number>) {
      state.tiers = state.tiers.filter((tier, place) => place === 0 || tier.id !== id)
    },
    setTierMin(
      { tiers },
      { payload: { id, value } }: PayloadAction<{ id: number; value: number }>,
    ) {
      const tier = tiers.slice(1).find((other) => other.id === id)
      if (tier) tier.min = value
    },
    setTierPrice(
      { tiers },
      { payload: { id, price } }: PayloadAction<{ id: number; price: string }>,
    ) {
      const tier = tiers.find((other) => other.id === id)
      if (tier) tier.price = price
    },
    setMaxGuestsValue(state, { payload }: PayloadAction<string>) {
      state.maxGuests = payload
    },
  },
})

export const editAttendeePricing = steps.reducer

/** @internal */
export const { initAttendeePricing } = steps.actions

export const { addPricingTier, removePricingTier, setTierMin, setTierPrice, setMaxGuestsValue } =
  steps.actions

/** The guest limit that a host has confirmed, for the editor of the tiers. */
export const MaximumGuestsSubject$ = createSubject<{ listingId: string; maxGuests: string }>()
