import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import { selectActiveListing, selectActiveListingId } from 'app/screens/Listing/listingSelectors'
import { getListingSuccess } from 'app/screens/Listing/listingsSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { replaceAddOns } from './addOnsSlice'
import { selectAddOns } from './quoteSelectors'

/**
 * Keeps a step of a booking with its own listing and the chosen add-ons: a message that is read in
 * between may lead to another booking, and so to another listing.
 */
export function useBookedListing() {
  const { dispatch, getState } = useStore<RootState>()
  const listing = useAppSelector(selectActiveListing)
  const addOns = useAppSelector(selectAddOns)
  const booked = useRef({ listing, addOns })

  useEffect(() => {
    const { _id } = booked.current.listing
    if (!_id || _id === listing._id) booked.current = { listing, addOns }
  }, [listing, addOns])

  useFocusEffect(
    useCallback(() => {
      const own = booked.current
      if (!own.listing._id || own.listing._id === selectActiveListingId(getState())) return
      dispatch(getListingSuccess(own.listing))
      dispatch(replaceAddOns(own.addOns))
    }, [dispatch, getState]),
  )
}
