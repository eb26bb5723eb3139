import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ContractItem } from 'app/screens/Checkout/bookingPayloads'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import type { AddOnRecord } from 'app/services/listings/addOnsConverter'

/** Amounts are in major units of the listing's currency, rates are fractions. */
type AmountByUser = Partial<Record<string, number>>

type SplitPayment = { fee?: number; parts?: number[] }

type Discount = {
  type?: string
  discount_str?: string
  title?: string
  value?: number
  max_amount?: number
  apply_as?: string
  discount_amount?: number
}

/** The booked terms of a space rental. */
export type SpaceRentalBooking = {
  subtotal_amount?: number
  guest_payment_amount?: number
  guest_payment_processing_fee?: number
  guest_payment_processing_fee_multiplier?: number
  /** Hours. */
  duration?: number
  list_price?: { rate?: number; duration?: number }
  dts_start?: string
  start?: { timezone?: { id?: string; name?: string }; display?: { date?: string; time?: string } }
  number_of_guests?: number
  alcohol_consumed?: boolean
  /** What the host wrote to an offer or a change. */
  booking_use_message?: string
  schedule?: BookingSchedule[]
  tags?: { activity?: string }
  discounts?: Discount[]
  addtl_charges?: { type?: string; value?: number | null }[]
  rate_details?: {
    rate?: number
    calendar_pricing?: { total_hours?: number }
    is_rate_variable?: boolean
    attendee_pricing?: { upcharge?: number }
  }
  cancellation_policy?: {
    id?: string
    dts_full_refund?: string | null
    dts_half_refund?: string | null
  }
  listing?: Partial<ListingDetails>
}

type SecondaryCharge = {
  type?: string
  amount?: number
  meta?: {
    charge_str?: string
    charge_amount?: number
    charge_type?: string
    amount?: number
    type?: string
    discount_str?: string
    discount_amount?: number
  }
}

export type RefundPart = {
  /** 0 to 100. */
  percentage?: number
  total?: number
  space_rental?: number
  add_ons?: number
  discount?: number
  cleaning_fee?: number
  platform_fee?: number
  included_items?: number
  total_tax?: number
  split_payment_fee?: number
  gratuity?: number
}

type GuestCalculations = {
  payment?: number
  fee?: number
  fee_percent?: number
  total_tax_amount?: number
  gratuity_amount?: number
  gratuity_rate?: number
  split_payment_fee_amount?: number
  split_payment?: SplitPayment
}

type BrokerFees = {
  guest?: { broker_fee?: number }
  host?: { broker_fee?: number; payout?: number }
}

type Calculations = {
  guest?: GuestCalculations
  host?: { payout?: number; fee?: number; fee_percent?: number }
  tenant?: {
    /** The guest's figures by user id. */
    summary?: Partial<
      Record<
        string,
        {
          customer?: {
            payment?: number
            fee?: number
            split_payment_fee_amount?: number
            split_payment?: SplitPayment
          }
        }
      >
    >
    breakouts?: { space_rentals?: BrokerFees; add_ons?: BrokerFees }
  }
  /** The amount is absent when the booking has no add-ons. */
  add_ons?: {
    amount?: number
    unit_cost?: number
    taxes?: number
    fees?: number
    taxes_and_fees?: number
  }
  /** Those of the concierge are shown to guests only. */
  add_on_taxes_and_fees?: { type?: string; amount?: number; is_concierge?: boolean }[]
  overtime?: { amount?: number }
  gratuity_amount?: number
  gratuity_rate?: number
  included_items_guest?: number
  space_rental_guest?: number
  add_ons_guest?: number
  add_ons_guest_with_tax?: number
  revenue?: number
  amount_paid?: number
  update_difference?: {
    due_now?: number
    refund?: number
    refund_accounting_for_scheduled_payment?: number
    payout?: number
    guest_previous_total?: number
    refundable?: RefundPart
    non_refundable?: RefundPart
  }
}

type RentalTerms = {
  booking?: SpaceRentalBooking
  listing?: Partial<ListingDetails>
  is_instant_booking?: boolean
  risk?: {
    host_social_events_policy_agreement_required?: boolean
    host_social_events_policy_accepted?: boolean
    guest_social_events_policy_agreement_required?: boolean
  }
  cancel_details?: {
    /** As the server writes it, such as "50%". */
    refund_percentage?: string
    cancellation_policy?: { name?: string }
    /** The share of the price that a cancellation costs; 1 is the whole. */
    cancel_charge_multiplier?: number
  }
  new_values?: { booking_use_message?: string }
}

/**
 * One contract of a booking or a quote: the master with the totals of both sides, the space rental, or
 * one add-on. Any field may be absent, and most belong to one of the three kinds.
 */
export type BookingContract = {
  type?: string
  _id?: string
  control_id?: string
  state?: string
  host_sso_id?: string
  invoice_id?: string
  /** Before the secondary charges. */
  primary_amount?: AmountByUser
  /** After them. */
  amount?: AmountByUser
  amounts?: { amount?: AmountByUser }
  secondary_charges?: SecondaryCharge[]
  split_payment_checkout?: boolean
  split_payment_charge_date?: string
  /** False on a change after which no second payment remains. */
  balance_split_payments?: boolean
  outstanding_balance?: number
  /** The contract of the whole booking. */
  master?: boolean
  metadata?: { fc_rejection?: boolean }
  /** What a quote was asked for. */
  items?: ContractItem[]
  item_id?: string
  units?: number
  /** The unit price in an offer, in the place of the add-on's own. */
  custom_price?: number
  name?: string
  modified?: string
  calculations?: Calculations
  meta?: RentalTerms & AddOnRecord
}
