/*
 * Loads guest photos, their filters, similar listings and the user's eligible bookings, and puts
 * the results into the ideas slice. The initial load stores an activity with its filters and then
 * asks for more photos. Loads that go through `getChosenPage` read the activity, filters, sort
 * order and page size back from the store, so they depend on that data being there. The
 * module-level `reported` object links the initial load to the filter worker, which compares each
 * new selection with the last one sent to analytics. The sagas for deep links at the end reuse the
 * same requests, and `openLinkedPhoto` answers through a navigation subject instead of the store.
 */
import { all, call, put, select } from 'typed-redux-saga'
import { TrackIdeasFilterUpdate } from 'app/analytics/ideasEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { convertToBuffer } from 'app/basics/converters'
import { DeeplinkNavigationSubject$ } from 'app/navigation/deepLinkSubject'
import { resetSearchTab } from 'app/navigation/resetSearchTab'
import { getRecommendedListings } from 'app/records/listings/listingRequests'
import { findActivityTitle } from 'app/records/listings/photoCategories'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { quietWorker } from 'app/services/state/worker'
import { ssoIdSelector } from 'app/session/userSelectors'
import { createLocationFilter, getChosenFilters } from './ideasFilters'
import { IdeasSortTypes } from './ideasRecords'
import { guestPhotosApi, photoSubmissionApi } from './ideasRequests'
import {
  selectActivityData,
  selectActivityPageSize,
  selectIdeasSortType,
  selectTagFilters,
} from './ideasSelectors'
import {
  getActivityImagesFailure,
  getFeaturedIdeasFailure,
  getFeaturedIdeasSuccess,
  getFeaturedImageFailure,
  getFeaturedImageSuccess,
  getInitialActivityImagesSuccess,
  getMoreActivityImages,
  getSimilarListingsSuccess,
  getUgcEligibleBookingsFailure,
  getUgcEligibleBookingsFinished,
  getUgcEligibleBookingsSuccess,
  setActivityImagePageFailure,
  setIdeasSortType,
  setImagesFiltered,
  setNewPageImages,
  setNextImagesCarousel,
  type getFeaturedIdeas,
  type getFeaturedImage,
  type getInitialActivityImages,
  type getSimilarListings,
  type setActivityImagePage,
} from './ideasSlice'
import { ActivitiesLoadingSubject$ } from './ideasSubjects'

const FEATURED_PAGE_SIZE = 30
/** The server may omit a photo or two from a page that isn't the last one. */
const MIN_FULL_PAGE_SIZE = 28
/** Keeps the list covered while the images of its new photos load. */
const UNCOVER_DELAY = 2000
const SIMILAR_LISTINGS = 3

export const getFeaturedIdeasWorker = quietWorker(
  'getFeaturedIdeasWorker',
  function* ({ payload: { page } }: ReturnType<typeof getFeaturedIdeas>) {
    const query = { page, pageSize: FEATURED_PAGE_SIZE }
    const { data } = yield* call(guestPhotosApi.getFeaturedIdeas, query)
    const topImages = data.top_images
    // With 30 photos requested, a page of 28 still leaves more to load, while 27 or an empty page
    // marks the end.
    const allImagesLoaded = topImages.length < MIN_FULL_PAGE_SIZE
    yield* put(getFeaturedIdeasSuccess({ topImages, allImagesLoaded }))
  },
  () => getFeaturedIdeasFailure(),
)

/** Last reported to analytics. The sort order is kept between visits, as in the list. */
const reported = { filters: {}, sort: IdeasSortTypes.Recommended as IdeasSortTypes }

