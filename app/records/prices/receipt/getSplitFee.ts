import type { BookingContract } from 'app/records/bookings/bookingContract'

/** What paying in two parts costs the guest on top. */
export const getSplitFee = (master?: BookingContract) =>
  (master?.split_payment_checkout && master.calculations?.guest?.split_payment_fee_amount) || 0
