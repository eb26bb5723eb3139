import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { createSubject } from 'app/basics/createSubject'
import type { EditedAttendeePricing } from './attendeeTiers'

/** Where a tier stands in the list. */
type OfTier = { place: number }

/** What a host can do to the tiers. Their editor holds them, not the store. The first one always stays. */
const steps = createSlice({
  name: 'attendeePricing',
  initialState: { maxGuests: '', tiers: [] } as EditedAttendeePricing,
  reducers: {
    initAttendeePricing: (_state, { payload }: PayloadAction<EditedAttendeePricing>) => payload,
    /** The last one keeps two attendee counts. */
    addPricingTier({ tiers }) {
      const last = tiers.at(-1)
      if (last) tiers.push({ min: last.min + 2, price: '0' })
    },
    removePricingTier({ tiers }, { payload: place }: PayloadAction<number>) {
      if (place > 0) tiers.splice(place, 1)
    },
    setTierMin({ tiers }, { payload: { place, min } }: PayloadAction<OfTier & { min: number }>) {
      const tier = tiers.at(place)
      if (tier && place > 0) tier.min = min
    },
    setTierPrice(
      { tiers },
      { payload: { place, price } }: PayloadAction<OfTier & { price: string }>,
    ) {
      const tier = tiers.at(place)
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
