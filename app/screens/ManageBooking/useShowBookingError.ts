import { useState } from 'react'
import { LOADING } from 'app/basics/constants'
import { Navigate } from 'app/navigation/navigationService'
import { useFailureDialog } from 'app/navigation/useFailureDialog'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { selectBooking, selectBookingLoadStatus } from 'app/records/bookings/bookingsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Gives what tells that a request of the screen was refused. The booking is read anew then; if it is no
 * longer in the state in which the screen has found it, nothing is left to do there, and the screen makes
 * way for the booking. The other side may have been quicker, or only an answer was lost.
 */
export function useShowBookingError(
  bookingId: string,
  leave: () => void = () => Navigate('ManageBooking', { bookingId }),
) {
  const status = useAppSelector((state) => selectBooking(state, bookingId)?.details?.obj_state)
  const isLoading = useAppSelector((state) => selectBookingLoadStatus(state, bookingId)) === LOADING
  const [previous] = useState(status)
  const [isRefused, setIsRefused] = useState(false)
  const showFailure = useFailureDialog()

  const hasMovedOn = isRefused && !isLoading && status !== previous
  useRunWhileFocused(() => {
    if (hasMovedOn) leave()
  }, [hasMovedOn])
  return async (...dialog: Parameters<typeof showFailure>) => {
    await showFailure(...dialog)
    setIsRefused(true)
  }
}
