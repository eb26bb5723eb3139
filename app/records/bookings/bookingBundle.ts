import { flag, list, number, record, text, type Infer } from 'app/basics/schema'
import { parkingInfo } from 'app/services/listings/parkingInfo'
import { bookingContract } from './bookingContract'
import type { BookingIdentifiers } from './bookingStates'
import { scheduleSchema } from './scheduleSchema'

export type BookingSide = keyof typeof BookingIdentifiers

const side = (value: unknown): BookingSide | undefined =>
  value === 'HOST' || value === 'GUEST' ? value : undefined

export const participantSchema = record({
  sso_id: text(),
  name: record({ first: text(), last: text() }),
  avatar_id: text(),
  phone: text(),
  organization: text(),
  profession: text(),
})

/** The fields from which the rules of a space are composed. */
export const rulesSchema = {
  rules: text(),
  min_age: number(),
  production_details: record({
    can_move_furniture: flag(),
    furniture_move_description: text(),
    can_use_smoke_machines: flag(),
    nudity_allowed: flag(),
  }),
  surveillance_info: record({ description: text() }),
}

const listing = record({
  listing_id: text(),
  title: text(),
  cover_img_id: text(),
  use_type: text(),
  country: text(),
  prices: list(record({ value: number(), currency: text() })),
  attendee_pricing: record({
    obj_state: text(),
    tiers: list(record({ min: number(0), max: number(0), value: number() })),
  }),
  parking_info: parkingInfo,
  ...rulesSchema,
})

const details = record({
  booking_id: text(),
  /** The public id under which guests see the event, "pid-" and a code. */
  pid: text(),
  obj_state: text(),
  /** The user's own side. */
  view_as: side,
  cancelled_by: side,
  /** Until when a request or an offer can be answered; the unit is "h" or else minutes. */
  expires_in: record({ value: number(), unit: text(), display_string: text() }),
  is_instant_booking: flag(),
  schedule: scheduleSchema,
  /** Of the space; the id is one of the time-zone database. */
  timezone: record({ id: text(), name: text() }),
  attendees: number(),
  alcohol_consumed: flag(),
  tags: record({ activity: text() }),
  metro: text(),
  stream_channel_id: text(),
  stream_enabled: flag(),
  listing,
  space: record({
    space_id: text(),
    address: text(),
    latitude: number(),
    longitude: number(),
    getting_there: text(),
    wifi_instructions: text(),
  }),
  // Only the other party is sent.
  host: participantSchema,
  guest: participantSchema,
  /** The duration is in hours. */
  list_price: record({ total: number(), duration: number() }),
  calculations: record({
    guest: record({ payment: number() }),
    host: record({ payout: number() }),
  }),
  payout: record({ total: number(), currency: text() }),
  is_system_managed: flag(),
  /** The invitation to the event, once the guest has written one; `true` means that a title is saved. */
  public_fields: record({
    guest_title: (value): string | true | undefined =>
      value === true || typeof value === 'string' ? value : undefined,
    guest_notes: text(),
    guest_schedule: scheduleSchema,
  }),
})

/** One booking as the server sends it. Any field may be absent. */
const bookingBundle = record({
  details,
  contracts: list(bookingContract),
  /** The contracts of a request, change or offer that waits for the other side. */
  pending_contracts: list(bookingContract),
  thread: record({
    thread_id: text(),
    stream_channel_id: text(),
    /** Newest first. */
    msgs: list(record({ body: text(), subject: text() })),
  }),
  dts_start: text(),
  dts_end: text(),
  dts_last_msg: text(),
  is_read: flag(),
  can_guest_update: flag(),
  can_host_update: flag(),
  /** The place in the list of bookings, set by the app. */
  order: number(),
})

export type BookingBundle = Infer<typeof bookingBundle>

/** Returns undefined for a booking without an id: no screen could open it. */
export function parseBooking(value: unknown) {
  const booking = bookingBundle(value)
  return booking?.details?.booking_id ? booking : undefined
}

/** The booking's channel of the live chat; without one its messages are on the server. */
export const getBookingChannelId = ({ details, thread }: BookingBundle = {}) =>
  details?.stream_channel_id || thread?.stream_channel_id || null
