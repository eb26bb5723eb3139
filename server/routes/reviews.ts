/*
 * Lists the reviews that a user still owes and lets the user write or skip one. The ids in the
 * list are made of the booking and the side, and `reviewer` builds them again to find the review
 * of a later request, so both places must use the same format. `reviewer` runs before the write
 * and skip handlers and hands them the booking, the side and the review. Writing removes the owed
 * entry from the booking, while skipping counts up on the entry itself.
 */
import { addHours } from 'date-fns'
import { Hono } from 'hono'
import { required, string } from 'app/basics/schema'
import { currentListing } from '../currentListing'
import { guard, requireUser, sameUser } from '../guards'
import { throwHttpError } from '../httpErrors'
import { owedReviewsOf } from '../owedReviews'
import { readBody } from '../readBody'
import { getUseType } from '../responses/bookingBundle'
import { zoneOf } from '../responses/bookingContracts'
import { listingSummary } from '../responses/listingSummary'
import { personOf } from '../responses/people'
import { enumOf, strippedObject } from '../schemas'
import type { ServerState } from '../state'

const writtenReview = strippedObject({
  stars: required(enumOf(1, 2, 3, 4, 5)),
  review_text: required(string()),
})

/** How often a user can skip a review before it is mandatory. */
const MAX_SKIPS = 3

export function reviewRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/reviews/user/:userId/current', sameUser, (c) =>
    c.json(
      owedReviewsOf(state, c.var.userId).map(({ booking, side, review }) => {
        const { id, guestId, listing, activity, start, hours } = booking
        // The text is in UTC, whatever zone `start` may carry; the zone of the listing is sent
        // beside it.
        const startText = new Date(+start).toISOString()
        const timezone = zoneOf(listing)
        return {
          _id: `review-${id}-${side}`,
          booking_id: id,
          reviewer_type: side.toLowerCase(),
          allowed_to_skip: review.timesSkipped < MAX_SKIPS,
          times_skipped: review.timesSkipped,
          host_id: listing.ownerId,
          guest_id: guestId,
          host: personOf(state, listing.ownerId),
          guest: personOf(state, guestId),
          space_id: `space-${listing.id}`,
          use_type: getUseType(booking),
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
    ),
  )

  /** The user who has to write the review. */
  const reviewer = guard('reviewer', (c) => {
    // Searches only what this user owes, so the id of a review that somebody else has to write
    // gets a 404.
    const own = owedReviewsOf(state, requireUser(c, state))
    const isNamed = ({ booking, side }: (typeof own)[number]) =>
      c.req.param('id') === `review-${booking.id}-${side}`
    return own.find(isNamed) ?? throwHttpError(404, 'No such review')
  })

  app.put('/v1/reviews/:id', reviewer, async (c) => {
    const { stars, review_text } = await readBody(c, writtenReview)
    const { booking, side } = c.var
    const { id: bookingId, guestId, listing, owedReviews } = booking
    // Removes the entry of this side only, so guest and host settle their reviews independently.
    delete owedReviews?.[side]
    // A guest's review is added to the stored reviews, newest first. For a host, removing the
    // entry is all that happens.
    if (side === 'GUEST') {
      const date = new Date().toISOString()
      const review = { bookingId, listingId: listing.id, guestId, stars, text: review_text, date }
      state.reviews.unshift(review)
    }
    return c.json({ status: 'saved' })
  })

  app.put('/v1/reviews/:id/skip', reviewer, (c) => {
    const { review } = c.var
    // With a limit of 3, skips succeed at counts 0, 1 and 2, and the fourth gets a 409.
    // `allowed_to_skip` in the list follows the same limit.
    if (review.timesSkipped >= MAX_SKIPS) {
      return c.json({ message: 'This review has been put off too often' }, 409)
    }
    review.timesSkipped++
    review.isSkipped = true
    return c.json({ status: 'skipped' })
  })
  return app
}
