import { Hono } from 'hono'
import { listingSummary } from '../answers/listingSummary'
import { searchHit } from '../answers/searchHit'
import { createCard } from '../cards'
import { currentListings } from '../currentListing'
import { accessOf, editedSpace } from '../editedListing'
import { noSession, signedInId, signedInProfile } from '../session'
import type { ServerState } from '../state'

/** The code that confirms every e-mail address and phone number. */
const CODE = '1234'

export const listingsOf = (state: ServerState, ownerId: string) =>
  currentListings(state).filter((listing) => listing.ownerId === ownerId)

/** What belongs to a user beside the profile: cards, spaces, confirmations, one-time questions. */
export function accountRoutes(state: ServerState) {
  const app = new Hono()
  const cardsOf = (id: string) => state.cards.get(id) ?? []

  app.get('/v2/payments/users/me/cards', (c) => {
    const id = signedInId(c, state)
    return id ? c.json({ data: cardsOf(id) }) : noSession(c)
  })
  app.post('/v2/payments/users/me/cards/:token', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    // The last digits of a test card tell what becomes of it. Month and year stand before them.
    const token = c.req.param('token')
    const last4 = token.slice(-4)
    const [, month, year] = /-(\d\d)(\d\d)-/.exec(token) ?? []
    const validUntil = month
      ? { exp_month: Number(month), exp_year: 2000 + Number(year) }
      : undefined
    if (last4 === '0002') {
      return c.json({ error: { code: 'card_declined', decline_code: 'generic_decline' } }, 402)
    }
    const saved = cardsOf(id)
    const added = createCard(`card-${id}-${saved.length + 1}-${last4}`, last4, validUntil)
    state.cards.set(id, [...saved, added])
    const asksIssuer = last4 === '3155'
    return c.json({
      ...added,
      client_action_required: asksIssuer,
      ...(asksIssuer && { client_action_client_secret: `secret-${added.id}` }),
    })
  })

  app.get('/v1/spaces/owner/:id', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const spaces = listingsOf(state, c.req.param('id')).map((listing) => ({
      ...editedSpace(state, listing),
      ...(listing.ownerId === userId && accessOf(state, listing)),
      images: listing.pictures.slice(0, 1).map((picture) => ({
        sort_order: 1,
        url: new URL(`/image/upload/w_120,h_120/${picture}.jpg`, c.req.url).href,
      })),
    }))
    return c.json({ spaces })
  })
  app.get('/v1/listings/owner/:id', (c) => {
    if (!signedInId(c, state)) return noSession(c)
    const own = listingsOf(state, c.req.param('id')).map((listing) => {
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

  app.get('/v1/profiles/me/:method/verify', (c) =>
    signedInId(c, state) ? c.json({ status: 'sent' }) : noSession(c),
  )
  app.put('/v1/profiles/me/:method/verify', async (c) => {
    const own = signedInProfile(c, state)
    if (!own) return noSession(c)
    const method = c.req.param('method') === 'phone' ? 'phone' : 'email'
    const body = await c.req.json()
    if (body[`${method}_verification_code`] !== CODE) return c.json({ error: 'Wrong code' }, 400)
    own[`${method}_verified`] = true
    return c.json({ status: 'verified' })
  })

  // Everybody has friends to tell.
  app.get('/v1/entitlements', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    const actions = [{ type: 'GUEST_REFERRAL_DISCOUNT', value: 50 }]
    return c.json({ entitlements: [{ external_id: `referral-${id}`, actions }] })
  })

  app.get('/v1/profiles/me/experience/', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    const name = c.req.query('name')
    const change_log = name === 'terms' && state.pendingTerms.get(id)
    const isNoticeDue = name === 'new-inbox' && state.usersWithInboxNotice.has(id)
    const terms = change_log ? [{ _id: 'terms', metadata: { change_log } }] : []
    return c.json({ data: isNoticeDue ? [{ _id: name }] : terms })
  })
  app.put('/v1/profiles/me/experience/:id', (c) => {
    const id = signedInId(c, state)
    if (!id) return noSession(c)
    if (c.req.param('id') === 'terms') state.pendingTerms.delete(id)
    if (c.req.param('id') === 'new-inbox') state.usersWithInboxNotice.delete(id)
    return c.json({ status: 'saved' })
  })

  app.put('/v1/profiles/:id/delete-request', (c) =>
    signedInId(c, state) ? c.json({ status: 'requested' }) : noSession(c),
  )
  return app
}
