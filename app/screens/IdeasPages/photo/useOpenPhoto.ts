import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { IdeasNavHistoryEntry } from 'app/screens/IdeasPages/ideasRecords'
import {
  selectAskedPhoto,
  selectFeaturedImageData,
  selectIdeasListing,
  selectNavHistory,
  selectSimilarTo,
} from 'app/screens/IdeasPages/ideasSelectors'
import {
  getFeaturedImage,
  getSimilarListings,
  popNavHistory,
} from 'app/screens/IdeasPages/ideasSlice'
import { getListing } from 'app/records/listings/listingsSlice'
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
  const { images = [], listing_id: listingId = '' } = useAppSelector(selectFeaturedImageData)
  const listing = useAppSelector(selectIdeasListing)
  const similarTo = useAppSelector(selectSimilarTo)

  // Whoever leads to a screen that is open already hands it new params.
  const [opened, setOpened] = useState({ params, entry: latest })
  if (opened.params !== params) setOpened({ params, entry: latest })
  const { entry } = opened

  const isHeld = images.some(({ external_id }) => external_id === entry.imageId)
  const isListingHeld = listing._id === listingId

  const loadPhoto = () => {
    if (entry.imageType) dispatch(getFeaturedImage(entry))
  }
  const loadListing = () => {
    dispatch(getListing({ listingId, forIdeas: true }))
    dispatch(getSimilarListings(listingId))
  }
  const needPhoto = useEffectEvent(() => {
    if (asked !== entry) loadPhoto()
  })
  const needListing = useEffectEvent(() => {
    if (!isListingHeld || similarTo !== listingId) loadListing()
  })

  useEffect(() => {
    if (isFocused) needPhoto()
  }, [isFocused, entry])
  useEffect(() => {
    if (isFocused && isHeld && listingId) needListing()
  }, [isFocused, isHeld, listingId])
  useEffect(() => () => void dispatch(popNavHistory(entry)), [dispatch, entry])

  return {
    entry,
    images,
    listing,
    listingId,
    isLoading: !isHeld || !isListingHeld,
    retry: isHeld ? loadListing : loadPhoto,
  }
}
