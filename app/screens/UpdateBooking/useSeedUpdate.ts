import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { selectActiveListingId } from 'app/records/listings/listingSelectors'
import { resetActiveListing } from 'app/records/listings/listingsSlice'
import { selectAddOns } from 'app/screens/NewBooking/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBookedAddOns } from './getBookedAddOns'
import {
  mergeListingAddons,
  resetGuestUpdate,
  setInitialQuoteItems,
  updateAlcoholConsumption,
} from './updateBookingSlice'

/** A change starts from the booking as it is, and is forgotten with its first screen. */
export function useSeedUpdate(booking: BookingBundle | null) {
  const dispatch = useDispatch()
  const { alcohol_consumed = false, listing } = booking?.details ?? {}
  useEffect(() => {
    const { dates } = getReviewsDatesAddOnsFromActiveBooking(booking)
    dispatch(setInitialQuoteItems({ dates, addOns: getBookedAddOns(booking?.contracts) }))
    dispatch(updateAlcoholConsumption(alcohol_consumed))
  }, [dispatch, booking, alcohol_consumed])

  const addOns = useAppSelector(selectAddOns)
  const isListingOpen = useAppSelector(selectActiveListingId) === listing?.listing_id
  useEffect(() => {
    if (!isListingOpen) return
    // Those of a new booking in progress have counts of their own.
    const listingAddOns = addOns.map((addOn) => ({ ...addOn, count: 0 }))
    dispatch(mergeListingAddons({ listingAddOns }))
  }, [dispatch, isListingOpen, addOns])

  useEffect(
    () => () => {
      dispatch(resetActiveListing())
      dispatch(resetGuestUpdate())
    },
    [dispatch],
  )
}
