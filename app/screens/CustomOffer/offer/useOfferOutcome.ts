import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { showDialog } from 'app/platform/views/dialog'
import {
  selectSendCustomOfferStatus,
  selectSendOfferError,
} from 'app/screens/CustomOffer/customOfferSelectors'
import { useLeaveOnceMovedOn } from 'app/screens/ManageBooking/useLeaveOnceMovedOn'
import { useAppSelector } from 'app/session/useAppSelector'

/** Leads back to the booking once an offer is sent, or when there is nothing left to offer. */
export function useOfferOutcome(bookingId: string) {
  const { customofferSuccess, customOfferFailed } = useAppSelector(selectSendCustomOfferStatus)
  const error = useAppSelector(selectSendOfferError)
  const leaveOnceMovedOn = useLeaveOnceMovedOn(bookingId)

  useRunWhileFocused(() => {
    if (customofferSuccess) Navigate('ManageBooking', { bookingId })
    else if (customOfferFailed) void showDialog('', error).then(leaveOnceMovedOn)
  }, [customofferSuccess, customOfferFailed])
}
