import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { selectActiveBooking } from 'app/records/bookings/bookingsSelectors'
import { selectActiveListingId } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** Sees to it that the open listing is the booked one, for a whole screen about this booking. */
export function useBookedListing(bookingId: string) {
  const dispatch = useDispatch()
  // A screen above this one may be looking at another listing.
  const isFocused = useIsFocused()
  const { booking_id, listing } = useAppSelector(selectActiveBooking)?.details ?? {}
  const listingId = booking_id === bookingId ? listing?.listing_id : undefined
  const isOpen = useAppSelector(selectActiveListingId) === listingId

  useEffect(() => {
    if (isFocused && listingId && !isOpen) dispatch(getListing({ listingId }))
  }, [dispatch, isFocused, listingId, isOpen])
}
