/*
 * Turns a stored booking into responses: the full bundle for its guest or host, the view for an
 * invitation, and the contracts. Times and amounts come from `terms`, which computes them anew
 * from the booking and its listing, so the parts of a response agree. For a booking that waits for
 * an answer, `contractsOf` runs twice: once for the present terms and once with the proposed
 * changes laid over them. The code here assigns nothing to the state or the booking.
 */
import { addDays, addHours } from 'date-fns'
import { FEE_PERCENT, priceBooking } from '../pricing'
import { momentAt } from '../quote'
import type { Booking } from '../seed/bookings'
import type { Listing } from '../seed/listings'
import type { ServerState } from '../state'
import { avatarId } from './profiles'

/**
 * Splits a date into the parts of a schedule entry. `getMonth` counts from 0, hence the 1: March
 * is 2 there and becomes `m: 3`. The `m` under `time` is minutes.
 */
const moment = (date: Date) => ({
  date: { y: date.getFullYear(), m: date.getMonth() + 1, d: date.getDate() },
  time: { h: date.getHours(), m: date.getMinutes() },
})

/** As in "Pacific Time". */
function zoneOf({ metro }: Listing) {
  const clock = new Intl.DateTimeFormat('en-US', {
    timeZone: metro.timezone,
    timeZoneName: 'longGeneric',
  })
  // The name is one part of a formatted date, so it has to be picked out by its type. Without such
  // a part it is undefined.
  const name = clock.formatToParts().find(({ type }) => type === 'timeZoneName')?.value
  return { id: metro.timezone, name }
}

/** What the host says of the house. */
const houseOf = ({ id }: Listing) => ({
  parking_info: {
    is_available: Number(id) % 3 !== 1,
    types: ['01_free_on_premise', '04_metered_street'],
    description:
      'Two places in the yard behind the house. Please leave the one beside the green gate free for deliveries.',
  },
  rules: 'Please take your shoes off on the wooden floor.',
  min_age: 18,
  production_details: {
    can_move_furniture: true,
    furniture_move_description: 'Everything goes back to its place afterwards.',
    can_use_smoke_machines: false,
  },
  surveillance_info: { description: 'One camera looks at the front door.' },
})

/**
 * An id without a profile is no error: the optional chaining leaves the names, profession and
 * organization undefined, and JSON omits them.
 */
function person(state: ServerState, id: string) {
  const profile = state.profiles.get(id)
  return {
    name: { first: profile?.first_name, last: profile?.last_name },
    avatar_id: avatarId(profile),
    profession: profile?.profession,
    organization: profile?.organization,
  }
}

/**
 * The amounts follow from `hours` and the number of guests, not from the schedule. A change to the
 * length of a booking must therefore update both, or price and times disagree.
 */
function terms({ listing, start, hours, schedule, attendees }: Booking) {
  const end = addHours(start, hours)
  // A booking without a schedule becomes a single day: a start at 10:00 with 4 hours ends at
  // 14:00.
  const days = schedule ?? [{ start: moment(start), end: moment(end) }]
  // All ends are converted because `dts_end` is the latest of them, whatever the order of the
  // days. The schedule may be missing but not empty: `Math.max` of nothing is -Infinity, and
  // `toISOString` throws on the date made from it.
  const ends = days.map((day) => momentAt(day.end, listing))
  const price = priceBooking(listing, { hours, guests: attendees })
  return {
    schedule: days,
    dts_start: new Date(+start).toISOString(),
    dts_end: new Date(Math.max(...ends.map(Number))).toISOString(),
    rent: price.subtotal,
    fee: price.fee,
    total: price.payment,
    payout: price.payout,
  }
}

/**
 * The house number is derived from the listing's id, so it is the same in each response: id 1234
 * gives 334.
 */
const space = ({ listing }: Booking) => ({
  space_id: `space-${listing.id}`,
  address: `${Number(listing.id) % 900} Folsom Street, ${listing.metro.title}`,
  latitude: listing.location.lat,
  longitude: listing.location.lon,
  getting_there: 'Ring the lower bell; the lift is on the left.',
  wifi_instructions: 'The password is on the board in the kitchen.',
})

export const priceOf = (booking: Booking) => terms(booking)

/** Until when a request, a change or an offer waits for its answer. */
const expiry = { value: 20, unit: 'h', display_string: '20 hours' }
const waiting = ['REQUESTED', 'GUEST_UPDATE_REQUESTED', 'HOST_UPDATE_REQUESTED', 'OFFER_SUBMITTED']

/** What a cancellation costs the guest. */
const cancelDetails = {
  refund_percentage: '50%',
  cancel_charge_multiplier: 0.5,
  cancellation_policy: { name: 'Flexible' },
}

/**
 * Both contracts carry the booking's id as `control_id`; the first holds payment and payout, the
 * second the rental. The rental's amounts are keyed by user id, so guest and host each find the
 * rent under their own.
 */
