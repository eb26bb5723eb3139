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

  /** A review belongs to the booking whose id ends its own. */
  const bookingOf = (reviewId: string) =>
    state.bookings.find(({ id }) => reviewId === `review-${id}`)

  app.put('/v1/reviews/:id', async (c) => {
    const booking = bookingOf(c.req.param('id'))
    if (!booking || signedInId(c, state) !== booking.guestId) return noSession(c)
    const { stars, review_text } = await c.req.json()
    if (!stars || !review_text) return c.json({ message: 'The review is not complete' }, 400)
    booking.needsReview = false
    return c.json({ status: 'saved' })
  })
  app.put('/v1/reviews/:id/skip', (c) => {
    const booking = bookingOf(c.req.param('id'))
    if (!booking || signedInId(c, state) !== booking.guestId) return noSession(c)
    booking.needsReview = false
    return c.json({ status: 'skipped' })
  })
  return app
}
