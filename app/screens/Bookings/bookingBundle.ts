import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import type { BookingContract } from 'app/screens/ManageBooking/bookingContract'
import type { BookingIdentifiers } from './bookingStates'

export type BookingSide = keyof typeof BookingIdentifiers

export type BookingParticipant = {
  sso_id?: string
  name?: { first?: string; last?: string }
  avatar_id?: string
  phone?: string
  organization?: string
  profession?: string
}

type BookedListing = Partial<
  Pick<ListingDetails, 'title' | 'use_type' | 'country' | 'prices' | 'attendee_pricing'>
> & {
  listing_id?: string
  cover_img_id?: string
  parking_info?: ListingDetails['parking_info']
}

type BookedSpace = {
  space_id?: string
  address?: string
  latitude?: number
  longitude?: number
  getting_there?: string
  wifi_instructions?: string
}

type BookingDetails = {
  booking_id?: string
  /** The public id under which guests see the event. */
  pid?: string
  obj_state?: string
  /** The user's own side. */
  view_as?: BookingSide
  cancelled_by?: BookingSide | null
  /** Until when a request or an offer can be answered; the unit is "h" or else minutes. */
  expires_in?: { value?: number; unit?: string; display_string?: string }
  is_instant_booking?: boolean
  schedule?: BookingSchedule[]
  /** Of the space; the id is one of the time-zone database. */
  timezone?: { id?: string; name?: string }
  attendees?: number
  alcohol_consumed?: boolean
  tags?: { activity?: string }
  metro?: string
  stream_channel_id?: string | null
  stream_enabled?: boolean
  listing?: BookedListing
  space?: BookedSpace
  host?: BookingParticipant
  guest?: BookingParticipant
  /** The duration is in hours. */
  list_price?: { total?: number; duration?: number }
  calculations?: { guest?: { payment?: number }; host?: { payout?: number } }
  payout?: { total?: number; currency?: string }
  is_system_managed?: boolean
  /** The invitation to the event, once the guest has written one; `true` stands for a saved title. */
  public_fields?: {
    guest_title?: string | true
    guest_notes?: string
    guest_schedule?: BookingSchedule[]
  }
}

/** One booking as the server sends it. Any field may be absent. */
export type BookingBundle = {
  details?: BookingDetails
  contracts?: BookingContract[]
  /** The contracts of a request, change or offer that waits for the other side. */
  pending_contracts?: BookingContract[]
  thread?: {
    thread_id?: string
    stream_channel_id?: string | null
    /** Newest first. */
    msgs?: { body?: string; subject?: string }[]
  }
  dts_start?: string
  dts_end?: string
  dts_last_msg?: string
  is_read?: boolean
  can_guest_update?: boolean
  can_host_update?: boolean
  /** The place in the list of bookings, set by the app. */
  order?: number
}

/** The booking's channel of the live chat; without one its messages are on the server. */
export const getBookingChannelId = ({ details, thread }: BookingBundle = {}) =>
  details?.stream_channel_id || thread?.stream_channel_id || null
