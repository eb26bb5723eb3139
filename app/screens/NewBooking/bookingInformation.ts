import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'

/** The contract about the space itself, among the children of a quote. */
export const SpaceTypeVariant = { Rental: 'SPACE_RENTAL' } as const

type SplitPayment = { fee?: number; parts?: number[] }

/** The booked terms of a space rental. Amounts are in major units. */
export type SpaceRentalBooking = {
  subtotal_amount?: number
  guest_payment_amount?: number
  guest_payment_processing_fee?: number
  guest_payment_processing_fee_multiplier?: number
  /** Hours. */
  duration?: number
  dts_start?: string
  number_of_guests?: number
  schedule?: BookingSchedule[]
  tags?: { activity?: string }
  discounts?: { type?: string; discount_amount?: number; discount_str?: string; title?: string }[]
  addtl_charges?: { type?: string; value?: number }[]
  rate_details?: { rate?: number; calendar_pricing?: { total_hours?: number } }
  cancellation_policy?: { id?: string }
}

export type QuoteContract = {
  type?: string
  meta?: {
    booking?: SpaceRentalBooking
    listing?: Partial<ListingDetails>
    is_instant_booking?: boolean
    risk?: { guest_social_events_policy_agreement_required?: boolean }
  }
}

type GuestCalculations = {
  payment?: number
  fee?: number
  gratuity_amount?: number
  /** A fraction. */
  gratuity_rate?: number
  total_tax_amount?: number
  split_payment?: SplitPayment
}

type MasterContract = {
  control_id?: string
  items?: { type?: string; info?: { item_id?: string; count?: number } }[]
  split_payment_charge_date?: string
  calculations?: {
    revenue?: number
    space_rental_guest?: number
    add_ons_guest?: number
    add_ons_guest_with_tax?: number
    included_items_guest?: number
    guest?: GuestCalculations
    /** By user id. */
    tenant?: { summary?: Record<string, { customer?: { split_payment?: SplitPayment } }> }
  }
}

/** The price quote of a booking in progress, as the server sends it. */
export type BookingInformation = {
  /** Why the host has to approve first. Inquiries leave it out; it is empty when nothing stands against it. */
  instantBookingFailedResponse?: string
  /** The guest may pay in two parts. */
  split_payment_permitted?: boolean
  control_id?: string
  /** The space rental comes first. */
  children?: QuoteContract[]
  master?: MasterContract
  guest_payment_method_details?: {
    total?: number
    /** What remains to be paid once credits are taken off. */
    subtotal_remaining?: number
    subtotal_cv_credit?: number
    suggested?: { subtotal_cv_credit?: number }
  }
}

/** Stands in until the first quote. */
export const DEFAULT_BOOKING_INFORMATION: BookingInformation = {
  instantBookingFailedResponse: '',
  split_payment_permitted: false,
  children: [],
}
