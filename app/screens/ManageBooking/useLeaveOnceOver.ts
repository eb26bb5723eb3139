import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Navigate } from 'app/navigation/navigationService'
import { selectBookingStatus } from 'app/records/bookings/bookingsSelectors'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Leads back to a booking that can't be changed or cancelled any more: the host, or another device, may have
 * been quicker.
 */
export function useLeaveOnceOver(bookingId: string, isSubmitting = false) {
  const status = useAppSelector((state) => selectBookingStatus(state, bookingId))
  // What is being sent ends with a word of its own.
  const isOver = !isSubmitting && status !== '' && status !== BookingStatus.Active
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isOver && isFocused) Navigate('ManageBooking', { bookingId })
  }, [isOver, isFocused, bookingId])
}
