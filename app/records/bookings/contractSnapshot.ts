import { array, number, object, type Infer } from 'app/basics/schema'
import { bookingContract } from './bookingContract'
import { chargeFields } from './charges'

export const paymentChanges = object({
  refund_amount: number(),
  /** Refunded as credits instead of money. */
  credit_amount: number(),
  credit_payment_amount: number(),
  /** Additional credits, as a bonus for choosing credits. */
  credit_incentive_amount: number(),
})

export type PaymentChanges = Infer<typeof paymentChanges>

/** A booking's contracts now and before its last change, with what the change cost each side. */
export const contractSnapshot = object({
  contracts: array(bookingContract),
  previous: array(bookingContract),
  delta: object({
    guest: object({ payment: number(), fee: number(), total_tax_amount: number() }),
    ...chargeFields(object({ amount: number() })),
    add_ons: object({ amount: number() }),
    space_rentals: object({ guest_subtotal_payment_amount: number() }),
    cleaning_fee: number(),
    gratuity_amount: number(),
    included_items_guest: number(),
  }),
  payment_changes: paymentChanges,
})

export type ContractSnapshot = Infer<typeof contractSnapshot>
