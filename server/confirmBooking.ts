import { secondPaymentDay } from './payments'
import { rewardReferrer } from './referrals'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** Confirms a booking whose first payment is made. The date of a second payment is recalculated from today. */
export function confirmBooking(state: ServerState, booking: Booking) {
  booking.confirmedAt = new Date()
  if (booking.secondPaymentOn) booking.secondPaymentOn = secondPaymentDay(booking.start)
  rewardReferrer(state, booking)
}
