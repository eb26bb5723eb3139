import {
  dictionary,
  flag,
  list,
  number,
  record,
  text,
  type Schema,
  type Infer,
} from 'app/basics/schema'
import { addOnCharge } from 'app/services/listings/addOnsConverter'
import type { ContractItem } from './bookingPayloads'
import { scheduleSchema } from './scheduleSchema'

/** By the ids of users; not everyone has an entry. */
const byUser = <T>(entry: Schema<T>) =>
  dictionary(entry) as Schema<Partial<Record<string, Exclude<T, undefined>>> | undefined>

/** Amounts are in major units of the listing's currency, rates are fractions. */
const amounts = byUser(number())

const splitPayment = record({ fee: number(), parts: list(number()) })

const discount = record({
  type: text(),
  discount_str: text(),
  title: text(),
  value: number(),
  max_amount: number(),
  apply_as: text(),
  discount_amount: number(),
})

const contractListing = record({
  country: text(),
  prices: list(record({ value: number(), currency: text() })),
})

/** The booked terms of a space rental. */
const spaceRentalBooking = record({
  subtotal_amount: number(),
  guest_payment_amount: number(),
  guest_payment_processing_fee: number(),
  guest_payment_processing_fee_multiplier: number(),
  /** Hours. */
  duration: number(),
  list_price: record({ rate: number(), duration: number() }),
  dts_start: text(),
  start: record({
    timezone: record({ id: text(), name: text() }),
    display: record({ date: text(), time: text() }),
  }),
  number_of_guests: number(),
  alcohol_consumed: flag(),
  /** The host's message with an offer or a change. */
  booking_use_message: text(),
  schedule: scheduleSchema,
  tags: record({ activity: text() }),
  discounts: list(discount),
  addtl_charges: list(record({ type: text(), value: number() })),
  rate_details: record({
    rate: number(),
    calendar_pricing: record({ total_hours: number() }),
    is_rate_variable: flag(),
    attendee_pricing: record({ upcharge: number() }),
  }),
  cancellation_policy: record({ id: text(), dts_full_refund: text(), dts_half_refund: text() }),
  listing: contractListing,
})

export type SpaceRentalBooking = Infer<typeof spaceRentalBooking>

const secondaryCharge = record({
  type: text(),
  amount: number(),
  meta: record({
    charge_str: text(),
    charge_amount: number(),
    charge_type: text(),
    amount: number(),
    type: text(),
    discount_str: text(),
    discount_amount: number(),
  }),
})

/**
 * Optional charges that have only an amount. A new one needs a line wherever a price is broken down:
 * `breakdowns.test.tsx` names the places that lack it.
 */
export const charges = {
  overtime: record({ amount: number() }),
}

export type Charge = keyof typeof charges

const refundPart = record({
  /** 0 to 100. */
  percentage: number(),
  total: number(),
  space_rental: number(),
  overtime: number(),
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

const brokerFees = record({
  guest: record({ broker_fee: number() }),
  host: record({ broker_fee: number(), payout: number() }),
})

const calculations = record({
  guest: record({
    payment: number(),
    fee: number(),
    fee_percent: number(),
    total_tax_amount: number(),
    gratuity_amount: number(),
    gratuity_rate: number(),
    split_payment_fee_amount: number(),
    split_payment: splitPayment,
  }),
  host: record({ payout: number(), fee: number(), fee_percent: number() }),
  tenant: record({
    /** The guest's figures. */
    summary: byUser(
      record({
        customer: record({
          payment: number(),
          fee: number(),
          split_payment_fee_amount: number(),
          split_payment: splitPayment,
        }),
      }),
    ),
    breakouts: record({ space_rentals: brokerFees, add_ons: brokerFees }),
  }),
  /** The amount is absent when the booking has no add-ons. */
  add_ons: record({
    amount: number(),
    unit_cost: number(),
    taxes: number(),
    fees: number(),
    taxes_and_fees: number(),
  }),
  /** The concierge's taxes and fees are shown to guests only. */
  add_on_taxes_and_fees: list(record({ type: text(), amount: number(), is_concierge: flag() })),
  ...charges,
  gratuity_amount: number(),
  gratuity_rate: number(),
  included_items_guest: number(),
  space_rental_guest: number(),
  add_ons_guest: number(),
  add_ons_guest_with_tax: number(),
  revenue: number(),
  amount_paid: number(),
  update_difference: record({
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
  is_instant_booking: flag(),
  risk: record({
    host_social_events_policy_agreement_required: flag(),
    host_social_events_policy_accepted: flag(),
    guest_social_events_policy_agreement_required: flag(),
  }),
  cancel_details: record({
    /** As the server writes it, such as "50%". */
    refund_percentage: text(),
    cancellation_policy: record({ name: text() }),
    /** The share of the price that a cancellation costs; 1 is the whole. */
    cancel_charge_multiplier: number(),
  }),
  new_values: record({ booking_use_message: text() }),
}

/** The add-on as it was booked; the inventory may have changed since. */
const addOnTerms = {
  /** "included" for what belongs to a prepaid menu. */
  type: text(),
  label: text(),
  description: text(),
  category: text(),
  subcategory: text(),
  category_display_string: text(),
  subcategory_display_string: text(),
  unit_cost: number(),
  unit_cost_basis: text(),
  cost_display_string: text(),
  /** Most units that can be booked. */
  count: number(),
  currency: record({ code: text() }),
  additional_charges: list(addOnCharge),
  image_ids: list(text()),
}

const contractItem = record({
  type: text(),
  info: record({ item_id: text(), count: number(0) }, {}),
}) as Schema<ContractItem | undefined>

/**
 * One contract of a booking or a quote: the master with the totals of both sides, the space rental, or
 * one add-on. Any field may be absent, and most belong to one of the three kinds.
 */
export const bookingContract = record({
  type: text(),
  _id: text(),
  control_id: text(),
  state: text(),
  host_sso_id: text(),
  invoice_id: text(),
  /** Before the secondary charges. */
  primary_amount: amounts,
  /** After them. */
  amount: amounts,
  amounts: record({ amount: amounts }),
  secondary_charges: list(secondaryCharge),
  split_payment_checkout: flag(),
  split_payment_charge_date: text(),
  /** False on a change after which no second payment remains. */
  balance_split_payments: flag(),
  outstanding_balance: number(),
  /** The contract of the whole booking. */
  master: flag(),
  metadata: record({ fc_rejection: flag() }),
  /** What the quote was requested for. */
  items: list(contractItem),
  item_id: text(),
  units: number(),
  /** The unit price in an offer, instead of the add-on's own. */
  custom_price: number(),
  name: text(),
  modified: text(),
  calculations,
  meta: record({ ...rentalTerms, ...addOnTerms }),
})

export type BookingContract = Infer<typeof bookingContract>

/** The contracts that a booking, a change or an offer would create. */
export const contractsOfQuote = { master: bookingContract, children: list(bookingContract) }
export const pendingContracts = record(contractsOfQuote)

export type PendingContracts = Infer<typeof pendingContracts>
