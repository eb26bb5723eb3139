import { all, call, put, select } from 'typed-redux-saga'
import { guestPhotosApi } from 'app/screens/IdeasPages/ideasRequests'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { worker } from 'app/services/state/worker'
import { selectMiCActivityId } from './landingSelectors'
import { getMiCImagesSuccess } from './landingSlice'

/** Loads the guest photos of the home screen, each with the listing in which it was taken. */
export const getMiCImagesWorker = worker('landing/getMiCImagesWorker', function* () {
  const activityId = yield* select(selectMiCActivityId)
  const query = { activityId, page: 1, pageSize: 5, qualityMinimum: 2 }
  const { data } = yield* call(guestPhotosApi.getActivityImages, query)
  const images = data.images ?? []
  const listings = yield* all(
    images.map(({ listing_id: listingId = '' }) =>
      call(getListingDataRequest, { listingId, subresources: 'images' }),
    ),
  )
  const photos = images.map((image) => ({
    ...image,
    ...listings.find(({ _id }) => _id === image.listing_id),
  }))
  yield* put(getMiCImagesSuccess(photos))
})
