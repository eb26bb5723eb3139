import type { BookingContract } from 'app/records/bookings/bookingContract'

/** How much of the price a cancellation gives back, from 0 to 100, by the quote's contract. */
export function getRefundPercentage(master: BookingContract | null) {
  const { refundable, non_refundable } = master?.calculations?.update_difference ?? {}
  return refundable?.percentage ?? 100 - (non_refundable?.percentage ?? 100)
}
