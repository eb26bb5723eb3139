/*
 * Shapes a booking for the people who look at it. `bookingBundle` serves its two sides and depends
 * on who asks: it picks the view, the other person and how much of the location to show.
 * `publicBooking` serves invitations with a smaller selection, without contracts or messages. Both
 * share the helpers for house details and location, where confirmation decides about the street.
 */
import { differenceInHours } from 'date-fns'
import { roundToCents, priceOf } from '../bookingPrice'
import { accessOf, editedListing } from '../editedListing'
import { changedBooking } from '../payments'
import { deadlineOf, hasPendingRequest } from '../scheduledJobs'
import { findUseType } from '../seed/activities'
import type { Booking } from '../seed/bookings'
import type { ServerState } from '../state'
import { isConfirmed } from '../takenTimes'
import { contractsOf, daysOf, zoneOf } from './bookingContracts'
import { personOf, publicPersonOf } from './people'

/** House rules, parking and the like. Invited people see them, too. */
function houseDetailsOf(state: ServerState, { listing }: Booking) {
  // The fields are picked by name because the result also goes into invitations. A field added to
  // the listing stays out until it is named here.
  const { title, parking_info, rules, min_age, production_details, surveillance_info } =
    editedListing(state, listing)
  return { title, parking_info, rules, min_age, production_details, surveillance_info }
}

/** The location of the space, and how to get in. Guests see the street and the directions only after confirmation. */
function spaceOf(state: ServerState, booking: Booking, isHost = false) {
  const { listing } = booking
  // `isHost` is false unless passed, so an invitation follows the same rule as a guest: no street
  // before confirmation.
  const canSeeAddress = isHost || isConfirmed(booking)
  const place = canSeeAddress ? listing.street : listing.neighbourhood
  // `filter` drops a missing place, so that the address is then just the metro, without a leading
  // comma. Before confirmation the last spread receives false and adds nothing.
  return {
    space_id: `space-${listing.id}`,
    address: [place, listing.metro.title].filter(Boolean).join(', '),
    latitude: listing.location.lat,
    longitude: listing.location.lon,
    ...(canSeeAddress && accessOf(state, listing)),
  }
}

function expiryOf(booking: Booking) {
  // `differenceInHours` cuts off fractions, so 5 hours 50 minutes show as 5. The lower bound of 1
  // covers the last hour and a deadline that has just passed.
  const value = Math.max(differenceInHours(deadlineOf(booking), new Date()), 1)
  return { value, unit: 'h', display_string: value === 1 ? '1 hour' : `${value} hours` }
}

/** A space may have several uses. The booked activity decides which one a booking is for. */
export const getUseType = ({ activity, listing }: Booking) =>
  findUseType(activity) ?? listing.kind.uses[0]

/** A booking as its guest or its host sees it. */
export function bookingBundle(state: ServerState, booking: Booking, userId: string) {
  // `userId` must be one of the two sides. Anyone but the owner of the listing gets the guest's
  // view.
  const { id, guestId, listing, messages, invitation } = booking
  const { schedule, dts_start, dts_end } = daysOf(booking)
  const { subtotal, discount, total, payout } = priceOf(booking)
  const isHost = userId === listing.ownerId
  // Controls both the pending contracts and the expiry below, so that they appear together or not
  // at all.
  const isPending = hasPendingRequest(booking)
  const otherId = isHost ? guestId : listing.ownerId
  const other = {
    ...personOf(state, otherId),
    sso_id: otherId,
    // Phone numbers are visible once a booking is confirmed.
    ...(isConfirmed(booking) && { phone: state.profiles.get(otherId)?.phone_formatted }),
  }
  // Messages are stored oldest first: the last one dates the thread, and a reversed copy shows the
  // newest on top. Only unread messages to this user make the booking unread, so one without
  // messages counts as read. The pending contracts are those of the booking as if the change were
  // accepted, with the present booking passed along for the difference. A cancelled booking that
  // doesn't say who cancelled it counts as cancelled by the host.
  return {
    dts_start,
    dts_end,
    dts_last_msg: messages.at(-1)?.created,
    is_read: messages.every(({ is_read, to }) => is_read || to.sso_id !== userId),
    can_guest_update: booking.state === 'ACTIVE',
    can_host_update: booking.state === 'ACTIVE',
    contracts: contractsOf(booking),
    ...(isPending && {
      pending_contracts: contractsOf(
        changedBooking(booking, booking.pending, booking.pendingPayment),
        booking,
      ),
    }),
    thread: {
      thread_id: `thread-${id}`,
      stream_channel_id: booking.channelId ?? null,
      msgs: messages.toReversed(),
    },
    details: {
      booking_id: id,
      pid: pidOf(booking),
      obj_state: booking.state,
      view_as: isHost ? 'HOST' : 'GUEST',
      cancelled_by: booking.state === 'CANCELLED' ? (booking.cancelledBy ?? 'HOST') : null,
      ...(isPending && { expires_in: expiryOf(booking) }),
      is_instant_booking: booking.isInstant ?? false,
      schedule,
      timezone: zoneOf(listing),
      attendees: booking.attendees,
      alcohol_consumed: booking.hasAlcohol ?? false,
      tags: { activity: booking.activity },
      metro: listing.metro.title,
      stream_channel_id: booking.channelId ?? null,
      stream_enabled: Boolean(booking.channelId),
      listing: {
        listing_id: listing.id,
        cover_img_id: listing.pictures[0],
        use_type: getUseType(booking),
        country: listing.metro.country,
        prices: [{ currency: listing.currency, value: listing.hourly }],
        attendee_pricing: {
          obj_state: listing.tiers.length ? 'ACTIVATED' : 'DEACTIVATED',
          tiers: listing.tiers,
        },
        ...houseDetailsOf(state, booking),
      },
      space: spaceOf(state, booking, isHost),
      // Only the other side is included.
      ...(isHost ? { guest: other } : { host: other }),
      list_price: { total: roundToCents(subtotal - discount), duration: booking.hours },
      calculations: { guest: { payment: total }, host: { payout } },
      payout: { total: payout, currency: listing.currency },
      ...(invitation && { public_fields: invitation }),
    },
  }
}

/** The public id. Unlike `id`, it can't be guessed. */
export const pidOf = ({ code }: Booking) => `pid-${code}`

/** A booking as an invitation shows it. */
export function publicBooking(state: ServerState, booking: Booking) {
  // Takes no user, since everyone with the invitation sees the same. Both `_id` and `pid` hold the
  // public id, while `booking_id` is the internal one.
  const { id, listing } = booking
  const { schedule, dts_start, dts_end } = daysOf(booking)
  const { lat, lon } = listing.location
  return {
    _id: pidOf(booking),
    pid: pidOf(booking),
    booking_id: id,
    obj_state: booking.state,
    listing_id: listing.id,
    listing: {
      _id: listing.id,
      images: listing.pictures.map((external_id) => ({ external_id })),
      latitude: lat,
      longitude: lon,
      ...houseDetailsOf(state, booking),
    },
    guest: { sso_id: booking.guestId, ...publicPersonOf(state, booking.guestId) },
    host: publicPersonOf(state, listing.ownerId),
    public_fields: booking.invitation,
    guest_reason: booking.cancelReason,
    schedule,
    start: { timezone: zoneOf(listing) },
    end: { timezone: zoneOf(listing) },
    space: { ...spaceOf(state, booking), loc: { lat, lon } },
    dts_start,
    dts_end,
  }
}
