import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Navigate } from 'app/navigation/navigationService'
import { selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Goes back to the booking when it can't be changed or cancelled any more. The host may have been faster, or the
 * guest on another device.
 */
export function useLeaveWhenInactive(bookingId: string, isSubmitting = false) {
  const status = useAppSelector((state) => selectBookingStatus(state, bookingId))
  // A pending submission shows its own outcome.
  const shouldLeave = !isSubmitting && status !== '' && status !== BookingStatus.Active
  const isFocused = useIsFocused()
  useEffect(() => {
    if (shouldLeave && isFocused) Navigate('ManageBooking', { bookingId })
  }, [shouldLeave, isFocused, bookingId])
}
