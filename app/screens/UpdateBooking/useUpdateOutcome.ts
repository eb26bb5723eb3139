import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { showDialog } from 'app/platform/views/dialog'
import { useLeaveOnceMovedOn } from 'app/screens/ManageBooking/useLeaveOnceMovedOn'
import { resetUpdateError } from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'

/** Leads back to the booking once it is changed, or says why it could not be. */
export function useUpdateOutcome(bookingId: string) {
  const dispatch = useDispatch()
  const { updateErrorMessage: error, isUpdateComplete: isComplete } = useBookingChange(bookingId)
  const leaveOnceMovedOn = useLeaveOnceMovedOn(bookingId)

  function closeError() {
    dispatch(resetUpdateError({ bookingId }))
    leaveOnceMovedOn()
  }

  useRunWhileFocused(() => {
    const text = localized('common.actions.alerts.ok')
    if (error) void showDialog(error, '', [{ text, style: 'cancel', onPress: closeError }])
    else if (isComplete) Navigate('ManageBooking', { bookingId })
  }, [error, isComplete])
}
