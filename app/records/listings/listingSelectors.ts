import { createSelector } from '@reduxjs/toolkit'
import { getZoneOfPlace } from 'app/services/places/getZoneOfPlace'
import type { RootState } from 'app/session/rootState'
import type { ListingReview } from './listingReview'

export const selectActiveListing = (state: RootState) => state.listings.activeListing
export const selectActiveListingId = (state: RootState) => selectActiveListing(state)._id
export const selectActiveListingCity = (state: RootState) => selectActiveListing(state).city
export const selectActiveListingCountry = (state: RootState) => selectActiveListing(state).country
export const selectActiveListingType = (state: RootState) => selectActiveListing(state).use_type
/** What its clocks go by; empty when nobody knows. */
export const selectActiveListingTimeZone = createSelector([selectActiveListing], getZoneOfPlace)
/** Why the listing that was asked for last could not be loaded. */
export const selectListingError = ({ listings }: RootState) =>
  listings.isLoading ? '' : listings.errorMessage
export const selectListingCountry = (state: RootState) => state.listings.listingCountry

const noReviews = { list: [] as ListingReview[], hasFailed: false, isLoading: false }

export const selectReviewsOfSpace = (spaceId: string) => (state: RootState) =>
  state.listings.reviews[spaceId] ?? noReviews
export const selectActiveReviews = (state: RootState) =>
  selectReviewsOfSpace(selectActiveListing(state).parentSpaceId)(state).list

/** What was loaded for one listing must not stand under the next. An absent id fits any other. */
const fits = (held: string, shown?: string) => !held || !shown || held === shown

export const selectPriceEstimate = (state: RootState) => {
  const { priceEstimate, priceEstimateListingId, activeListing } = state.listings
  return fits(priceEstimateListingId.held, activeListing._id) ? priceEstimate : null
}
export const selectIsPriceEstimateLoading = (state: RootState) =>
  state.listings.isPriceEstimateLoading

export const selectIsShowingImageDetails = (state: RootState) =>
  state.listings.imageView.showingDetails
export const selectInitialImageIndex = (state: RootState) => state.listings.imageView.initialIndex
export const selectImageViewMode = (state: RootState) => state.listings.imageView.mode

export const selectInitialRecommendedListings = (state: RootState) =>
  state.recommendedListings.recommendedListings
export const selectRecommendedListingsPage = (state: RootState) => state.recommendedListings.page
export const selectRecommendedLoading = (state: RootState) => state.recommendedListings.isLoading
export const selectRecommendedAllFetched = (state: RootState) =>
  state.recommendedListings.allItemsFetched
export const selectIsFeedbackSheetVisible = (state: RootState) =>
  state.recommendedListings.isFeedbackSheetVisible
export const selectSelectedFeedbackOptions = (state: RootState) =>
  state.recommendedListings.selectedFeedbackOptions
export const selectFeedbackOptions = (state: RootState) => state.recommendedListings.feedbackOptions
export const selectIsFeedbackSubmitted = (state: RootState) =>
  state.recommendedListings.isFeedbackSubmitted
