import { CuratedListingDataForBooking } from 'app/analytics/curatedListingData'
import { send } from 'app/analytics/send'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

/** The marketplace keeps a fifth where the server names no revenue. */
const SHARE = 0.2

export function TrackBookingRequest(
  { master, children }: BookingInformation,
  asked: CheckoutSnapshot,
) {
  const booking = children?.[0]?.meta?.booking
  const id = master?.control_id ?? ''
  send('booking requested (iOS)', {
    transaction_id: id,
    booking_id: id,
    total: master?.calculations?.revenue ?? (booking?.subtotal_amount ?? 0) * SHARE,
    alcohol_consumed: asked.hasAlcohol,
    tags_activity: asked.activity,
    number_guests: asked.guests,
    guest_processing_amount: booking?.guest_payment_processing_fee ?? null,
    guest_payment_processing_fee_percent: booking?.guest_payment_processing_fee_multiplier ?? null,
    paymentMethod: asked.paymentMethod,
    split_payment_checkout: asked.paysPartNow,
    user_ssoid: asked.ssoId,
    ...CuratedListingDataForBooking(asked.listing),
  })
}
