import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { IdeasNavHistoryEntry } from 'app/screens/IdeasPages/ideasRecords'
import {
  selectFeaturedImageData,
  selectIdeasListing,
  selectNavHistory,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  getFeaturedImage,
  getSimilarListings,
  popNavHistory,
} from 'app/screens/IdeasPages/ideasSlice'
import { getListing } from 'app/screens/Listing/listingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'

const nothing: IdeasNavHistoryEntry = { imageId: '', imageType: '' }

/**
 * The photo that this screen was opened for. All such screens share what is loaded, so the one that
 * comes back to the front loads its photo again.
 */
export function useOpenPhoto() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const { params } = useRoute()
  const latest = useAppSelector(selectNavHistory).at(-1) ?? nothing
  const { images = [], listing_id: listingId = '' } = useAppSelector(selectFeaturedImageData)
  const listing = useAppSelector(selectIdeasListing)

  // Whoever leads to a screen that is open already hands it new params.
  const [opened, setOpened] = useState({ params, entry: latest })
  if (opened.params !== params) setOpened({ params, entry: latest })
  const { entry } = opened
  const { imageId, imageType } = entry

  const load = () => {
    if (imageType) dispatch(getFeaturedImage({ imageId, imageType }))
  }
  useEffect(() => {
    if (isFocused && imageType) dispatch(getFeaturedImage({ imageId, imageType }))
  }, [dispatch, isFocused, imageId, imageType])
  useEffect(() => () => void dispatch(popNavHistory(entry)), [dispatch, entry])

  const isHeld = images.some(({ external_id }) => external_id === imageId)
  const loadListing = () => {
    dispatch(getListing({ listingId, forIdeas: true }))
    dispatch(getSimilarListings(listingId))
  }
  useEffect(() => {
    if (!isFocused || !isHeld || !listingId) return
    dispatch(getListing({ listingId, forIdeas: true }))
    dispatch(getSimilarListings(listingId))
  }, [dispatch, isFocused, isHeld, listingId])

  return {
    entry,
    images,
    listing,
    listingId,
    isLoading: !isHeld || listing._id !== listingId,
    retry: isHeld ? loadListing : load,
  }
}
