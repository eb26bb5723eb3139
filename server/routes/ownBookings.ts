import { format } from 'date-fns'
import { Hono } from 'hono'
import { currentListing } from '../currentListing'
import { signedIn } from '../guards'
import { daysOf } from '../responses/bookingContracts'
import { listingSummary } from '../responses/listingSummary'
import { avatarId } from '../responses/people'
import type { ServerState } from '../state'

/** The bookings of a user, in one plain list. */
export function ownBookingRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v2/bookings', signedIn, (c) => {
    const { userId } = c.var
    const { limit = '20', obj_state, starts_after = '', upcoming } = c.req.query()
    const found = state.bookings
      .filter(({ guestId, listing }) => guestId === userId || listing.ownerId === userId)
      .filter(
        (booking) => booking.state === obj_state || (!obj_state && booking.state !== 'NO_AUTH'),
      )
      .filter(({ start }) => format(start, 'yyyy-MM-dd') >= starts_after)
      .filter((one) => upcoming !== 'true' || new Date(daysOf(one).dts_end) > new Date())
      .sort((a, b) => +a.start - +b.start)
    const objects = found.slice(0, Number(limit)).map((booking) => {
      const { id, guestId, listing, activity, invitation, channelId } = booking
      const host = state.profiles.get(listing.ownerId)
      const { dts_start, dts_end } = daysOf(booking)
      const timezone = { id: listing.metro.timezone }
      return {
        _id: id,
        type: 'BOOKING',
        obj_state: booking.state,
        host_id: listing.ownerId,
        guest_id: guestId,
        space_id: `space-${listing.id}`,
        listing_id: listing.id,
        start: { timestamp: dts_start, timezone },
        end: { timestamp: dts_end, timezone },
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
