/*
 * Answers requests about single listings: the record, the menu picture, the reviews and price
 * estimates. Each route finds the seeded listing by id, and all but the review route pass it
 * through `editedListing` or `currentListing` before using it. Reviews are put together on each
 * request from those kept in `state` and seeded ones. Reading a record can also write, as a
 * tracked view goes into the user's history.
 */
import { subDays } from 'date-fns'
import { Hono } from 'hono'
import { array, string } from 'app/basics/schema'
import { currentListing, writtenReviews } from '../currentListing'
import { editedListing } from '../editedListing'
import { publicRoute, optionalUser } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { listingPrice } from '../responses/listingPrice'
import { avatarId } from '../responses/people'
import { translateListing } from '../responses/translateListing'
import { strippedObject } from '../schemas'
import { listings, retiredListing, type Listing } from '../seed/listings'
import { drawMenu } from '../seed/menu'
import { reviewOf } from '../seed/reviews'
import type { ServerState } from '../state'

/**
 * The retired listing isn't part of `listings`, so it is added here for its id to be found too.
 */
const findListing = (listingId: string) =>
  [...listings, retiredListing].find(({ id }) => id === listingId)

export function listingRoutes(state: ServerState) {
  const app = new Hono()

  /** Newest first: reviews written since the start, then the seeded ones. */
  function reviewsOf(listing: Listing) {
    const written = writtenReviews(state, listing.id)
    // `listing.reviews` is a count, and each position below it yields one review. Seeded reviews
    // have an age in days, so their dates move along with the current day.
    const older = Array.from({ length: listing.reviews }, (_, position) => {
      const { daysAgo, ...review } = reviewOf(listing, position)
      return { ...review, date_modified: subDays(new Date(), daysAgo).toISOString() }
    })
    const newer = written.map(({ guestId, stars, text, date }) => {
      // Without a profile, the first name and profession are undefined and the last initial is
      // empty. Of the last name, only the first letter goes out.
      const { first_name: first, last_name = '', profession } = state.profiles.get(guestId) ?? {}
      const avatar_id = avatarId(state.profiles.get(guestId))
      const name = { first, last: last_name.slice(0, 1) }
      return {
        guest: { name, profession, avatar_id },
        stars,
        review_text: text,
        date_modified: date,
      }
    })
    // Ids count down from the total, so a new review at the front leaves the older ids unchanged:
    // three reviews end in 3, 2, 1, and a fourth gets 4.
    return [...newer, ...older].map((review, position, all) => ({
      _id: `review-${listing.id}-${all.length - position}`,
      would_you_book_again: review.stars > 3,
      ...review,
    }))
  }

  app.get('/v2/spaces-v2/listings/:id', optionalUser, (c) => {
    const listing = findListing(c.req.param('id'))
    if (!listing) return c.json({ message: 'No such listing' }, 404)
    const viewer = c.req.query('track_view') === 'true' && c.var.userId
    if (viewer) {
      const { id } = listing
      // Drops an earlier view of this listing, so that it appears once, at the front. Events
      // without an entity, such as searches, stay.
      const others = (state.history.get(viewer) ?? []).filter(({ entity }) => entity?.id !== id)
      const timestamp = new Date().toISOString()
      state.history.set(viewer, [{ name: 'viewed-listing', timestamp, entity: { id } }, ...others])
    }
    const record = translateListing(
      editedListing(state, listing, c.var.userId),
      c.req.query('locale'),
    )
    // Built on the address of the request, so the link is absolute. The route below removes `.png`
    // again to get the id.
    const menu_url = new URL(`/menus/${listing.id}.png`, c.req.url).href
    return c.json({
      ...record,
      ...(record.full_service && { full_service: { ...record.full_service, menu_url } }),
    })
  })

  app.get('/menus/:file', publicRoute, async (c) => {
    const listing = findListing(c.req.param('file').replace('.png', ''))
    if (!listing) return throwHttpError(404, 'No such space')
    const picture = await drawMenu(currentListing(state, listing).title)
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/png' })
  })

  app.get('/v1/reviews/space/:spaceId', publicRoute, (c) => {
    const listing = findListing(c.req.param('spaceId').replace('space-', ''))
    const { offset = '0', limit = '25' } = c.req.query()
    const from = Number(offset)
    // Offset 25 with limit 25 returns positions 25 to 49. An unknown space gives an empty list,
    // not an error.
    return c.json(listing ? reviewsOf(listing).slice(from, from + Number(limit)) : [])
  })

  app.post('/v1/contracts/prices/estimate', publicRoute, async (c) => {
    const { listing_ids } = await readBody(c, strippedObject({ listing_ids: array(string(), []) }))
    // Unknown ids become empty lists, which `flatMap` drops, so they are missing from the answer.
    const found = listing_ids.flatMap((id) => findListing(id) ?? [])
    // No range is passed, so the totals are those of each listing's shortest booking.
    return c.json(
      Object.fromEntries(
        found.map((item) => [item.id, listingPrice(currentListing(state, item), [], true)]),
      ),
    )
  })

  return app
}
