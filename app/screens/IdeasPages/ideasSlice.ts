/*
 * Holds the state of the photo galleries, of opened photos and of a guest's photo submission, with
 * the reducers that change it. Request actions such as getFeaturedIdeas set a loading flag and
 * clear the last failure; a saga listens for them, and success or failure actions bring the
 * outcome back. Opened photos, similar listings and submission answers are kept by id, so results
 * for different ids don't overwrite each other. The groups of initial values serve both as the
 * start and as the target of a reset, so a field's group decides which actions reset it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SearchHit } from 'app/records/search/searchSlice'
import { startWorker } from 'app/services/state/requestReducers'
import { getChosenFilters } from './ideasFilters'
import type { IdeasParams } from './ideasParams'
import {
  IdeasSortTypes,
  type IdeasGallery,
  type IdeasImage,
  type IdeasMetro,
  type IdeasTagFilter,
  type PhotoToUpload,
  type SubmissionPhoto,
  type UgcEligibleBooking,
} from './ideasRecords'
import { validatePhotosToUpload } from './submissionChecks'

/**
 * clearIdeasFilters puts these fields back. A field that must outlive the closing of an activity,
 * such as sortType, belongs in initialState instead.
 */
const initialActivity = {
  /** Null until the first page has loaded. */
  activityImages: null as IdeasImage[] | null,
  activityImagePage: 1,
  tagFilters: [] as IdeasTagFilter[],
  locationFilters: [] as IdeasMetro[],
  /** In points, by the photo's id; each photo is measured once. */
  activityImageHeights: {} as Record<string, number | undefined>,
  /** What failed to load: the list with its current filters, or its next page. */
  failedActivityLoad: null as 'list' | 'page' | null,
  /** The filters and the sort order of the last request, serialised. Empty until the tags have loaded. */
  requestedFilters: '',
}

/** A guest's photo, with the others of its booking. */
type PhotoRecord = {
  /** Empty until the photos have loaded. */
  images: IdeasImage[]
  /**
   * Taken from the gallery's listing_id, and empty if the response has none.
   */
  listingId: string
  /** The photos that follow this one in the gallery from which it was opened. */
  nextImages: IdeasImage[]
  /**
   * Describes the last request only: a new one clears it, and photos that loaded earlier stay in
   * the record.
   */
  hasFailed: boolean
}

/**
 * Also the fallback of selectPhoto, so it must never be changed in place; getPhoto copies it
 * before a reducer writes.
 */
export const initialPhoto: PhotoRecord = {
  images: [],
  listingId: '',
  nextImages: [],
  hasFailed: false,
}

/**
 * Kept apart from the rest of the submission so that cancelling an upload can reset the progress
 * alone.
 */
const initialUpload = { isUploading: false, hasUploadError: false, uploadedPhotoCount: 0 }

/** What a guest says about the photos of a booking. */
export const initialAnswers = { caption: '', hasKids: false }

/**
 * Includes the upload progress, so clearing the submission resets that too.
 */
const initialSubmission = {
  ...initialUpload,
  selectedBookingId: '',
  photosToUpload: [] as PhotoToUpload[],
  /** By booking id. The handles below are the guest's own, and the same for every booking. */
  photoSubmissionAnswers: {} as Record<string, typeof initialAnswers | undefined>,
  photoSubmissionInstagramHandle: '',
  photoSubmissionTikTokHandle: '',
  photoSubmissionXHandle: '',
}

const initialState = {
  ...initialActivity,
  ...initialSubmission,
  featuredIdeas: [] as IdeasImage[],
  ideasLoading: false,
  allIdeasLoaded: false,
  haveIdeasFailed: false,
  activityData: {} as IdeasGallery,
  hasMorePages: true,
  isLoadingActivityImages: false,
  sortType: IdeasSortTypes.Recommended,
  /** Every photo that was opened, by its id. */
  photos: {} as Record<string, PhotoRecord | undefined>,
  /** By the id of the listing that they are similar to. */
  similarListings: {} as Record<string, SearchHit[] | undefined>,
  eligibleUgcBookings: [] as UgcEligibleBooking[],
  /** Until this is true, an empty list doesn't mean that there are no bookings. */
  haveUgcBookingsLoaded: false,
  isEligibleUgcBookingsLoading: false,
  haveUgcBookingsFailed: false,
  activityConfiguration: {
    activityPageSize: 20,
    decelerationRate: 0.8,
    /** How many screen heights before its end the list loads the next page. */
    reloadWindow: 5,
  },
}

