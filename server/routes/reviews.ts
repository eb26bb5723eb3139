import { addHours } from 'date-fns'
import { Hono } from 'hono'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { listingSummary } from './listingSummary'

/** The past bookings that the user still has to review before the next one. */
export const bookingsToReview = (state: ServerState, userId: string) =>
  state.bookings.filter(({ guestId, needsReview }) => guestId === userId && needsReview)

export function reviewRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/reviews/user/:id/current', (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('id')) return noSession(c)
    return c.json(
      bookingsToReview(state, userId).map(({ id, guestId, listing, activity, start, hours }) => ({
        _id: `review-${id}`,
        booking_id: id,
        host_id: listing.ownerId,
        guest_id: guestId,
        space_id: `space-${listing.id}`,
        normalized_activity_type: activity,
        listing: listingSummary(listing),
        booking: {
          start: { timestamp: new Date(+start).toISOString() },
          end: { timestamp: addHours(+start, hours).toISOString() },
        },
      })),
    )
  })

  return app
}
