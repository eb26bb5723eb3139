import { secondPaymentDay } from './payments'
import type { Booking } from './seed/bookings'

/** From now on the space is booked, and its first payment made. The second one waits at least until tomorrow. */
export function confirmBooking(booking: Booking) {
  booking.confirmedAt = new Date()
  if (booking.secondPaymentOn) booking.secondPaymentOn = secondPaymentDay(booking.start)
}
