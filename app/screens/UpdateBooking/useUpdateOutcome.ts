import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useTellRefusal } from 'app/screens/ManageBooking/useTellRefusal'
import { useForm } from 'app/services/forms/useForm'
import { getChangeKey } from './updateBookingSelectors'

/**
 * Keeps what the steps of a change type. It leads back to the booking once that is changed, or says why it
 * could not be.
 */
export function useUpdateOutcome(bookingId: string) {
  const tellRefusal = useTellRefusal(bookingId)
  const { isStored } = useForm(
    getChangeKey(bookingId),
    {},
    {
      tellRefusal: (reason) =>
        tellRefusal(reason, '', [{ text: localized('common.actions.alerts.ok'), style: 'cancel' }]),
    },
  )
  useRunWhileFocused(() => {
    if (isStored) Navigate('ManageBooking', { bookingId })
  }, [isStored])
}
