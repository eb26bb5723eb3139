import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useTellRefusal } from 'app/screens/ManageBooking/useTellRefusal'
import { resetUpdateError } from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'

/** Leads back to the booking once it is changed, or says why it could not be. */
export function useUpdateOutcome(bookingId: string) {
  const dispatch = useDispatch()
  const { updateErrorMessage: error, isUpdateComplete: isComplete } = useBookingChange(bookingId)
  const tellRefusal = useTellRefusal(bookingId)
  const onFailure = useEffectEvent(async () => {
    await tellRefusal(error, '', [{ text: localized('common.actions.alerts.ok'), style: 'cancel' }])
    dispatch(resetUpdateError({ bookingId }))
  })

  useRunWhileFocused(() => {
    if (isComplete) Navigate('ManageBooking', { bookingId })
  }, [isComplete])
  useEffect(() => {
    if (error) void onFailure()
  }, [error])
}
