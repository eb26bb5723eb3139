import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import {
  BookingDetailsAnalytics,
  TrackSetUpTimeExperimentLoaded,
} from 'app/analytics/bookingEvents'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { selectSpaceRentalBooking } from 'app/screens/NewBooking/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Reports the screen, its experiment and the price that it shows. */
export function useBookingDetailsEvents(listingId: string, isSetUpTimeShown: boolean) {
  const isFocused = useIsFocused()
  const booking = useAppSelector(selectSpaceRentalBooking)
  const {
    guest_payment_processing_fee: fee,
    guest_payment_amount: payment,
    guest_payment_processing_fee_multiplier: feeShare,
    subtotal_amount: subtotal,
  } = booking ?? {}

  useEffect(() => {
    if (isFocused) ScreenAnalytics('Booking Details')
  }, [isFocused])
  useEffect(() => {
    if (isFocused) TrackSetUpTimeExperimentLoaded(isSetUpTimeShown, listingId)
  }, [isFocused, isSetUpTimeShown, listingId])
  useEffect(() => {
    if (!isFocused) return
    BookingDetailsAnalytics({
      guestProcessingAmount: fee,
      guestPaymentAmount: payment,
      guestPaymentProcessingFeePercent: feeShare,
      subtotalAmount: subtotal,
      listingId: listingId || 'unknown',
    })
  }, [isFocused, fee, payment, feeShare, subtotal, listingId])
}