export function contractsOf(booking: Booking) {
  const { id, guestId, listing, attendees, activity, secondPaymentIn } = booking
  const { schedule, dts_start, rent, fee, total, payout } = terms(booking)
  // Spreading undefined or 0 adds nothing, so the split payment fields appear just when a second
  // payment is due in one or more days. The date counts from the time of this call: 7 means a week
  // from now.
  return [
    {
      type: 'MASTER',
      control_id: id,
      host_sso_id: listing.ownerId,
      invoice_id: `INV-${id}`,
      ...(secondPaymentIn && {
        split_payment_checkout: true,
        split_payment_charge_date: addDays(new Date(), secondPaymentIn).toISOString(),
      }),
      calculations: {
        guest: { payment: total, fee, fee_percent: FEE_PERCENT / 100 },
        host: { payout, fee, fee_percent: FEE_PERCENT / 100 },
      },
    },
    {
      type: 'SPACE_RENTAL',
      control_id: id,
      primary_amount: { [guestId]: rent, [listing.ownerId]: rent },
      amount: { [guestId]: rent, [listing.ownerId]: rent },
      meta: {
        booking: {
          schedule,
          dts_start,
          start: { timezone: zoneOf(listing) },
          subtotal_amount: rent,
          duration: booking.hours,
          number_of_guests: attendees,
          tags: { activity },
          cancellation_policy: { id: 'flexible' },
        },
        listing: { country: listing.metro.country },
        cancel_details: cancelDetails,
      },
    },
  ]
}

/** A booking as one of its two sides sees it. */
export function bookingBundle(state: ServerState, booking: Booking, userId: string) {
  const { id, guestId, listing, messages, invitation } = booking
  const { schedule, dts_start, dts_end, rent, total, payout } = terms(booking)
  // Anyone but the host is given the guest's view, so callers must have checked that the user
  // belongs to the booking.
  const isHost = userId === listing.ownerId
  const isPending = waiting.includes(booking.state)
  const otherId = isHost ? guestId : listing.ownerId
  const other = {
    ...person(state, otherId),
    sso_id: otherId,
    // Numbers are exchanged once a booking is confirmed.
    ...(booking.state === 'ACTIVE' && { phone: state.profiles.get(otherId)?.phone_formatted }),
  }
  // `is_read` considers just the messages to this user and is true without messages. In
  // `pending_contracts`, fields that `pending` lacks keep their present values. `toReversed`
  // returns a copy, so the stored messages keep the order that `at(-1)` relies on.
  return {
    dts_start,
    dts_end,
    dts_last_msg: messages.at(-1)?.created,
    is_read: messages.every(({ is_read, to }) => is_read || to.sso_id !== userId),
    can_guest_update: booking.state === 'ACTIVE',
    can_host_update: booking.state === 'ACTIVE',
    contracts: contractsOf(booking),
    ...(isPending && { pending_contracts: contractsOf({ ...booking, ...booking.pending }) }),
    thread: {
      thread_id: `thread-${id}`,
      stream_channel_id: booking.channelId ?? null,
      msgs: messages.toReversed(),
    },
    details: {
      booking_id: id,
      pid: `pid-${id}`,
      obj_state: booking.state,
      view_as: isHost ? 'HOST' : 'GUEST',
      cancelled_by: booking.state === 'CANCELLED' ? (booking.cancelledBy ?? 'HOST') : null,
      ...(isPending && { expires_in: expiry }),
      is_instant_booking: booking.isInstant ?? false,
      schedule,
      timezone: zoneOf(listing),
      attendees: booking.attendees,
      alcohol_consumed: false,
      tags: { activity: booking.activity },
      metro: listing.metro.title,
      stream_channel_id: booking.channelId ?? null,
      stream_enabled: Boolean(booking.channelId),
      listing: {
        listing_id: listing.id,
        title: listing.title,
        cover_img_id: listing.pictures[0],
        use_type: listing.kind.uses[0],
        country: listing.metro.country,
        prices: [{ currency: listing.currency, value: listing.hourly }],
        ...houseOf(listing),
      },
      space: space(booking),
      // Nobody is told of themselves.
      ...(isHost ? { guest: other } : { host: other }),
      list_price: { total: rent, duration: booking.hours },
      calculations: { guest: { payment: total }, host: { payout } },
      payout: { total: payout, currency: listing.currency },
      ...(invitation && { public_fields: invitation }),
    },
  }
}

/** A booking as an invitation shows it. */
export function publicBooking(state: ServerState, booking: Booking) {
  const { id, listing } = booking
  // `terms` also returns the amounts; they are left out, so an invitation shows no prices.
  const { schedule, dts_start, dts_end } = terms(booking)
  const { lat, lon } = listing.location
  return {
    _id: id,
    pid: `pid-${id}`,
    booking_id: id,
    obj_state: booking.state,
    listing_id: listing.id,
    listing: {
      _id: listing.id,
      title: listing.title,
      images: listing.pictures.map((external_id) => ({ external_id })),
      latitude: lat,
      longitude: lon,
      ...houseOf(listing),
    },
    guest: person(state, booking.guestId),
    host: person(state, listing.ownerId),
    public_fields: booking.invitation,
    schedule,
    start: { timezone: zoneOf(listing) },
    end: { timezone: zoneOf(listing) },
    space: { ...space(booking), loc: { lat, lon } },
    dts_start,
    dts_end,
  }
}