/**
 * Derived from the initial value, which is why empty arrays, empty records and nulls above carry a
 * cast: without it, activityImages would have the type null and accept no photos.
 */
export type IdeasState = typeof initialState

/** The reducer of an action whose payload replaces one field. */
const set =
  <Key extends keyof IdeasState>(key: Key) =>
  (state: IdeasState, { payload }: PayloadAction<IdeasState[Key]>) => {
    // The payload replaces the whole field. To change one tag, setTagFilters therefore needs the
    // complete list, including the tags that stay as they are.
    state[key] = payload
  }

/**
 * Returns the photo's record and creates it if needed. For a new record the assignment yields the
 * plain copy and not an Immer draft, so callers write straight into that object. Without the
 * spread they would write into initialPhoto, which all photos share. getAnswers copies
 * initialAnswers for the same reason.
 */
const getPhoto = (state: IdeasState, imageId: string) =>
  (state.photos[imageId] ??= { ...initialPhoto })

/** The answers about the selected booking. */
const getAnswers = ({ photoSubmissionAnswers, selectedBookingId }: IdeasState) =>
  (photoSubmissionAnswers[selectedBookingId] ??= { ...initialAnswers })

/** Serialises the selected filters and the sort order, to compare them. */
export const serializeFilters = ({ tagFilters, sortType }: IdeasState) =>
  JSON.stringify([getChosenFilters(tagFilters), sortType])

/**
 * Shared by the first load, the reload with other filters and the next page, so starting one of
 * them clears the failure of another.
 */
function startActivityLoad(state: IdeasState) {
  state.isLoadingActivityImages = true
  state.failedActivityLoad = null
}

/**
 * The reducer needs only imageId; imageType travels along in the action for the saga.
 */
type OpenedPhoto = Pick<IdeasParams['IdeasPhotoDetailScreen'], 'imageId' | 'imageType'>
type OpenActivity = { activityId: string; selectedTagIds?: string[]; selectedLocationId?: string }
/**
 * The result of opening an activity. Without a gallery the photos stay null, and without metros
 * the location filters are empty.
 */
type FirstPage = {
  activity?: IdeasGallery
  tags: IdeasTagFilter[]
  metros?: IdeasMetro[]
  selectedTagIds: string[]
}

