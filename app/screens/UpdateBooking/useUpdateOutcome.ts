import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useShowBookingError } from 'app/screens/ManageBooking/useShowBookingError'
import { useForm } from 'app/services/forms/useForm'
import { getChangeKey } from './updateBookingSelectors'

/**
 * Opens the form that the steps of a change share. After a save it goes back to the booking, after an error it shows
 * the reason.
 */
export function useUpdateOutcome(bookingId: string) {
  const showError = useShowBookingError(bookingId)
  const { isSaved } = useForm(
    getChangeKey(bookingId),
    {},
    {
      onSubmitError: (reason) =>
        showError(reason, '', [{ text: localized('common.actions.alerts.ok'), style: 'cancel' }]),
    },
  )
  useRunWhileFocused(() => {
    if (isSaved) Navigate('ManageBooking', { bookingId })
  }, [isSaved])
}
