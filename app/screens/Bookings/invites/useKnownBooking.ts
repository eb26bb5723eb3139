import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { selectKnownBooking } from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** A booking that the screen before has loaded. After a reload of the page it is loaded here. */
export function useKnownBooking(bookingId: string) {
  const dispatch = useDispatch()
  const booking = useAppSelector((state) => selectKnownBooking(state, bookingId))
  // A screen above may need another booking, which takes this one's place.
  const isMissing = useIsFocused() && !booking
  useEffect(() => {
    if (isMissing) dispatch(getActiveBookingRequest({ bookingId }))
  }, [dispatch, bookingId, isMissing])
  return booking
}
