import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { showDialog } from 'app/platform/views/dialog'
import {
  selectSendCustomOfferStatus,
  selectSendOfferError,
} from 'app/screens/CustomOffer/customOfferSelectors'
import { useHasMovedOn } from 'app/screens/ManageBooking/useHasMovedOn'
import { useAppSelector } from 'app/session/useAppSelector'

/** Leads back to the booking once an offer is sent, or when there is nothing left to offer. */
export function useOfferOutcome(bookingId: string) {
  const { customofferSuccess, customOfferFailed } = useAppSelector(selectSendCustomOfferStatus)
  const error = useAppSelector(selectSendOfferError)
  const hasMovedOn = useHasMovedOn(bookingId)

  const openBooking = () => Navigate('ManageBooking', { bookingId })

  useRunWhileFocused(() => {
    if (customofferSuccess) openBooking()
    else if (customOfferFailed) {
      void showDialog('', error).then(() => {
        if (hasMovedOn()) openBooking()
      })
    }
  }, [customofferSuccess, customOfferFailed])
}
