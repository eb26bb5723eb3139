import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { selectActiveBookingId, selectAskedBookingId } from 'app/records/bookings/bookingsSelectors'
import { useBooking } from 'app/records/bookings/useBooking'
import { useAppSelector } from 'app/session/useAppSelector'

/** For screens whose parts ask for the open booking: they have nothing to show until it is their own. */
export function useOwnBooking(bookingId: string) {
  const { booking, hasFailed, load } = useBooking(bookingId)
  const isHeld = useAppSelector(selectActiveBookingId) === bookingId
  const isOther = useAppSelector(selectAskedBookingId) !== bookingId
  const isFocused = useIsFocused()
  const open = useEffectEvent(load)
  useEffect(() => {
    if (isFocused && isOther) open()
  }, [isFocused, isOther])
  return { bookingId, booking, isHeld, hasFailed, load }
}
