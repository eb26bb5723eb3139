/*
 * Lists the bookings in which the signed-in user is the guest or owns the listing. `nextDayOf`
 * joins each booking with one of its days, and that day then decides the date filters, the order
 * and the times in the answer. Only after that is the list cut to `limit` and put into the shape
 * of the response.
 */
import { format } from 'date-fns'
import { Hono } from 'hono'
import { currentListing } from '../currentListing'
import { signedIn } from '../guards'
import { listingSummary } from '../responses/listingSummary'
import { avatarId } from '../responses/people'
import { scheduleOf, toZonedDate } from '../schedule'
import type { Booking } from '../seed/bookings'
import type { ServerState } from '../state'

/** The day of a booking that is next or has begun; its first day when all are over. */
function nextDayOf(booking: Booking) {
  const days = scheduleOf(booking).map(({ start, end }) => ({
    start: toZonedDate(start, booking.listing),
    end: toZonedDate(end, booking.listing),
  }))
  // Compares the end, not the start, so a day in progress still counts: at 12:00, a day from 10:00
  // to 14:00 is chosen before tomorrow's. `find` takes the first match, so this relies on
  // `scheduleOf` giving the days in order of time.
  return days.find(({ end }) => end > new Date()) ?? days[0]
}

/** The bookings of a user, in one plain list. Of several days, it has the next: the app shows its hours on that day. */
export function ownBookingRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v2/bookings', signedIn, (c) => {
    const { userId } = c.var
    // Query values are texts, hence the default `'20'` and the comparison with `'true'` below.
    // `starts_after` is compared as text too, which works because `yyyy-MM-dd` sorts by date.
    // Bookings in the state NO_AUTH are left out unless `obj_state` asks for them.
    const { limit = '20', obj_state, starts_after = '', upcoming } = c.req.query()
    const found = state.bookings
      .filter(({ guestId, listing }) => guestId === userId || listing.ownerId === userId)
      .filter(
        (booking) => booking.state === obj_state || (!obj_state && booking.state !== 'NO_AUTH'),
      )
      .map((booking) => ({ booking, ...nextDayOf(booking) }))
      .filter(({ start }) => format(start, 'yyyy-MM-dd') >= starts_after)
      .filter(({ end }) => upcoming !== 'true' || end > new Date())
      .sort((a, b) => +a.start - +b.start)
    // The cut comes after filtering and sorting, so a limit of 5 gives the 5 earliest matches.
    const objects = found.slice(0, Number(limit)).map(({ booking, start, end }) => {
      const { id, guestId, listing, activity, invitation, channelId } = booking
      // If the host has no profile, both names are undefined and JSON leaves them out.
      const host = state.profiles.get(listing.ownerId)
      const timezone = { id: listing.metro.timezone }
      return {
        _id: id,
        type: 'BOOKING',
        obj_state: booking.state,
        host_id: listing.ownerId,
        guest_id: guestId,
        space_id: `space-${listing.id}`,
        listing_id: listing.id,
        start: { timestamp: new Date(+start).toISOString(), timezone },
        end: { timestamp: new Date(+end).toISOString(), timezone },
        tags: { activity },
        public_fields: { guest_title: invitation?.guest_title ?? '' },
        listing: listingSummary(currentListing(state, listing)),
        host: {
          ssoid: listing.ownerId,
          name: { first: host?.first_name, last: host?.last_name },
          avatar_id: avatarId(host),
        },
        stream_channel_id: channelId,
      }
    })
    return c.json({ objects })
  })

  return app
}
