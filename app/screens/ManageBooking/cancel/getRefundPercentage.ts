import type { BookingContract } from 'app/records/bookings/bookingContract'

/** The percentage of the price that a cancellation refunds, from 0 to 100, taken from the quote's contract. */
export function getRefundPercentage(master: BookingContract | null) {
  const { refundable, non_refundable } = master?.calculations?.update_difference ?? {}
  return refundable?.percentage ?? 100 - (non_refundable?.percentage ?? 100)
}
