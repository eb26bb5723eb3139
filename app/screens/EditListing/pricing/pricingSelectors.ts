/*
 * Reads the pricing part of the listing editor's state, and derives from the active listing what
 * the editors start with. The selectors built with `createSelector` return the same object until
 * the active listing changes; without that, each call would build a new one and look like a
 * change.
 */
import { createSelector } from '@reduxjs/toolkit'
import { writeAmount } from 'app/i18n/localized'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import type { RootState } from 'app/session/rootState'
import { ATTENDEE_TIERS_MIN_NOT_APPLICABLE, type EditableAttendeeTier } from './attendeeTiers'

export const selectEditListingHourlyRate = (state: RootState) =>
  state.editListing.pricing.hourlyRate
export const editListingCleaningFeeSelector = (state: RootState) =>
  state.editListing.pricing.cleaningFee
export const editListingHourlyDiscountSelector = (state: RootState) =>
  state.editListing.pricing.hourlyDiscount
export const selectEditListingCalendarPricing = (state: RootState) =>
  state.editListing.pricing.calendarPricing
export const selectAttendeePricing = (state: RootState) => state.editListing.pricing.attendeePricing

/**
 * Gives an empty string if no tier is selected or the ID is unknown. ID 0 belongs to the first
 * tier, so it must not be treated as missing.
 */
export const selectSelectedAttendeeTierMin = (state: RootState, tierId: number | null) =>
  String(selectAttendeePricing(state).tiers.find(({ id }) => id === tierId)?.min ?? '')

export const selectAttendeeTierHasError = (state: RootState) =>
  selectAttendeePricing(state).tiers.some((tier) => !tier.isMinValid || !tier.isPriceValid)

/** What the editor of the hourly rate starts from. */
export const selectActiveListingHourlyRate = createSelector([selectActiveListing], ({ prices }) => {
  // Without a stored hourly rate, the ID and the currency are undefined.
  const price = prices.find(({ type }) => type === 'HOURLY_RATE')
  return { id: price?._id, value: writeAmount(price?.value), currency: price?.currency }
})

const validTier = { isMinValid: true, isPriceValid: true }

/** What the editor of the attendee tiers starts from: at least the tier that costs nothing more. */
export const selectActiveListingAttendeeTiers = createSelector(
  [selectActiveListing],
  (listing): EditableAttendeeTier[] => {
    const price = ATTENDEE_TIERS_MIN_NOT_APPLICABLE
    const stored = listing.attendee_pricing?.tiers
    if (!stored?.length) {
      // The single tier spans 1 to the guest limit, or just 1 if there is no limit.
      return [{ ...validTier, id: 0, min: 1, max: listing.number_guests || 1, price }]
    }
    // IDs are positions in the stored list. For tiers from 1 and 6 with values 0 and 20, tier 0
    // gets "N/A" whatever its value, and tier 1 the text for 20.
    return stored.map(({ min, max, value }, id) => ({
      ...validTier,
      id,
      min,
      max,
      price: id === 0 ? price : writeAmount(value),
    }))
  },
)
