import { useState } from 'react'
import { LOADING } from 'app/basics/constants'
import { Navigate } from 'app/navigation/navigationService'
import { useErrorDialog } from 'app/navigation/useErrorDialog'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { selectBooking, selectBookingLoadStatus } from 'app/records/bookings/bookingsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/**
 * Returns a function that shows the error of a failed request. By then the booking is being refetched. If its status
 * is no longer the one that the screen was opened with, nothing is left to do there, and the user goes back to the
 * booking (`leave`). The other party may have been faster, or only the response was lost. `isOutdated` makes the screen
 * close with the same status, too.
 */
export function useShowBookingError(
  bookingId: string,
  leave: () => void = () => Navigate('ManageBooking', { bookingId }),
  isOutdated = false,
) {
  const status = useAppSelector((state) => selectBooking(state, bookingId)?.details?.obj_state)
  const isLoading = useAppSelector((state) => selectBookingLoadStatus(state, bookingId)) === LOADING
  const [initialStatus] = useState(status)
  const [hasShownError, setHasShownError] = useState(false)
  const showErrorDialog = useErrorDialog()

  const mustLeave = hasShownError && !isLoading && (isOutdated || status !== initialStatus)
  useRunWhileFocused(() => {
    if (mustLeave) leave()
  }, [mustLeave])
  return async (...dialog: Parameters<typeof showErrorDialog>) => {
    await showErrorDialog(...dialog)
    setHasShownError(true)
  }
}
