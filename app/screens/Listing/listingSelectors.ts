/*
 * Reads the active listing, its reviews and estimate, the image view and the recommended listings
 * from the Redux state. Most of these are plain lookups. Reviews and the estimate are stored apart
 * from the listing they were loaded for, so their selectors first compare the stored id with the
 * active listing.
 */
import type { RootState } from 'app/session/rootState'
import type { ListingReview } from './listingReview'

/**
 * The selectors below read fields from this without a null check, so `activeListing` must be an
 * object even before a listing has loaded.
 */
export const selectActiveListing = (state: RootState) => state.listings.activeListing
export const selectActiveListingId = (state: RootState) => selectActiveListing(state)._id
export const selectActiveListingCity = (state: RootState) => selectActiveListing(state).city
export const selectActiveListingCountry = (state: RootState) => selectActiveListing(state).country
export const selectActiveListingType = (state: RootState) => selectActiveListing(state).use_type
export const selectListingCountry = (state: RootState) => state.listings.listingCountry

/**
 * One shared array, so that repeated reads return the same reference. A new `[]` on each call
 * would look like a change to `useSelector` and render the component again.
 */
const noReviews: ListingReview[] = []

/** What was loaded for one listing must not stand under the next. An absent id fits any other. */
const fits = (held: string, shown?: string) => !held || !shown || held === shown

/**
 * Reviews belong to the space, so the parent space is compared, not the listing. With 'space-a'
 * held and 'space-b' active the result is the empty list; with nothing held, the stored reviews
 * pass.
 */
export const selectActiveReviews = (state: RootState) => {
  const { activeReviews, reviewsSpaceId, activeListing } = state.listings
  return fits(reviewsSpaceId.held, activeListing.parentSpaceId) ? activeReviews : noReviews
}

/**
 * A mismatch hides the estimate but leaves it in the state.
 */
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