const ideasSlice = createSlice({
  name: 'ideas',
  initialState,
  reducers: {
    // The page isn't stored. The parameter is declared so that the action creator requires it and
    // the saga can read it.
    getFeaturedIdeas(state, _action: PayloadAction<{ page: number }>) {
      state.ideasLoading = true
      state.haveIdeasFailed = false
    },
    getFeaturedIdeasFailure(state) {
      state.ideasLoading = false
      state.haveIdeasFailed = true
    },
    getFeaturedIdeasSuccess(
      state,
      { payload }: PayloadAction<{ topImages: IdeasImage[]; allImagesLoaded: boolean }>,
    ) {
      // Pages are appended without a check for duplicates, so a page that is delivered twice shows
      // its photos twice.
      state.featuredIdeas.push(...payload.topImages)
      state.ideasLoading = false
      state.allIdeasLoaded = payload.allImagesLoaded
    },
    clearIdeas(state) {
      state.featuredIdeas = []
    },

    getInitialActivityImages(state, _action: PayloadAction<OpenActivity>) {
      startActivityLoad(state)
      // Makes both selectIsActivityLoaded and selectAreFiltersChanged false until a request
      // records its filters again.
      state.requestedFilters = ''
    },
    getInitialActivityImagesSuccess(state, { payload }: PayloadAction<FirstPage>) {
      const { activity = {}, tags, metros = [], selectedTagIds } = payload
      // The spread comes last, so a tag's own highlighted value wins over the selection. With red
      // and blue selected, a blue tag that already has highlighted: false stays unselected, while
      // red becomes true and the others false.
      state.tagFilters = tags.map((tag) => ({
        highlighted: selectedTagIds.includes(tag.id),
        ...tag,
      }))
      state.locationFilters = metros
      // Later pages and filtered results don't touch this, so it keeps describing the activity as
      // first loaded.
      state.activityData = activity
      state.activityImages = activity.images ?? null
      // Assumed until setNewPageImages reports that a page was the last.
      state.hasMorePages = true
      state.activityImagePage = 1
      state.isLoadingActivityImages = false
    },
    getMoreActivityImages(state) {
      startActivityLoad(state)
      // Recorded when the request starts, so a filter that the user changes while it runs counts
      // as changed afterwards.
      state.requestedFilters = serializeFilters(state)
    },
    getActivityImagesFailure(state) {
      state.isLoadingActivityImages = false
      // The requested filters stay recorded, so after a failure selectAreFiltersChanged doesn't
      // report a change; this field is what shows that the list is out of date.
      state.failedActivityLoad = 'list'
    },
    setImagesFiltered(state, { payload }: PayloadAction<IdeasGallery>) {
      // Replaces the list, where setNewPageImages extends it. The page therefore returns to 1 as
      // well.
      state.activityImages = payload.images ?? []
      state.activityImagePage = 1
      state.hasMorePages = true
      state.isLoadingActivityImages = false
    },
    setActivityImagePage(state, { payload }: PayloadAction<number>) {
      // Takes the page number itself, not a step, and stores it before the page has arrived.
      state.activityImagePage = payload
      startActivityLoad(state)
    },
    /** The next attempt requests the same page. */
    setActivityImagePageFailure(state) {
      // Undoes the step that setActivityImagePage made in advance: moving from page 2 to 3 stores
      // 3, and a failure returns to 2. This is right only once for each request, and only if the
      // page was raised by one.
      state.activityImagePage--
      state.isLoadingActivityImages = false
      state.failedActivityLoad = 'page'
    },
    setNewPageImages(
      state,
      { payload }: PayloadAction<{ images?: IdeasImage[]; hasMorePages: boolean }>,
    ) {
      // Both fallbacks matter: the list may still be null, and a page may come without photos.
      state.activityImages = [...(state.activityImages ?? []), ...(payload.images ?? [])]
      state.hasMorePages = payload.hasMorePages
      state.isLoadingActivityImages = false
    },
    setTagFilters: set('tagFilters'),
    setIdeasSortType: set('sortType'),
    setActivityImageHeight(
      state,
      { payload: { id, height } }: PayloadAction<{ id: string; height: number }>,
    ) {
      // Kept when the filters change, so a photo that returns to the list needs no second
      // measurement.
      state.activityImageHeights[id] = height
    },
    updateActivityConfiguration(
      state,
      { payload }: PayloadAction<Partial<IdeasState['activityConfiguration']>>,
    ) {
      // Merges only the given settings: a payload with activityPageSize 30 leaves the deceleration
      // rate at 0.8 and the reload window at 5.
      Object.assign(state.activityConfiguration, payload)
    },
    clearIdeasFilters(state) {
      // Assigns the shared initial objects themselves. Later reducers change them through Immer
      // drafts, which leave the originals untouched.
      Object.assign(state, initialActivity)
    },

    getFeaturedImage(state, { payload }: PayloadAction<OpenedPhoto>) {
      getPhoto(state, payload.imageId).hasFailed = false
    },
    getFeaturedImageSuccess(
      state,
      { payload: { imageId, gallery } }: PayloadAction<{ imageId: string; gallery: IdeasGallery }>,
    ) {
      const { images = [], listing_id: listingId = '' } = gallery
      // Writes just these two fields, so nextImages survives whether setNextImagesCarousel comes
      // before or after the response.
      Object.assign(getPhoto(state, imageId), { images, listingId })
    },
    getFeaturedImageFailure(state, { payload: imageId }: PayloadAction<string>) {
      getPhoto(state, imageId).hasFailed = true
    },
    setNextImagesCarousel(
      state,
      { payload: { imageId, images } }: PayloadAction<{ imageId: string; images: IdeasImage[] }>,
    ) {
      getPhoto(state, imageId).nextImages = images
    },
    getSimilarListings: startWorker<string>(),
    getSimilarListingsSuccess(
      state,
      { payload: { listingId, data } }: PayloadAction<{ listingId: string; data: SearchHit[] }>,
    ) {
      state.similarListings[listingId] = data
    },

    getUgcEligibleBookings(state) {
      state.isEligibleUgcBookingsLoading = true
      state.haveUgcBookingsFailed = false
    },
    getUgcEligibleBookingsFailure(state) {
      // Leaves the loading flag to getUgcEligibleBookingsFinished, as the success action does, so
      // that action must follow either outcome. Bookings from an earlier load stay available.
      state.haveUgcBookingsFailed = true
    },
    getUgcEligibleBookingsSuccess(
      state,
      { payload }: PayloadAction<{ bookings: UgcEligibleBooking[] }>,
    ) {
      state.eligibleUgcBookings = payload.bookings
      state.haveUgcBookingsLoaded = true
    },
    getUgcEligibleBookingsFinished(state) {
      state.isEligibleUgcBookingsLoading = false
    },
    setSelectedBookingId(state, { payload }: PayloadAction<string>) {
      // The photos were picked for the previous booking. Selecting the same booking again empties
      // them too, while its answers remain, since they are stored by id.
      state.photosToUpload = []
      state.selectedBookingId = payload
    },
    setAndValidatePhotosToUpload(state, { payload }: PayloadAction<SubmissionPhoto[]>) {
      // Expects the full selection, as it replaces the previous one. Photos that are too large can
      // stay in the list, marked by isValidSize.
      state.photosToUpload = validatePhotosToUpload(payload)
    },
    updatePhotoSubmissionHasKids(state, { payload }: PayloadAction<boolean>) {
      // Goes to the booking that is selected at this moment, so setSelectedBookingId has to come
      // first. The caption follows the same rule.
      getAnswers(state).hasKids = payload
    },
    updatePhotoSubmissionInstagramHandle: set('photoSubmissionInstagramHandle'),
    updatePhotoSubmissionTikTokHandle: set('photoSubmissionTikTokHandle'),
    updatePhotoSubmissionXHandle: set('photoSubmissionXHandle'),
    updatePhotoSubmissionCaption(state, { payload }: PayloadAction<string>) {
      getAnswers(state).caption = payload
    },
    uploadPhotos(state) {
      state.isUploading = true
      // The count isn't reset here but in uploadFinished and cancelUploadPhotos.
      state.hasUploadError = false
    },
    uploadPhotoSuccess(state) {
      state.uploadedPhotoCount++
    },
    uploadPhotosError(state) {
      state.hasUploadError = true
    },
    uploadFinished(state) {
      // Leaves hasUploadError alone, so the error is still readable after the upload has ended.
      state.isUploading = false
      state.uploadedPhotoCount = 0
    },
    cancelUploadPhotos(state) {
      // Photos, answers and handles stay, so the guest can try again without entering them anew.
      Object.assign(state, initialUpload)
    },
    clearIdeasPhotoUpload(state) {
      Object.assign(state, initialSubmission)
    },
  },
})

