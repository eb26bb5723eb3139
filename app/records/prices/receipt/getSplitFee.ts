import type { BookingContract } from 'app/records/bookings/bookingContract'

/** The guest's fee for paying in two parts. */
export const getSplitFee = (master?: BookingContract) =>
  (master?.split_payment_checkout && master.calculations?.guest?.split_payment_fee_amount) || 0
