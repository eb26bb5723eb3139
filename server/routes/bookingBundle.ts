import { addHours } from 'date-fns'
import { FEE_PERCENT, priceBooking } from '../pricing'
import { TIME_ZONE, type Booking } from '../seed/bookings'
import type { ServerState } from '../state'
import { avatarId } from './profiles'

const moment = (date: Date) => ({
  date: { y: date.getFullYear(), m: date.getMonth() + 1, d: date.getDate() },
  time: { h: date.getHours(), m: date.getMinutes() },
})

const timezone = { id: TIME_ZONE, name: 'Pacific Time' }

function person(state: ServerState, id: string) {
  const profile = state.profiles.get(id)
  return {
    name: { first: profile?.first_name, last: profile?.last_name },
    avatar_id: avatarId(profile),
    profession: profile?.profession,
    organization: profile?.organization,
  }
}

function terms({ listing, start, hours, attendees }: Booking) {
  const end = addHours(start, hours)
  const price = priceBooking(listing, { hours, guests: attendees })
  return {
    schedule: [{ start: moment(start), end: moment(end) }],
    dts_start: new Date(+start).toISOString(),
    dts_end: new Date(+end).toISOString(),
    rent: price.subtotal,
    fee: price.fee,
    total: price.payment,
    payout: price.payout,
  }
}

const space = ({ listing }: Booking) => ({
  space_id: `space-${listing.id}`,
  address: `${Number(listing.id) % 900} Folsom Street, ${listing.metro.title}`,
  latitude: listing.location.lat,
  longitude: listing.location.lon,
  getting_there: 'Ring the lower bell; the lift is on the left.',
  wifi_instructions: 'The password is on the board in the kitchen.',
})

function contracts(booking: Booking) {
  const { id, guestId, listing, attendees, activity } = booking
  const { schedule, dts_start, rent, fee, total, payout } = terms(booking)
  return [
    {
      type: 'MASTER',
      control_id: id,
      host_sso_id: listing.ownerId,
      invoice_id: `INV-${id}`,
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
          start: { timezone },
          subtotal_amount: rent,
          duration: booking.hours,
          number_of_guests: attendees,
          tags: { activity },
          cancellation_policy: { id: 'flexible' },
        },
      },
    },
  ]
}

/** A booking as one of its two sides sees it. */
export function bookingBundle(state: ServerState, booking: Booking, userId: string) {
  const { id, guestId, listing, messages, invitation } = booking
  const { schedule, dts_start, dts_end, rent, total, payout } = terms(booking)
  const isHost = userId === listing.ownerId
  const isPending = booking.state === 'REQUESTED'
  return {
    dts_start,
    dts_end,
    dts_last_msg: messages.at(-1)?.created,
    is_read: messages.every(({ is_read, to }) => is_read || to.sso_id !== userId),
    can_guest_update: booking.state === 'ACTIVE',
    can_host_update: booking.state === 'ACTIVE',
    contracts: contracts(booking),
    ...(isPending && { pending_contracts: contracts(booking) }),
    thread: { thread_id: `thread-${id}`, stream_channel_id: null, msgs: messages.toReversed() },
    details: {
      booking_id: id,
      pid: id,
      obj_state: booking.state,
      view_as: isHost ? 'HOST' : 'GUEST',
      cancelled_by: booking.state === 'CANCELLED' ? 'HOST' : null,
      ...(isPending && { expires_in: { value: 20, unit: 'h', display_string: '20 hours' } }),
      is_instant_booking: false,
      schedule,
      timezone,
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
        parking_info: { is_available: true },
      },
      space: space(booking),
      // Only the host learns the id of the guest.
      guest: { ...person(state, guestId), ...(isHost && { sso_id: guestId }) },
      host: { ...person(state, listing.ownerId), sso_id: listing.ownerId },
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
      parking_info: { is_available: true },
      rules: 'Please take your shoes off on the wooden floor.',
    },
    guest: person(state, booking.guestId),
    host: person(state, listing.ownerId),
    public_fields: booking.invitation,
    schedule,
    start: { timezone },
    end: { timezone },
    space: { ...space(booking), loc: { lat, lon } },
    dts_start,
    dts_end,
  }
}
