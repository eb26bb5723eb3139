import type { BookingContract } from './bookingContract'

export type PaymentChanges = {
  refund_amount?: number
  /** Credits in the place of money. */
  credit_amount?: number
  credit_payment_amount?: number
  /** Credits on top, for taking credits. */
  credit_incentive_amount?: number
}

/** A booking's contracts now and before its last change, with what the change cost each side. */
export type ContractSnapshot = {
  contracts?: BookingContract[]
  previous?: BookingContract[]
  delta?: {
    guest?: { payment?: number; fee?: number; total_tax_amount?: number }
    add_ons?: { amount?: number }
    space_rentals?: { guest_subtotal_payment_amount?: number }
    cleaning_fee?: number
    gratuity_amount?: number
    included_items_guest?: number
  }
  payment_changes?: PaymentChanges
}
