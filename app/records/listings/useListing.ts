import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectIsListingLoading, selectListing, selectListingFailure } from './listingSelectors'
import { dropListing, getListing, holdListing } from './listingsSlice'

/**
 * The listing that a screen was opened for, an empty one until it is there. It is read when nobody has done
 * so yet. The id may be empty until the booking is there that names it.
 */
export function useListing(listingId: string) {
  const dispatch = useDispatch()
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const isLoading = useAppSelector((state) => selectIsListingLoading(state, listingId))
  const errorMessage = useAppSelector((state) => selectListingFailure(state, listingId))
  const isHeld = Boolean(listing._id)

  const load = () => {
    if (listingId) dispatch(getListing({ listingId }))
  }
  useRetryOnReconnect(Boolean(errorMessage), load)

  useEffect(() => {
    if (!listingId) return
    dispatch(holdListing(listingId))
    return () => void dispatch(dropListing(listingId))
  }, [dispatch, listingId])

  const isUnread = !isHeld && !isLoading && !errorMessage
  const read = useEffectEvent(load)
  useEffect(() => {
    if (isUnread) read()
  }, [isUnread, listingId])

  return { listing, isHeld, isLoading, hasFailed: Boolean(errorMessage), load }
}
