import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { createSubject } from 'app/services/state/createSubject'
import {
  checkPrices,
  getStoredTiers,
  isRangeValid,
  type EditableAttendeeTier,
} from './attendeeTiers'

export type EditedAttendeePricing = {
  /** The guest limit. */
  maxGuests: string
  tiers: EditableAttendeeTier[]
}

/** The last tier ends at the limit. */
function moveLimit(state: EditedAttendeePricing, limit: string) {
  state.maxGuests = limit
  const { tiers } = state
  const last = tiers.at(-1)
  if (!last) return
  last.max = limit
  // What lay beyond the former limit may lie below the new one.
  for (const tier of tiers) {
    if (tier === last || !tier.isMinValid) tier.isMinValid = isRangeValid(tier, limit)
  }
}

/** What a host can do to the tiers. Their editor holds them, not the store. */
const steps = createSlice({
  name: 'attendeePricing',
  initialState: { maxGuests: '', tiers: [] } as EditedAttendeePricing,
  reducers: {
    initAttendeePricing(_state, { payload }: PayloadAction<EditedAttendeePricing>) {
      const { maxGuests, tiers } = payload
      const state = { maxGuests, tiers: tiers.map((tier) => ({ ...tier })) }
      // The limit has an editor of its own, which knows nothing of the tiers.
      const hasMoved = Number(tiers.at(-1)?.max) !== Number(maxGuests)
      if (maxGuests && hasMoved) moveLimit(state, maxGuests)
      // Another device may have changed the tiers beside them.
      for (const [place, tier] of state.tiers.slice(1).entries()) {
        if (tier.min <= Number(state.tiers[place].max)) tier.isMinValid = false
      }
      return state
    },
    addPricingTier({ tiers, maxGuests }) {
      const last = tiers.at(-1)
      if (!last) return
      last.max = last.min + 1
      const min = last.min + 2
      tiers.push({
        id: last.id + 1,
        min,
        max: maxGuests,
        price: '0',
        isMinValid: min < Number(maxGuests),
        isPriceValid: false,
      })
    },
    /** The tier before takes over the attendees of the removed one. */
    removePricingTier({ tiers, maxGuests }, { payload: id }: PayloadAction<number>) {
      const place = tiers.findIndex((tier) => tier.id === id)
      if (place < 1) return
      const before = tiers[place - 1]
      before.max = place === tiers.length - 1 ? maxGuests : tiers[place].max
      before.isMinValid = isRangeValid(before, maxGuests)
      tiers.splice(place, 1)
      // The removed price may have been the double of another one.
      checkPrices(tiers)
    },
    setTierMin(
      { tiers },
      { payload: { id, value } }: PayloadAction<{ id: number; value: number }>,
    ) {
      const place = tiers.findIndex((tier) => tier.id === id)
      if (place < 1) return
      const [before, tier] = tiers.slice(place - 1)
      before.max = value - 1
      before.isMinValid = before.min < before.max
      tier.min = value
      tier.isMinValid = value < Number(tier.max)
    },
    setTierPrice(
      { tiers },
      { payload: { id, price } }: PayloadAction<{ id: number; price: string }>,
    ) {
      const tier = tiers.find((other) => other.id === id)
      if (tier) tier.price = price
      checkPrices(tiers)
    },
    setMaxGuestsValue(state, { payload }: PayloadAction<string>) {
      moveLimit(state, payload)
    },
  },
})

export const editAttendeePricing = steps.reducer

export const {
  initAttendeePricing,
  addPricingTier,
  removePricingTier,
  setTierMin,
  setTierPrice,
  setMaxGuestsValue,
} = steps.actions

/** The tiers as they stand below the limit, which may have moved since they were drawn. */
export const fitTiers = (pricing: EditedAttendeePricing) =>
  editAttendeePricing(undefined, initAttendeePricing(pricing))

/** The stored pricing, as its editor begins with it. */
export const readAttendeePricing = (listing: ListingDetails) =>
  fitTiers({
    maxGuests: String(listing.number_guests || ''),
    tiers: getStoredTiers(listing),
  })

/** The guest limit that a host has confirmed, for the editor of the tiers. */
export const MaximumGuestsSubject$ = createSubject<{ listingId: string; maxGuests: string }>()
