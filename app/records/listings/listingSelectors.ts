import { createSelector } from '@reduxjs/toolkit'
import { IDLE } from 'app/basics/constants'
import { type AddOnRecord, addOnsConverter } from 'app/services/listings/addOnsConverter'
import { getZoneOfPlace } from 'app/services/places/getZoneOfPlace'
import type { RootState } from 'app/session/rootState'
import { DEFAULT_LISTING } from './listingDetails'
import type { ListingReview } from './listingReview'

/** What was read last of a listing; an empty one before the first answer. */
export const selectListing = (state: RootState, listingId: string) =>
  state.listingRecords[listingId]?.state.value ?? DEFAULT_LISTING
/** Why a listing could not be loaded. */
export const selectListingFailure = (state: RootState, listingId: string) =>
  state.listingRecords[listingId]?.state.message ?? ''

const noAddOns: AddOnRecord[] = []
/** What can be ordered with a space, none of it chosen. */
export const selectListingAddOns = createSelector(
  [(state: RootState, id: string) => selectListing(state, id).addOns?.inventory ?? noAddOns],
  addOnsConverter,
)

/** What the clocks of a listing go by; empty when nobody knows. */
export const selectListingTimeZone = createSelector([selectListing], getZoneOfPlace)

const noReviews = { list: [] as ListingReview[], hasFailed: false, isLoading: false }

export const selectReviewsOfSpace = (spaceId: string) => (state: RootState) =>
  state.listings.reviews[spaceId] ?? noReviews

export const selectPriceEstimate = (state: RootState, listingId: string) =>
  state.priceEstimates[listingId]?.state.priceEstimate ?? null
export const selectIsPriceEstimateLoading = (state: RootState, listingId: string) =>
  state.priceEstimates[listingId]?.state.isLoading ?? false

export const selectImageViewMode = (state: RootState) => state.listings.imageView.mode

/** The spaces like a listing whose page is open; null before the first answer. */
export const selectRecommendedListings = (state: RootState, listingId: string) =>
  state.recommendedListings[listingId]?.state.value ?? null
export const selectRecommendedListingsStatus = (state: RootState, listingId: string) =>
  state.recommendedListings[listingId]?.state.status ?? IDLE
/** With what the similar spaces were asked for last. Once that changes, the list begins anew. */
export const selectRecommendedListingsKind = (state: RootState, listingId: string) =>
  state.recommendedListings[listingId]?.state.kind
