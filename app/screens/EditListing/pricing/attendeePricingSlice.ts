import type { PayloadAction } from '@reduxjs/toolkit'
import { readNumber } from 'app/i18n/plainNumber'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'
import { checkPrices, isRangeValid, type EditableAttendeeTier } from './attendeeTiers'

const isEnoughGuests = (text: string) => readNumber(text) > 1

type AttendeePricing = {
  /** The guest limit, and what the host types until it is confirmed. */
  maxGuests: { value: string; input: string; isValid: boolean }
  tiers: EditableAttendeeTier[]
}

/** The last tier ends at the limit. */
function moveLimit({ maxGuests, tiers }: AttendeePricing, limit: string) {
  maxGuests.value = limit
  const last = tiers.at(-1)
  if (!last) return
  last.max = limit
  // What lay beyond the former limit may lie below the new one.
  for (const tier of tiers) {
    if (tier === last || !tier.isMinValid) tier.isMinValid = isRangeValid(tier, limit)
  }
}

type StoredPricing = { maxGuests: string; tiers: EditableAttendeeTier[] }

export const attendeePricingSlice = createFieldSlice({
  name: 'pricing/attendee_pricing',
  initialState: {
    maxGuests: { value: '', input: '', isValid: false },
    tiers: [],
  } as AttendeePricing,
  reducers: {
    initAttendeePricing(state, { payload: { maxGuests, tiers } }: PayloadAction<StoredPricing>) {
      const isValid = isEnoughGuests(maxGuests)
      state.maxGuests = { value: maxGuests, input: maxGuests, isValid }
      state.tiers = tiers.map((tier) => ({ ...tier }))
      // The limit has an editor of its own, which knows nothing of the tiers.
      const hasMoved = Number(tiers.at(-1)?.max) !== Number(maxGuests)
      if (maxGuests && hasMoved) moveLimit(state, maxGuests)
    },
    addPricingTier({ tiers, maxGuests }) {
      const last = tiers.at(-1)
      if (!last) return
      last.max = last.min + 1
      const min = last.min + 2
      tiers.push({
        id: last.id + 1,
        min,
        max: maxGuests.value,
        price: '0',
        isMinValid: min < Number(maxGuests.value),
        isPriceValid: false,
      })
    },
    /** The tier before takes over the attendees of the removed one. */
    removePricingTier({ tiers, maxGuests }, { payload: id }: PayloadAction<number>) {
      const place = tiers.findIndex((tier) => tier.id === id)
      if (place < 1) return
      const before = tiers[place - 1]
      before.max = place === tiers.length - 1 ? maxGuests.value : tiers[place].max
      before.isMinValid = isRangeValid(before, maxGuests.value)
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
    setMaxGuestsInput({ maxGuests }, { payload }: PayloadAction<string>) {
      maxGuests.input = payload
      maxGuests.isValid = isEnoughGuests(payload)
    },
    setMaxGuestsValue(state, { payload }: PayloadAction<string>) {
      moveLimit(state, payload)
    },
  },
})

export const {
  initAttendeePricing,
  addPricingTier,
  removePricingTier,
  setTierMin,
  setTierPrice,
  setMaxGuestsInput,
  setMaxGuestsValue,
} = attendeePricingSlice.actions