export const getInitialActivityImagesWorker = quietWorker(
  'getActivityImagesWorker',
  function* ({ payload }: ReturnType<typeof getInitialActivityImages>) {
    const { activityId, selectedTagIds = [], selectedLocationId } = payload
    // A newly opened activity is compared with an empty selection at its first filter event. The
    // reported sort order stays.
    reported.filters = {}
    const pageSize = yield* select(selectActivityPageSize)
    // Both requests run in parallel and both must succeed. If one fails, `all` throws and neither
    // result is stored.
    const { gallery, filterOptions } = yield* all({
      gallery: call(guestPhotosApi.getActivityImages, { activityId, pageSize, page: 1 }),
      filterOptions: call(guestPhotosApi.getActivityImagesFilters, activityId),
    })
    const { tags, metros } = filterOptions.data.filters
    // Copied first, so that filling in the id below doesn't change the response object.
    // `getChosenPage` takes the activity id from `category_id`, which is why a missing one is
    // replaced by the requested id.
    const activity = { ...gallery.data }
    activity.category_id ??= activityId
    // Case is ignored, so "austin" finds a metro with the id "Austin". From here on the server's
    // spelling is used. Without a selected location nothing matches.
    const location = metros.find(({ id }) => id.toLowerCase() === selectedLocationId?.toLowerCase())
    // A matched location becomes a filter in front of the tags, and its id is selected along with
    // them. An unknown location leaves both lists as they were.
    yield* put(
      getInitialActivityImagesSuccess({
        activity,
        metros,
        tags: location ? [createLocationFilter(location), ...tags] : tags,
        selectedTagIds: location ? [location.id, ...selectedTagIds] : selectedTagIds,
      }),
    )
    // Has to follow the success action, because a load for the chosen filters reads them from the
    // store.
    yield* put(getMoreActivityImages())
  },
  () => getActivityImagesFailure(),
)

/**
 * Requests one page for what the store holds at the time of the call. The filters, sort order and
 * page size are returned with the photos, so that callers work with the values that were really
 * requested, even if the store has changed in the meantime.
 */
function* getChosenPage(page: number) {
  const { category_id: activityId = '' } = yield* select(selectActivityData)
  const sortBy = yield* select(selectIdeasSortType)
  const filters = getChosenFilters(yield* select(selectTagFilters))
  const pageSize = yield* select(selectActivityPageSize)
  const query = { activityId, pageSize, page, body: { filters }, sortBy }
  const { data: gallery } = yield* call(guestPhotosApi.getActivityImages, query)
  return { gallery, filters, sortBy, pageSize }
}

/** Loads the first page for the selected filters and the sort order. */
export const filterActivityImagesWorker = quietWorker(
  'filterActivityImagesWorker',
  function* () {
    // The subject has to hear of a failure too, or the list would stay covered. The error is then
    // thrown again, so that it still reaches `quietWorker` and its failure action.
    try {
      const { gallery, filters, sortBy } = yield* getChosenPage(1)
      yield* put(setImagesFiltered(gallery))
      // Sent before `reported` is updated, since it needs the old values. Selecting one tag and
      // then a second gives two events: nothing to the first tag, then the first tag to both.
      TrackIdeasFilterUpdate({
        oldFilters: reported.filters,
        newFilters: filters,
        imageIds: gallery.images?.map(({ external_id }) => external_id) ?? [],
        oldSort: reported.sort,
        newSort: sortBy,
      })
      // Reached only after a successful load, so a failed one leaves the last reported selection
      // as the base of the next comparison.
      Object.assign(reported, { filters, sort: sortBy })
      ActivitiesLoadingSubject$.next({ isLoading: false, delay: UNCOVER_DELAY })
    } catch (error) {
      // There are no new images to wait for, hence no delay.
      ActivitiesLoadingSubject$.next({ isLoading: false })
      throw error
    }
  },
  () => getActivityImagesFailure(),
)

export const setActivityImagePageWorker = quietWorker(
  'setActivityImagePageWorker',
  function* ({ payload: page }: ReturnType<typeof setActivityImagePage>) {
    // A page of 0 is requested as page 1.
    const { gallery, pageSize } = yield* getChosenPage(page || 1)
    const images = gallery.images ?? []
    // A full page is taken as a sign that more may follow. With a page size of 20, 20 photos mean
    // another request and 19 mean the end. If the total is an exact multiple, the last request
    // returns an empty page, which ends the list.
    yield* put(setNewPageImages({ images, hasMorePages: images.length >= pageSize }))
  },
  () => setActivityImagePageFailure(),
)

/** Loads a photo with the others of its booking, and then the next photos of its gallery. */
export const getFeaturedImageWorker = quietWorker(
  'getFeaturedImageWorker',
  function* ({ payload: { imageId, imageType } }: ReturnType<typeof getFeaturedImage>) {
    // Requests use the encoded id, while the actions carry the plain `imageId`, under which the
    // slice is told about the photo.
    const encodedId = convertToBuffer(imageId)
    const { data } = yield* call(guestPhotosApi.getFeaturedImage, encodedId)
    // Stored before the next photos are requested, so the photo doesn't have to wait for them.
    yield* put(getFeaturedImageSuccess({ imageId, gallery: data }))
    const images = yield* getNextImages(imageType, encodedId)
    yield* put(setNextImagesCarousel({ imageId, images }))
  },
  (_message, { payload }) => getFeaturedImageFailure(payload.imageId),
)

