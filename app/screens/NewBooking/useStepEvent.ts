/*
 * Reports a booking step together with the amounts of its rental, through the `send` function that
 * the screen supplies.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import type { BookingDetailsAnalytics } from 'app/analytics/bookingEvents'
import { selectSpaceRentalBooking } from 'app/records/bookingInProgress/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Sends the analytics event of a booking step when its screen is focused, and again when the price changes. */
export function useStepEvent(listingId: string, send: typeof BookingDetailsAnalytics) {
  const isFocused = useIsFocused()
  // Single values are taken out, so a new quote with equal amounts doesn't repeat the event.
  const {
    guest_payment_processing_fee: fee,
    guest_payment_amount: payment,
    guest_payment_processing_fee_multiplier: feeShare,
    subtotal_amount: subtotal,
  } = useAppSelector((state) => selectSpaceRentalBooking(state, listingId)) ?? {}
  // Without a rental the event goes out with undefined amounts, and again once they arrive. `send`
  // should keep its identity, as a new function also sends the event again.
  useEffect(() => {
    if (!isFocused) return
    send({
      guestProcessingAmount: fee,
      guestPaymentAmount: payment,
      guestPaymentProcessingFeePercent: feeShare,
      subtotalAmount: subtotal,
      listingId: listingId || 'unknown',
    })
  }, [isFocused, send, fee, payment, feeShare, subtotal, listingId])
}
