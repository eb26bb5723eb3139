import {
  record,
  boolean,
  array,
  number,
  object,
  string,
  type Schema,
  type Infer,
} from 'app/basics/schema'
import { addOnCharge } from 'app/services/listings/addOnsConverter'
import type { ContractItem } from './bookingPayloads'
import { chargeFields } from './charges'
import { scheduleSchema } from './scheduleSchema'

/** By the ids of users; not everyone has an entry. */
const byUser = <T>(entry: Schema<T>) =>
  record(entry) as Schema<Partial<Record<string, Exclude<T, undefined>>> | undefined>

/** Amounts are in major units of the listing's currency, rates are fractions. */
const amounts = byUser(number())

const splitPayment = object({ fee: number(), parts: array(number()) })

const discount = object({
  type: string(),
  discount_str: string(),
  title: string(),
  value: number(),
  max_amount: number(),
  apply_as: string(),
  discount_amount: number(),
})

const contractListing = object({
  country: string(),
  prices: array(object({ value: number(), currency: string() })),
})

/** The booked terms of a space rental. */
const spaceRentalBooking = object({
  subtotal_amount: number(),
  guest_payment_amount: number(),
  guest_payment_processing_fee: number(),
  guest_payment_processing_fee_multiplier: number(),
  /** Hours. */
  duration: number(),
  list_price: object({ rate: number(), duration: number() }),
  dts_start: string(),
  start: object({
    timezone: object({ id: string(), name: string() }),
    display: object({ date: string(), time: string() }),
  }),
  number_of_guests: number(),
  alcohol_consumed: boolean(),
  /** The host's message with an offer or a change. */
  booking_use_message: string(),
  schedule: scheduleSchema,
  tags: object({ activity: string() }),
  discounts: array(discount),
  addtl_charges: array(object({ type: string(), value: number() })),
  rate_details: object({
    rate: number(),
    calendar_pricing: object({ total_hours: number() }),
    is_rate_variable: boolean(),
    attendee_pricing: object({ upcharge: number() }),
  }),
  cancellation_policy: object({
    id: string(),
    dts_full_refund: string(),
    dts_half_refund: string(),
  }),
  listing: contractListing,
})

export type SpaceRentalBooking = Infer<typeof spaceRentalBooking>

const secondaryCharge = object({
  type: string(),
  amount: number(),
  meta: object({
    charge_str: string(),
    charge_amount: number(),
    charge_type: string(),
    amount: number(),
    type: string(),
    discount_str: string(),
    discount_amount: number(),
  }),
})

const refundPart = object({
  /** 0 to 100. */
  percentage: number(),
  total: number(),
  space_rental: number(),
  ...chargeFields(number()),
  add_ons: number(),
  discount: number(),
  cleaning_fee: number(),
  platform_fee: number(),
  included_items: number(),
  total_tax: number(),
  split_payment_fee: number(),
  gratuity: number(),
})

export type RefundPart = Infer<typeof refundPart>

const brokerFees = object({
  guest: object({ broker_fee: number() }),
  host: object({ broker_fee: number(), payout: number() }),
})

const calculations = object({
  guest: object({
    payment: number(),
    fee: number(),
    fee_percent: number(),
    total_tax_amount: number(),
    gratuity_amount: number(),
    gratuity_rate: number(),
    split_payment_fee_amount: number(),
    split_payment: splitPayment,
  }),
  host: object({ payout: number(), fee: number(), fee_percent: number() }),
  tenant: object({
    /** The guest's figures. */
    summary: byUser(
      object({
        customer: object({
          payment: number(),
          fee: number(),
          split_payment_fee_amount: number(),
          split_payment: splitPayment,
        }),
      }),
    ),
    breakouts: object({ space_rentals: brokerFees, add_ons: brokerFees }),
  }),
  /** The amount is absent when the booking has no add-ons. */
  add_ons: object({
    amount: number(),
    unit_cost: number(),
    taxes: number(),
    fees: number(),
    taxes_and_fees: number(),
  }),
  /** The concierge's taxes and fees are shown to guests only. */
  add_on_taxes_and_fees: array(
    object({ type: string(), amount: number(), is_concierge: boolean() }),
  ),
  ...chargeFields(object({ amount: number() })),
  gratuity_amount: number(),
  gratuity_rate: number(),
  included_items_guest: number(),
  space_rental_guest: number(),
  add_ons_guest: number(),
  add_ons_guest_with_tax: number(),
  revenue: number(),
  amount_paid: number(),
  update_difference: object({
    due_now: number(),
    refund: number(),
    refund_accounting_for_scheduled_payment: number(),
    payout: number(),
    guest_previous_total: number(),
    refundable: refundPart,
    non_refundable: refundPart,
  }),
})

const rentalTerms = {
  booking: spaceRentalBooking,
  listing: contractListing,
  is_instant_booking: boolean(),
  risk: object({
    host_social_events_policy_agreement_required: boolean(),
    host_social_events_policy_accepted: boolean(),
    guest_social_events_policy_agreement_required: boolean(),
  }),
  cancel_details: object({
    /** As the server writes it, such as "50%". */
    refund_percentage: string(),
    cancellation_policy: object({ name: string() }),
    /** The share of the price that a cancellation costs; 1 is the whole. */
    cancel_charge_multiplier: number(),
  }),
  new_values: object({ booking_use_message: string() }),
}

/** The add-on as it was booked; the inventory may have changed since. */
const addOnTerms = {
  /** "included" for what belongs to a prepaid menu. */
  type: string(),
  label: string(),
  description: string(),
  category: string(),
  subcategory: string(),
  category_display_string: string(),
  subcategory_display_string: string(),
  unit_cost: number(),
  unit_cost_basis: string(),
  cost_display_string: string(),
  /** Most units that can be booked. */
  count: number(),
  currency: object({ code: string() }),
  additional_charges: array(addOnCharge),
  image_ids: array(string()),
}

const contractItem = object({
  type: string(),
  info: object({ item_id: string(), count: number(0) }, {}),
}) as Schema<ContractItem | undefined>

/**
 * One contract of a booking or a quote: the master with the totals of both sides, the space rental, or
 * one add-on. Any field may be absent, and most belong to one of the three kinds.
 */
export const bookingContract = object({
  type: string(),
  _id: string(),
  control_id: string(),
  state: string(),
  host_sso_id: string(),
  invoice_id: string(),
  /** Before the secondary charges. */
  primary_amount: amounts,
  /** After them. */
  amount: amounts,
  amounts: object({ amount: amounts }),
  secondary_charges: array(secondaryCharge),
  split_payment_checkout: boolean(),
  split_payment_charge_date: string(),
  /** False on a change after which no second payment remains. */
  balance_split_payments: boolean(),
  outstanding_balance: number(),
  /** The contract of the whole booking. */
  master: boolean(),
  metadata: object({ fc_rejection: boolean() }),
  /** What the quote was requested for. */
  items: array(contractItem),
  item_id: string(),
  units: number(),
  /** The unit price in an offer, instead of the add-on's own. */
  custom_price: number(),
  name: string(),
  modified: string(),
  calculations,
  meta: object({ ...rentalTerms, ...addOnTerms }),
})

export type BookingContract = Infer<typeof bookingContract>

/** The contracts that a booking, a change or an offer would create. */
export const contractsOfQuote = { master: bookingContract, children: array(bookingContract) }
export const pendingContracts = object(contractsOfQuote)

export type PendingContracts = Infer<typeof pendingContracts>
