import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import {
  selectActiveBooking,
  selectActiveBookingStatus,
} from 'app/screens/Bookings/bookingsSelectors'
import { BookingIdentifiers, BookingStatus } from 'app/screens/Bookings/bookingStates'
import { selectActiveListingId } from 'app/screens/Listing/listingSelectors'
import { getListing } from 'app/screens/Listing/listingsSlice'
import { selectTransactProblem } from 'app/session/profileSelectors'
import { getProfileTransactRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBookingActions } from './bookingActions'

const { Requested, Cancelled, Executed, GuestUpdateRequested, HostUpdateRequested } = BookingStatus
const { HOST, GUEST } = BookingIdentifiers

/** What the open booking allows. It also sees to it that the open listing is the booked one. */
export function useManageBookingState() {
  const dispatch = useDispatch()
  const activeBooking = useAppSelector(selectActiveBooking)
  const status = useAppSelector(selectActiveBookingStatus)
  const transactProblem = useAppSelector(selectTransactProblem)
  const openListingId = useAppSelector(selectActiveListingId)
  const { view_as, cancelled_by, listing } = activeBooking?.details ?? {}
  const listingId = listing?.listing_id
  const isGuest = view_as === GUEST

  // A screen above this one may be looking at another listing.
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused && listingId && listingId !== openListingId) dispatch(getListing({ listingId }))
  }, [dispatch, isFocused, listingId, openListingId])

  // Only the check tells whether the guest still owes a review.
  const mayOweReview = isGuest && status === Executed && !transactProblem
  useEffect(() => {
    if (mayOweReview) dispatch(getProfileTransactRequest())
  }, [dispatch, mayOweReview])

  return {
    activeBooking,
    status,
    ...getBookingActions(activeBooking, transactProblem),
    /** What the guest withdraws is a change, not the request itself. */
    canWithdrawUpdate: isGuest && status === GuestUpdateRequested,
    showExpiration: isGuest
      ? status === HostUpdateRequested
      : status === Requested || status === GuestUpdateRequested,
    showLearnMore: !isGuest && status === Cancelled && cancelled_by === HOST,
  }
}
