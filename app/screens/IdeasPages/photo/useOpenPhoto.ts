import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { IdeasNavHistoryEntry } from 'app/screens/IdeasPages/ideasRecords'
import {
  selectAskedPhoto,
  selectFeaturedImageData,
  selectHasPhotoFailed,
  selectNavHistory,
  selectSimilarTo,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  getFeaturedImage,
  getSimilarListings,
  popNavHistory,
} from 'app/screens/IdeasPages/ideasSlice'
import { useListing } from 'app/records/listings/useListing'
import { useAppSelector } from 'app/session/useAppSelector'

const nothing: IdeasNavHistoryEntry = { imageId: '', imageType: '' }

/**
 * The photo that this screen was opened for. All such screens share what is loaded, so the one that
 * comes back to the front loads its photo again where another one has loaded its own meanwhile.
 */
export function useOpenPhoto() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { params } = useRoute()
  const latest = useAppSelector(selectNavHistory).at(-1) ?? nothing
  const asked = useAppSelector(selectAskedPhoto)
  const { images = [], listing_id = '' } = useAppSelector(selectFeaturedImageData)
  const hasPhotoFailed = useAppSelector(selectHasPhotoFailed)
  const similarTo = useAppSelector(selectSimilarTo)

  // Whoever leads to a screen that is open already hands it new params.
  const [opened, setOpened] = useState({ params, entry: latest })
  if (opened.params !== params) setOpened({ params, entry: latest })
  const { entry } = opened

  const isHeld = images.some(({ external_id }) => external_id === entry.imageId)
  const listingId = isHeld ? listing_id : ''
  const { listing, isHeld: isListingHeld, hasFailed, load } = useListing(listingId)

  const loadPhoto = () => {
    if (entry.imageType) dispatch(getFeaturedImage(entry))
  }
  const needPhoto = useEffectEvent(() => {
    if (asked !== entry) loadPhoto()
  })
  const needSimilar = useEffectEvent(() => {
    if (similarTo !== listingId) dispatch(getSimilarListings(listingId))
  })

  useEffect(() => {
    if (isFocused) needPhoto()
  }, [isFocused, entry])
  useEffect(() => {
    if (isFocused && listingId) needSimilar()
  }, [isFocused, listingId])
  useEffect(() => () => void dispatch(popNavHistory(entry)), [dispatch, entry])

  return {
    entry,
    images,
    listing,
    listingId,
    isLoading: !isHeld || !isListingHeld,
    hasFailed: isHeld ? hasFailed : hasPhotoFailed,
    retry: isHeld ? load : loadPhoto,
  }
}
