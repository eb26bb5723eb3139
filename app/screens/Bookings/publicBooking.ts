import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import type { BookingParticipant } from './bookingBundle'

type ShownListing = Partial<
  Pick<
    ListingDetails,
    | '_id'
    | 'title'
    | 'images'
    | 'latitude'
    | 'longitude'
    | 'parking_info'
    | 'rules'
    | 'min_age'
    | 'production_details'
    | 'surveillance_info'
  >
>

type Moment = { timezone?: { name?: string } }

/** What invited people may see of a booking. Any field may be absent. */
export type PublicBooking = {
  _id?: string
  /** "pid-" and a code: the id that invitations carry. */
  pid?: string
  booking_id?: string
  obj_state?: string
  listing_id?: string
  listing?: ShownListing
  /** Who invites. */
  guest?: BookingParticipant
  host?: BookingParticipant
  public_fields?: {
    guest_title?: string
    guest_notes?: string
    guest_schedule?: BookingSchedule[]
  }
  schedule?: BookingSchedule[]
  start?: Moment
  end?: Moment
  space?: {
    address?: string
    getting_there?: string
    wifi_instructions?: string
    loc?: { lat?: number; lon?: number }
  }
  dts_start?: string
  dts_end?: string
}

/** Somebody who is invited. */
export type GuestListEntry = {
  _id?: string
  'first-name'?: string
  'last-name'?: string
  'avatar-id'?: string
  /** "going" once they have accepted. */
  rsvp?: string
}
