import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { selectActiveListingId, selectListingAddOns } from 'app/records/listings/listingSelectors'
import { resetActiveListing } from 'app/records/listings/listingsSlice'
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

  const addOns = useAppSelector((state) => selectListingAddOns(state, listing?.listing_id ?? ''))
  const isListingOpen = useAppSelector(selectActiveListingId) === listing?.listing_id
  useEffect(() => {
    if (!isListingOpen) return
    dispatch(mergeListingAddons({ listingAddOns: addOns }))
  }, [dispatch, isListingOpen, addOns])

  useEffect(
    () => () => {
      dispatch(resetActiveListing())
      dispatch(resetGuestUpdate())
    },
    [dispatch],
  )
}
