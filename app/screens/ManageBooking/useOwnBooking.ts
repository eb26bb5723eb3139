import { useEffect, useState } from 'react'
import { GoBackOrTabs } from 'app/navigation/navigationService'
import { selectActiveBookingId } from 'app/records/bookings/bookingsSelectors'
import { useBookingLoad } from 'app/records/bookings/useBookingLoad'
import { useAppSelector } from 'app/session/useAppSelector'

/** The booking that was open when the screen was. Until it is held, the screen has nothing to show. */
export function useOwnBooking() {
  const heldId = useAppSelector(selectActiveBookingId)
  const [bookingId] = useState(heldId ?? '')

  useEffect(() => {
    // Nothing leads here without a booking but a page that was loaded anew.
    if (!bookingId) GoBackOrTabs()
  }, [bookingId])

  return { bookingId, isHeld: !!bookingId && heldId === bookingId, ...useBookingLoad(bookingId) }
}
