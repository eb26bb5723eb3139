import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { selectListingAddOns } from 'app/records/listings/listingSelectors'
import { useDispatchOnUnmount } from 'app/services/state/useDispatchOnUnmount'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBookedAddOns } from './getBookedAddOns'
import { useReviewPricing } from './ReviewPricingContext'
import {
  mergeListingAddons,
  resetGuestUpdate,
  setInitialQuoteItems,
  updateAlcoholConsumption,
} from './updateBookingSlice'

/** Initialises a change with the current booking, and resets it when its first screen unmounts. */
export function useSeedUpdate(booking: BookingBundle) {
  const dispatch = useDispatch()
  const { bookingId, listing, isListingLoaded } = useReviewPricing()
  const listingAddOns = useAppSelector((state) => selectListingAddOns(state, listing._id))
  useEffect(() => {
    const { dates } = getReviewsDatesAddOnsFromActiveBooking(booking)
    const addOns = getBookedAddOns(booking.contracts)
    dispatch(setInitialQuoteItems({ bookingId, dates, addOns }))
    const isConsumed = booking.details?.alcohol_consumed ?? false
    dispatch(updateAlcoholConsumption({ bookingId, isConsumed }))
    if (isListingLoaded) dispatch(mergeListingAddons({ bookingId, listingAddOns }))
  }, [dispatch, bookingId, booking, isListingLoaded, listingAddOns])

  useDispatchOnUnmount(resetGuestUpdate({ bookingId }))
}
