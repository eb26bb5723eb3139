/*
 * Reads the ideas state for the screens, so that they don't depend on its layout. Most selectors
 * return a stored field, and the others derive a value from several fields or look up a record by
 * id. A lookup that finds nothing gives either undefined or a shared default, and it never writes
 * to the state. Reducers create the missing records when there is something to store.
 */
import type { RootState } from 'app/session/rootState'
import { initialAnswers, initialPhoto, serializeFilters } from './ideasSlice'

export const selectFeaturedIdeas = (state: RootState) => state.ideas.featuredIdeas
export const selectFeaturedIdeasLoading = (state: RootState) => state.ideas.ideasLoading
export const selectAllIdeasLoaded = (state: RootState) => state.ideas.allIdeasLoaded
export const selectHaveIdeasFailed = (state: RootState) => state.ideas.haveIdeasFailed

export const selectActivityData = (state: RootState) => state.ideas.activityData
/**
 * Null and an empty array differ: setImagesFiltered stores an empty array when no photo matches
 * the filters.
 */
export const selectActivityImages = (state: RootState) => state.ideas.activityImages
export const selectActivityImagePage = (state: RootState) => state.ideas.activityImagePage
export const selectActivityHasPages = (state: RootState) => state.ideas.hasMorePages
export const selectIsLoadingActivityImages = (state: RootState) =>
  state.ideas.isLoadingActivityImages
export const selectFailedActivityLoad = (state: RootState) => state.ideas.failedActivityLoad
/** Whether the first photos and the tags of the open activity have loaded. */
export const selectIsActivityLoaded = ({ ideas }: RootState) => !!ideas.requestedFilters
/** Whether the filters or the sort order have changed since the last request. */
export const selectAreFiltersChanged = ({ ideas }: RootState) =>
  !!ideas.requestedFilters && ideas.requestedFilters !== serializeFilters(ideas)
export const selectTagFilters = (state: RootState) => state.ideas.tagFilters
export const selectLocationFilters = (state: RootState) => state.ideas.locationFilters
export const selectIdeasSortType = (state: RootState) => state.ideas.sortType
export const selectActivityImageHeights = (state: RootState) => state.ideas.activityImageHeights
/** Creates a selector for a photo's height, which is undefined until it is measured. */
export const selectActivityImageHeight = (imageId: string) => (state: RootState) =>
  selectActivityImageHeights(state)[imageId]
/**
 * The three selectors below go through this one, so they follow updateActivityConfiguration at
 * once.
 */
export const selectActivityConfiguration = (state: RootState) => state.ideas.activityConfiguration
export const selectActivityPageSize = (state: RootState) =>
  selectActivityConfiguration(state).activityPageSize
export const selectActivityDecelerationRate = (state: RootState) =>
  selectActivityConfiguration(state).decelerationRate
export const selectActivityReloadWindow = (state: RootState) =>
  selectActivityConfiguration(state).reloadWindow

/**
 * A photo without a record gets the shared initialPhoto, the same object on each call, so a
 * component that compares references doesn't render again for nothing.
 */
export const selectPhoto = (state: RootState, imageId: string) =>
  state.ideas.photos[imageId] ?? initialPhoto
/**
 * Undefined until the listings have arrived, which tells "not loaded" from an empty result.
 */
export const selectSimilarListings = (state: RootState, listingId: string) =>
  state.ideas.similarListings[listingId]

export const selectEligibleUgcBookings = (state: RootState) => state.ideas.eligibleUgcBookings
export const selectHaveUgcBookingsLoaded = (state: RootState) => state.ideas.haveUgcBookingsLoaded
export const selectIsEligibleUgcBookingsLoading = (state: RootState) =>
  state.ideas.isEligibleUgcBookingsLoading
export const selectHaveUgcBookingsFailed = (state: RootState) => state.ideas.haveUgcBookingsFailed
const selectSelectedUgcBookingId = (state: RootState) => state.ideas.selectedBookingId
/**
 * Stores only the id and finds the booking in the current list, so a reloaded list gives the new
 * record. The result is undefined when the list has no booking with that id.
 */
export const selectSelectedUgcBooking = (state: RootState) =>
  selectEligibleUgcBookings(state).find(({ id }) => id === selectSelectedUgcBookingId(state))
export const selectPhotosToUpload = (state: RootState) => state.ideas.photosToUpload
export const selectIsUploading = (state: RootState) => state.ideas.isUploading
export const selectHasUploadError = (state: RootState) => state.ideas.hasUploadError
export const selectUploadedPhotoCount = (state: RootState) => state.ideas.uploadedPhotoCount
/**
 * Caption and children answer belong to the selected booking, so selecting another one changes
 * what the selectors built on this return. The shared default stands in until the first answer is
 * written.
 */
const selectSubmissionAnswers = (state: RootState) =>
  state.ideas.photoSubmissionAnswers[selectSelectedUgcBookingId(state)] ?? initialAnswers
export const selectPhotoSubmissionHasKids = (state: RootState) =>
  selectSubmissionAnswers(state).hasKids
export const selectPhotoSubmissionInstagramHandle = (state: RootState) =>
  state.ideas.photoSubmissionInstagramHandle
export const selectPhotoSubmissionTikTokHandle = (state: RootState) =>
  state.ideas.photoSubmissionTikTokHandle
export const selectPhotoSubmissionXHandle = (state: RootState) => state.ideas.photoSubmissionXHandle
export const selectPhotoSubmissionCaption = (state: RootState) =>
  selectSubmissionAnswers(state).caption