export const {
  getFeaturedIdeas,
  getFeaturedIdeasSuccess,
  getFeaturedIdeasFailure,
  clearIdeas,
  getInitialActivityImages,
  getInitialActivityImagesSuccess,
  getMoreActivityImages,
  getActivityImagesFailure,
  setImagesFiltered,
  setActivityImagePage,
  setActivityImagePageFailure,
  setNewPageImages,
  setTagFilters,
  setIdeasSortType,
  setActivityImageHeight,
  updateActivityConfiguration,
  clearIdeasFilters,
  getFeaturedImage,
  getFeaturedImageSuccess,
  getFeaturedImageFailure,
  setNextImagesCarousel,
  getSimilarListings,
  getSimilarListingsSuccess,
  getUgcEligibleBookings,
  getUgcEligibleBookingsSuccess,
  getUgcEligibleBookingsFailure,
  getUgcEligibleBookingsFinished,
  setSelectedBookingId,
  setAndValidatePhotosToUpload,
  updatePhotoSubmissionHasKids,
  updatePhotoSubmissionInstagramHandle,
  updatePhotoSubmissionTikTokHandle,
  updatePhotoSubmissionXHandle,
  updatePhotoSubmissionCaption,
  uploadPhotos,
  uploadPhotoSuccess,
  uploadPhotosError,
  uploadFinished,
  cancelUploadPhotos,
  clearIdeasPhotoUpload,
} = ideasSlice.actions

/**
 * Has to be mounted as "ideas" in the root state, where the selectors read it.
 */
export const ideasReducer = ideasSlice.reducer
