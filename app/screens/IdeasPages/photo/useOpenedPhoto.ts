/*
 * Turns the route params of a photo screen into what the screen displays. The image id selects the
 * photo's entry in the store, that entry yields the listing id, and the listing id in turn drives
 * the listing and the similar listings.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useListing } from 'app/records/listings/useListing'
import type { IdeasParams } from 'app/screens/IdeasPages/ideasParams'
import { selectPhoto, selectSimilarListings } from 'app/screens/IdeasPages/ideasSelectors'
import { getFeaturedImage, getSimilarListings } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The photo that this screen was opened for, and the space in which it was taken. */
export function useOpenedPhoto() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<IdeasParams, 'IdeasPhotoDetailScreen'>>()
  const { imageId, imageType } = params
  const photo = useAppSelector((state) => selectPhoto(state, imageId))
  const { images, listingId } = photo
  const { listing, isLoaded: isListingLoaded, hasFailed, load } = useListing(listingId)
  const similarListings = useAppSelector((state) => selectSimilarListings(state, listingId))
  // The photo counts as loaded once its own id is among the images. Until then, failure and retry
  // concern the photo request, and afterwards the listing.
  const isPhotoLoaded = images.some(({ external_id }) => external_id === imageId)

  const loadPhoto = () => void dispatch(getFeaturedImage({ imageId, imageType }))
  useEffect(() => {
    dispatch(getFeaturedImage({ imageId, imageType }))
  }, [dispatch, imageId, imageType])
  // The listing id comes from the photo entry, so this request waits until that id is non-empty
  // and runs again when it changes.
  useEffect(() => {
    if (listingId) dispatch(getSimilarListings(listingId))
  }, [dispatch, listingId])

  // Later keys win: photo fields override params of the same name, and hasFailed below replaces
  // the one spread from photo.
  return {
    ...params,
    ...photo,
    listing,
    similarListings,
    isLoading: !isPhotoLoaded || !isListingLoaded,
    hasFailed: isPhotoLoaded ? hasFailed : photo.hasFailed,
    retry: isPhotoLoaded ? load : loadPhoto,
  }
}
