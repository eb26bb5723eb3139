import { localized } from 'app/i18n/localized'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { ContractTypes } from './bookingStates'

/** The terms of a booking. Each kind of request sends only some of them. */
export type BookingItemInfo = {
  host_id?: string
  guest_id?: string
  listing_id?: string
  space_id?: string
  schedule: BookingSchedule[]
  number_of_guests: number
  alcohol_consumed?: boolean
  /** Only returns a price, and stores nothing. */
  prepare_only?: boolean
  ga_client_id?: string
  tags?: { activity: string }
  guest_social_events_policy_accepted?: boolean
  host_social_events_policy_accepted?: boolean
  booking_use_message?: string
  guest_payment_card_id?: string
  booking_id?: string
  custom_subtotal_amount?: number
  explanation?: string
  addtl_charge_lis?: { index: number; update: Record<string, unknown> }[]
  flexible_date_time?: boolean
  granular_use_type?: string
  inquiry_message?: string
}

/** An element of what a contract is about: the booking first, then its add-ons. */
export type ContractItem =
  | { type: typeof ContractTypes.Booking; info: BookingItemInfo }
  | {
      type: typeof ContractTypes.Item
      info: { item_id?: string; count: number; custom_price?: number }
    }

/** What a contract is about: the booking and the add-ons that the guest has chosen. */
export const toContractItems = (
  info: BookingItemInfo,
  addOns: Pick<AddOnModel, '_id' | 'count'>[],
): ContractItem[] => [
  { type: ContractTypes.Booking, info },
  ...addOns.map(({ _id, count }) => ({
    type: ContractTypes.Item,
    info: { item_id: _id, count },
  })),
]

type InstantBookingCheck = {
  listing?: Partial<ListingDetails> | null
  canInstantBook?: boolean
  number_of_guests?: number
  /** Hours. */
  reqDuration?: number
}

/** Why the host of an instantly bookable listing has to approve this booking; empty when not. */
export function getInstantBookingWarning({
  listing,
  canInstantBook = false,
  number_of_guests = 0,
  reqDuration = 0,
}: InstantBookingCheck) {
  if (!listing?.is_instant_book_active || canInstantBook) return ''
  if (number_of_guests > (listing.number_guests ?? 0)) {
    return localized('screens.review_pricing.instant_booking.num_of_guest')
  }
  return reqDuration < (listing.minimum_duration ?? 0)
    ? localized('screens.review_pricing.instant_booking.required_duration')
    : localized('screens.review_pricing.instant_booking.hours')
}
