import { useState } from 'react'
import { useStore } from 'react-redux'
import {
  selectActiveBookingId,
  selectActiveBookingStatus,
} from 'app/screens/Bookings/bookingsSelectors'
import type { RootState } from 'app/session/rootState'

/**
 * Tells when asked whether the booking is still in the state in which the screen has found it. The other
 * side may have been quicker, or only the answer to a request was lost.
 */
export function useHasMovedOn(bookingId: string) {
  const { getState } = useStore<RootState>()
  const [former] = useState(() => selectActiveBookingStatus(getState()))
  return () => {
    const state = getState()
    return selectActiveBookingId(state) === bookingId && selectActiveBookingStatus(state) !== former
  }
}
