import { useStore } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { showDialog } from 'app/platform/views/dialog'
import {
  selectActiveBookingId,
  selectActiveBookingStatus,
} from 'app/screens/Bookings/bookingsSelectors'
import { BookingStatus } from 'app/screens/Bookings/bookingStates'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectUpdateComplete, selectUpdateError } from './updateBookingSelectors'
import { resetUpdateError } from './updateBookingSlice'

/** Leads back to the booking once it is changed, or says why it could not be. */
export function useUpdateOutcome(bookingId: string) {
  const { dispatch, getState } = useStore<RootState>()
  const error = useAppSelector(selectUpdateError)
  const isComplete = useAppSelector(selectUpdateComplete)

  const openBooking = () => Navigate('ManageBooking', { bookingId })

  function closeError() {
    dispatch(resetUpdateError())
    // The server may have stored the change, and only its answer was lost.
    const state = getState()
    const isHeld = selectActiveBookingId(state) === bookingId
    if (isHeld && selectActiveBookingStatus(state) !== BookingStatus.Active) openBooking()
  }

  useRunWhileFocused(() => {
    const text = localized('common.actions.alerts.ok')
    if (error) void showDialog(error, '', [{ text, style: 'cancel', onPress: closeError }])
    else if (isComplete) openBooking()
  }, [error, isComplete])
}
