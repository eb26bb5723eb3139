/*
 * Fetches one page of photos for the current activity, then the listing of each photo, and stores
 * the merged records in a single action. The activity comes from the recent use type or its
 * default.
 */
import { call, put, select } from 'typed-redux-saga'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { guestPhotosApi } from 'app/screens/IdeasPages/ideasRequests'
import { fetchAllSettled } from 'app/services/server/fetchAllSettled'
import { quietWorker } from 'app/services/state/worker'
import { selectMiCActivityId } from './landingSelectors'
import { getMiCImagesSuccess } from './landingSlice'

/** Loads the guest photos of the home screen, each with the listing in which it was taken. */
export const getMiCImagesWorker = quietWorker('landing/getMiCImagesWorker', function* () {
  const activityId = yield* select(selectMiCActivityId)
  const query = { activityId, page: 1, pageSize: 5, qualityMinimum: 2 }
  const { data } = yield* call(guestPhotosApi.getActivityImages, query)
  const images = data.images ?? []
  const photos = yield* call(() =>
    fetchAllSettled('landing/getMiCImagesWorker', images, ({ listing_id: listingId = '' }) =>
      getListingDataRequest({ listingId, subresources: 'images' }),
    ),
  )
  // Photo and listing become one flat object. Where both have a field of the same name, the one
  // from `value` wins.
  yield* put(getMiCImagesSuccess(photos.map(({ key, value }) => ({ ...key, ...value }))))
})
