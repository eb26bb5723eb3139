import { useEffect, useEffectEvent } from 'react'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import { selectSendCustomOfferStatus } from 'app/screens/CustomOffer/customOfferSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Leads back to the booking once an offer is sent, also for a host who has gone back a step. */
export function useOfferOutcome(bookingId: string) {
  const { customofferSuccess, customOfferFailed } = useAppSelector(selectSendCustomOfferStatus)
  const leave = useEffectEvent(() => Navigate('ManageBooking', { bookingId }))

  useEffect(() => {
    if (customofferSuccess) leave()
    else if (customOfferFailed) {
      void showDialog('', localized('common.exceptions.something_went_wrong'))
    }
  }, [customofferSuccess, customOfferFailed])
}
