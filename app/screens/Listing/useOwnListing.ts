import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import { replaceAddOns } from 'app/screens/NewBooking/addOnsSlice'
import { selectAddOns } from 'app/screens/NewBooking/quoteSelectors'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectActiveListing, selectActiveListingId } from 'app/records/listings/listingSelectors'
import { openListing } from 'app/records/listings/listingsSlice'

/**
 * Keeps a screen with the listing that was open when it was, and with its chosen add-ons: a message that
 * is read in between may lead to a booking, and so to another listing.
 */
export function useOwnListing() {
  const { dispatch, getState } = useStore<RootState>()
  const listing = useAppSelector(selectActiveListing)
  const addOns = useAppSelector(selectAddOns)
  const held = useRef({ listing, addOns })

  useEffect(() => {
    const { _id } = held.current.listing
    if (!_id || _id === listing._id) held.current = { listing, addOns }
  }, [listing, addOns])

  useFocusEffect(
    useCallback(() => {
      const own = held.current
      if (!own.listing._id || own.listing._id === selectActiveListingId(getState())) return
      dispatch(openListing(own.listing))
      dispatch(replaceAddOns(own.addOns))
    }, [dispatch, getState]),
  )
}
