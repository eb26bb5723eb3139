import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { selectActiveListingId } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** Sees to it that the open listing is the booked one: the steps of changes and offers work on that. */
export function useBookedListing(bookingId: string) {
  const dispatch = useDispatch()
  // A screen above this one may be looking at another listing.
  const isFocused = useIsFocused()
  const listingId = useAppSelector(
    (state) => selectBooking(state, bookingId)?.details?.listing?.listing_id,
  )
  const isOpen = useAppSelector(selectActiveListingId) === listingId

  useEffect(() => {
    if (isFocused && listingId && !isOpen) dispatch(getListing({ listingId }))
  }, [dispatch, isFocused, listingId, isOpen])
}
