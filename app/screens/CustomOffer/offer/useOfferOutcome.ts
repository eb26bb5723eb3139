import { useEffect, useEffectEvent } from 'react'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { useTellRefusal } from 'app/screens/ManageBooking/useTellRefusal'

/** Leads back to the booking once an offer is sent, or when there is nothing left to offer. */
export function useOfferOutcome(bookingId: string) {
  const { sendOfferSuccess, sendOfferFailed, sendOfferError } = useCustomOffer(bookingId)
  const tellRefusal = useTellRefusal(bookingId)
  const onFailure = useEffectEvent(() => tellRefusal('', sendOfferError))

  useRunWhileFocused(() => {
    if (sendOfferSuccess) Navigate('ManageBooking', { bookingId })
  }, [sendOfferSuccess])
  useEffect(() => {
    if (sendOfferFailed) void onFailure()
  }, [sendOfferFailed])
}
