import { addHours } from 'date-fns'
import { Hono, type Context } from 'hono'
import { zoneOf } from '../answers/bookingContracts'
import { listingSummary } from '../answers/listingSummary'
import { personOf } from '../answers/people'
import { reviewsOf } from '../owedReviews'
import { currentListing } from '../currentListing'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

/** From then on a host has to write the review before anything else. */
const MOST_SKIPS = 3

export function reviewRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/reviews/user/:id/current', (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('id')) return noSession(c)
    return c.json(
      reviewsOf(state, userId).map(({ booking, side, review }) => {
        const { id, guestId, listing, activity, start, hours } = booking
        const startText = new Date(+start).toISOString()
        const timezone = zoneOf(listing)
        return {
          _id: `review-${id}-${side}`,
          booking_id: id,
          reviewer_type: side.toLowerCase(),
          allowed_to_skip: review.timesSkipped < MOST_SKIPS,
          times_skipped: review.timesSkipped,
          host_id: listing.ownerId,
          guest_id: guestId,
          host: personOf(state, listing.ownerId),
          guest: personOf(state, guestId),
          space_id: `space-${listing.id}`,
          use_type: listing.kind.uses[0],
          normalized_activity_type: activity,
          listing: {
            ...listingSummary(currentListing(state, listing)),
            page_title: currentListing(state, listing).title,
          },
          booking: {
            dts_start: startText,
            start: { timestamp: startText, timezone },
            end: { timestamp: addHours(+start, hours).toISOString(), timezone },
          },
        }
      }),
    )
  })

  function findOwn(c: Context) {
    const userId = signedInId(c, state)
    return reviewsOf(state, userId ?? '').find(
      ({ booking, side }) => c.req.param('id') === `review-${booking.id}-${side}`,
    )
  }

  app.put('/v1/reviews/:id', async (c) => {
    const found = findOwn(c)
    if (!found) return noSession(c)
    const { stars, review_text } = await c.req.json()
    if (!stars || !review_text) return c.json({ message: 'The review is not complete' }, 400)
    const { id: bookingId, guestId, listing, owedReviews } = found.booking
    delete owedReviews?.[found.side]
    if (found.side === 'GUEST') {
      const date = new Date().toISOString()
      const review = { bookingId, listingId: listing.id, guestId, stars, text: review_text, date }
      state.reviews.unshift(review)
    }
    return c.json({ status: 'saved' })
  })

  app.put('/v1/reviews/:id/skip', (c) => {
    const found = findOwn(c)
    if (!found) return noSession(c)
    const { review } = found
    if (review.timesSkipped >= MOST_SKIPS) {
      return c.json({ message: 'This review has been put off too often' }, 409)
    }
    review.timesSkipped++
    review.isPutOff = true
    return c.json({ status: 'skipped' })
  })
  return app
}