/** If this fails, the photo is shown without the next ones. */
function* getNextImages(imageType: string, imagesAfter: string) {
  // Errors are caught here and not in the calling worker, whose failure action would otherwise
  // mark a photo as failed that has already been stored.
  try {
    // The type is either the word "featured" or the id of an activity, which is then used as such
    // in the query.
    if (imageType === 'featured') {
      const { data } = yield* call(guestPhotosApi.getFeaturedIdeas, { imagesAfter })
      return data.top_images
    }
    const query = { activityId: imageType, imagesAfter }
    const { data } = yield* call(guestPhotosApi.getActivityImages, query)
    return data.images ?? []
  } catch (error) {
    reportFailure('getFeaturedImageWorker', error)
    return []
  }
}

/**
 * Passes no failure callback, unlike the other workers here, so a failed request puts no failure
 * action into the slice.
 */
export const getSimilarListingsWorker = quietWorker(
  'getSimilarListingsWorker',
  function* ({ payload: listingId }: ReturnType<typeof getSimilarListings>) {
    const query = { from: 0, size: SIMILAR_LISTINGS }
    const { data } = yield* call(getRecommendedListings, listingId, query)
    yield* put(getSimilarListingsSuccess({ listingId, data }))
  },
)

export const getUgcEligibleBookingsWorker = quietWorker(
  'getUgcEligibleBookingsWorker',
  function* () {
    // The `finally` block marks the loading as finished on each way out: the early return for a
    // user who isn't signed in, a success and a failure. After a failure it runs before the error
    // reaches `quietWorker`.
    try {
      if (!(yield* select(selectIsAuthorized))) return
      const ssoId = (yield* select(ssoIdSelector)) ?? ''
      const response = yield* call(photoSubmissionApi.getUgcEligibleBookings, { ssoId })
      yield* put(getUgcEligibleBookingsSuccess(response))
    } finally {
      yield* put(getUgcEligibleBookingsFinished())
    }
  },
  () => getUgcEligibleBookingsFailure(),
)

/** A deep link to the photo upload waits for this. */
export function* loadPastBookings() {
  // Calls the worker directly instead of dispatching its action, so that this saga ends only when
  // the worker does.
  yield* call(getUgcEligibleBookingsWorker, { type: 'ideas/getUgcEligibleBookings' })
}

/** A deep link may set the sort order of an activity's photos. */
export function* sortLinkedActivity({ payload }: { payload: IdeasSortTypes }) {
  yield* put(setIdeasSortType(payload))
}

/** Opens a photo from a deep link, with the gallery of its activity below it in the stack. */
export function* openLinkedPhoto({ payload: { imageId } }: { payload: { imageId: string } }) {
  try {
    // The photo is requested just to learn its activity. The response isn't stored here.
    const { data } = yield* call(guestPhotosApi.getFeaturedImage, convertToBuffer(imageId))
    const activityId = data.category_id
    // Without an activity there is no gallery to put below the photo, so this is handled like a
    // failed request.
    if (!activityId) throw new Error('No activity category')
    const activityTitle = findActivityTitle(activityId)
    // The routes are listed from the bottom of the stack to the top, so going back from the photo
    // leads to its activity. The activity id also serves as `imageType`, which makes the next
    // photos come from that gallery and not from the featured ones.
    DeeplinkNavigationSubject$.next({
      dispatchAction: resetSearchTab([
        { name: 'LandingScreen' },
        { name: 'IdeasScreen', params: { defaultToActivityTab: true } },
        { name: 'IdeasActivityScreen', params: { activityId } },
        {
          name: 'IdeasPhotoDetailScreen',
          params: { imageId, imageType: activityId, activityId, activityTitle },
        },
      ]),
    })
  } catch (error) {
    reportFailure('ideas/updateNavHistory', error)
    // The user stays on the current screen.
    DeeplinkNavigationSubject$.next({ error: true })
  }
}
