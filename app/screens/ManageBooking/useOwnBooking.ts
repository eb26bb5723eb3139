import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { GoBackOrTabs } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import {
  selectActiveBookingId,
  selectAskedBookingId,
  selectHasBookingFailed,
} from 'app/screens/Bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/screens/Bookings/bookingsSlice'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * The booking that was open when the screen was. Should a screen above this one open another, the own
 * one is asked for at the return; until it is held, the screen has nothing to show.
 */
export function useOwnBooking() {
  const dispatch = useDispatch()
  const heldId = useAppSelector(selectActiveBookingId)
  const askedId = useAppSelector(selectAskedBookingId)
  const [bookingId] = useState(heldId ?? '')
  const hasFailed = useAppSelector((state) => selectHasBookingFailed(state, bookingId))

  const load = () => {
    if (bookingId) dispatch(getActiveBookingRequest({ bookingId }))
  }
  useRetryOnReconnect(hasFailed, load)
  useRunWhileFocused(() => {
    if (askedId !== bookingId) load()
  }, [askedId ?? ''])

  useEffect(() => {
    // Nothing leads here without a booking but a page that was loaded anew.
    if (!bookingId) GoBackOrTabs()
  }, [bookingId])

  return { bookingId, isHeld: !!bookingId && heldId === bookingId, hasFailed, load }
}
