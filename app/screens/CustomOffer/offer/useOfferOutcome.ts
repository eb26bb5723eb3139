import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { showDialog } from 'app/platform/views/dialog'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { useLeaveOnceMovedOn } from 'app/screens/ManageBooking/useLeaveOnceMovedOn'

/** Leads back to the booking once an offer is sent, or when there is nothing left to offer. */
export function useOfferOutcome(bookingId: string) {
  const { sendOfferSuccess, sendOfferFailed, sendOfferError } = useCustomOffer(bookingId)
  const leaveOnceMovedOn = useLeaveOnceMovedOn(bookingId)

  useRunWhileFocused(() => {
    if (sendOfferSuccess) Navigate('ManageBooking', { bookingId })
    else if (sendOfferFailed) void showDialog('', sendOfferError).then(leaveOnceMovedOn)
  }, [sendOfferSuccess, sendOfferFailed])
}
