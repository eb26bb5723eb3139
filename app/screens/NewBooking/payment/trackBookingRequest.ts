/*
 * Sends one analytics event about a booking request, after `storeRequest` has its data from
 * `addOnce`. The prices come from that data, and the guest's choices from the snapshot.
 */
import { CuratedListingDataForBooking } from 'app/analytics/curatedListingData'
import { send } from 'app/analytics/send'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'

/** Estimates the marketplace's revenue if the server returns none. */
const COMMISSION_RATE = 0.2

export function TrackBookingRequest(
  { master, children }: BookingInformation,
  snapshot: CheckoutSnapshot,
) {
  // Only the first child is read; without one, the fees are sent as null.
  const booking = children?.[0]?.meta?.booking
  const id = master?.control_id ?? ''
  // A revenue of 0 is kept, since `??` skips only null and undefined. Without a revenue, a
  // subtotal of 500 gives 500 * 0.2 = 100.
  send('booking requested (iOS)', {
    transaction_id: id,
    booking_id: id,
    total: master?.calculations?.revenue ?? (booking?.subtotal_amount ?? 0) * COMMISSION_RATE,
    alcohol_consumed: snapshot.hasAlcohol,
    tags_activity: snapshot.activity,
    number_guests: snapshot.guests,
    guest_processing_amount: booking?.guest_payment_processing_fee ?? null,
    guest_payment_processing_fee_percent: booking?.guest_payment_processing_fee_multiplier ?? null,
    paymentMethod: snapshot.paymentMethod,
    split_payment_checkout: snapshot.paysPartNow,
    user_ssoid: snapshot.ssoId,
    ...CuratedListingDataForBooking(snapshot.listing),
  })
}
