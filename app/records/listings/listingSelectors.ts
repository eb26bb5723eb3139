import { createSelector } from '@reduxjs/toolkit'
import { IDLE } from 'app/basics/constants'
import { type AddOnRecord, addOnsConverter } from 'app/services/listings/addOnsConverter'
import { getZoneOfPlace } from 'app/services/places/getZoneOfPlace'
import type { RootState } from 'app/session/rootState'
import { DEFAULT_LISTING } from './listingDetails'
import type { ListingReview } from './listingReview'

/** The last loaded value of a listing; an empty one before the first response. */
export const selectListing = (state: RootState, listingId: string) =>
  state.listingRecords[listingId]?.state.value ?? DEFAULT_LISTING
/** Why a listing could not be loaded. */
export const selectListingFailure = (state: RootState, listingId: string) =>
  state.listingRecords[listingId]?.state.message ?? ''

const noAddOns: AddOnRecord[] = []
/** The add-ons of a listing, with none chosen. */
export const selectListingAddOns = createSelector(
  [(state: RootState, id: string) => selectListing(state, id).addOns?.inventory ?? noAddOns],
  addOnsConverter,
)

/** The time zone of a listing; empty if it is unknown. */
export const selectListingTimeZone = createSelector([selectListing], getZoneOfPlace)

const noReviews = { list: [] as ListingReview[], hasFailed: false, isLoading: false }

export const selectReviewsOfSpace = (spaceId: string) => (state: RootState) =>
  state.listings.reviews[spaceId] ?? noReviews

export const selectPriceEstimate = (state: RootState, listingId: string) =>
  state.priceEstimates[listingId]?.state.priceEstimate ?? null
export const selectIsPriceEstimateLoading = (state: RootState, listingId: string) =>
  state.priceEstimates[listingId]?.state.isLoading ?? false

export const selectImageViewMode = (state: RootState) => state.listings.imageView.mode

/** Similar spaces for the open page of a listing; null before the first response. */
export const selectRecommendedListings = (state: RootState, listingId: string) =>
  state.recommendedListings[listingId]?.state.value ?? null
export const selectRecommendedListingsStatus = (state: RootState, listingId: string) =>
  state.recommendedListings[listingId]?.state.status ?? IDLE
/** The parameters of the last request for similar spaces. When they change, the list starts from its first page. */
export const selectRecommendedListingsKind = (state: RootState, listingId: string) =>
  state.recommendedListings[listingId]?.state.kind
