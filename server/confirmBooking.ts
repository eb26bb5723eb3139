import { secondPaymentDay } from './payments'
import { rewardReferrer } from './referrals'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** From now on the space is booked, and its first payment made. The second one waits at least until tomorrow. */
export function confirmBooking(state: ServerState, booking: Booking) {
  booking.confirmedAt = new Date()
  if (booking.secondPaymentOn) booking.secondPaymentOn = secondPaymentDay(booking.start)
  rewardReferrer(state, booking)
}
