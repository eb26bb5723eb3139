/*
 * Serves the data of an account that lies outside the profile's own routes, reading and changing
 * the shared server state. Guards put the user's id into `c.var.userId`, and the handlers use it
 * as the key for cards, notices and profiles. Both owner routes start from `listingsOf` but shape
 * the listings differently: one for editing spaces, the other for public display.
 */
import { Hono } from 'hono'
import { string } from 'app/basics/schema'
import { createCard } from '../cards'
import { currentListings } from '../currentListing'
import { accessOf, editedSpace } from '../editedListing'
import { publicRoute, sameUser, signedIn } from '../guards'
import { readBody } from '../readBody'
import { REFERRAL_CREDIT } from '../referrals'
import { listingSummary } from '../responses/listingSummary'
import { searchHit } from '../responses/searchHit'
import { strippedObject } from '../schemas'
import type { ServerState } from '../state'

/** The code that confirms every e-mail address and phone number. */
const CODE = '1234'

/**
 * Filters the current listings on each call, so the result follows changes in the state.
 */
export const listingsOf = (state: ServerState, ownerId: string) =>
  currentListings(state).filter((listing) => listing.ownerId === ownerId)

/** User data outside the profile: cards, spaces, verification codes, one-time notices. */
export function accountRoutes(state: ServerState) {
  const app = new Hono()
  // For a user without cards this returns a new array that is not in the map, so adding to it
  // would store nothing.
  const cardsOf = (id: string) => state.cards.get(id) ?? []

  app.get('/v2/payments/users/me/cards', signedIn, (c) => c.json({ data: cardsOf(c.var.userId) }))
  app.post('/v2/payments/users/me/cards/:token', signedIn, (c) => {
    const id = c.var.userId
    // The token of a test card holds the expiry date ("-MMYY-"), and ends with the digits that decide the outcome.
    const token = c.req.param('token')
    // These digits choose the outcome: 0002 is declined, 3155 asks for authentication, and others
    // are simply saved.
    const last4 = token.slice(-4)
    // A token with "-1230-" gives month 12 and year 30, hence 12 and 2030 below. Without such a
    // part both are undefined, and the card is created without an expiry date of its own.
    const [, month, year] = /-(\d\d)(\d\d)-/.exec(token) ?? []
    const validUntil = month
      ? { exp_month: Number(month), exp_year: 2000 + Number(year) }
      : undefined
    // Answered before anything is stored, so a declined card never reaches the list.
    if (last4 === '0002') {
      return c.json({ error: { code: 'card_declined', decline_code: 'generic_decline' } }, 402)
    }
    const saved = cardsOf(id)
    // The position in the list is part of the id, so adding the same test card twice gives two
    // different ids.
    const added = createCard(`card-${id}-${saved.length + 1}-${last4}`, last4, validUntil)
    // Stores a new array instead of pushing, which also works for the first card.
    state.cards.set(id, [...saved, added])
    // Such a card is already saved at this point. The response only tells the client that one more
    // step is due.
    const needsAuthentication = last4 === '3155'
    return c.json({
      ...added,
      client_action_required: needsAuthentication,
      ...(needsAuthentication && { client_action_client_secret: `secret-${added.id}` }),
    })
  })

  // Later spreads win here: access fields replace those of the edited space, and the single
  // thumbnail replaces its images.
  app.get('/v1/spaces/owner/:userId', sameUser, (c) => {
    const spaces = listingsOf(state, c.var.userId).map((listing) => ({
      ...editedSpace(state, listing),
      ...accessOf(state, listing),
      images: listing.pictures.slice(0, 1).map((picture) => ({
        sort_order: 1,
        url: new URL(`/image/upload/w_120,h_120/${picture}.jpg`, c.req.url).href,
      })),
    }))
    return c.json({ spaces })
  })
  app.get('/v1/listings/owner/:id', publicRoute, (c) => {
    const own = listingsOf(state, c.req.param('id')).map((listing) => {
      // The images are taken out of the summary because each gets its URLs below. Resolving the
      // paths against the request's URL makes them absolute on the host that the client called.
      const { images, ...summary } = listingSummary(listing)
      return {
        ...searchHit(listing),
        ...summary,
        status: 'ACTIVATED',
        use_type: listing.kind.uses[0],
        parentSpaceId: `space-${listing.id}`,
        images: images.map((image) => ({
          ...image,
          url: new URL(`/image/upload/${image.external_id}.jpg`, c.req.url).href,
          urlSmall: new URL(`/image/upload/w_120,h_120/${image.external_id}.jpg`, c.req.url).href,
        })),
      }
    })
    return c.json({ listings: own })
  })

  // The pattern admits only these two methods, which is what the type cast in the handler below
  // relies on.
  const verify = '/v1/profiles/me/:method{email|phone}/verify'
  app.get(verify, signedIn, (c) => c.json({ status: 'sent' }))
  app.put(verify, signedIn, async (c) => {
    const method = c.req.param('method') as 'email' | 'phone'
    // The name of the field depends on the method, for example `email_verification_code`. The
    // check below therefore looks through the values instead of naming the field.
    const body = await readBody(c, strippedObject({ [`${method}_verification_code`]: string('') }))
    if (!Object.values(body).includes(CODE)) return c.json({ error: 'Wrong code' }, 400)
    const own = state.profiles.get(c.var.userId)
    if (own) own[`${method}_verified`] = true
    return c.json({ status: 'verified' })
  })

  // Every user can refer friends.
  app.get('/v1/entitlements', signedIn, (c) => {
    const actions = [{ type: 'GUEST_REFERRAL_DISCOUNT', value: REFERRAL_CREDIT }]
    return c.json({ entitlements: [{ external_id: `referral-${c.var.userId}`, actions }] })
  })

  app.get('/v1/profiles/me/experience/', signedIn, (c) => {
    const id = c.var.userId
    const name = c.req.query('name')
    // For any other name this is false, and without pending terms it is undefined. Both lead to an
    // empty list.
    const change_log = name === 'terms' && state.pendingTerms.get(id)
    const isNoticeDue = name === 'new-inbox' && state.usersWithInboxNotice.has(id)
    const terms = change_log ? [{ _id: 'terms', metadata: { change_log } }] : []
    return c.json({ data: isNoticeDue ? [{ _id: name }] : terms })
  })
  // Confirms a notice. Reading one does not clear it, so it is reported again until this call.
  // Deleting an absent entry does nothing, so repeated calls are harmless.
  app.put('/v1/profiles/me/experience/:id', signedIn, (c) => {
    const id = c.var.userId
    if (c.req.param('id') === 'terms') state.pendingTerms.delete(id)
    if (c.req.param('id') === 'new-inbox') state.usersWithInboxNotice.delete(id)
    return c.json({ status: 'saved' })
  })

  app.put('/v1/profiles/:userId/delete-request', sameUser, (c) => c.json({ status: 'requested' }))
  return app
}
