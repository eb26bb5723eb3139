/*
 * Lets the guest and the host of a booking read its thread and write to each other, marks messages
 * as read, counts threads with unread messages, and starts a conversation from an inquiry.
 * Messages live in the `messages` array of each booking in the shared state, so the handlers reach
 * them through a booking. The thread and send routes get theirs from the guard as `c.var.booking`,
 * while the update and count routes search the bookings for messages addressed to the signed-in
 * user.
 */
import { Hono } from 'hono'
import { required, string } from 'app/basics/schema'
import { contractItems } from '../contractItems'
import { createBooking } from '../conversation'
import { findListing } from '../currentListing'
import { guestOrHost, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { readRequestedTerms } from '../requestedTerms'
import { avatarId } from '../responses/people'
import { strippedObject } from '../schemas'
import { createMessage } from '../seed/bookings'
import type { ServerState } from '../state'

const inquiry = strippedObject({ items: contractItems })

/** Conversations outside the chat service, and inquiries, which start a conversation. */
export function messageRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/bundles/bookings-inbox/:id/thread', guestOrHost(), (c) => {
    const { id, messages } = c.var.booking
    const msgs = messages.map((message) => {
      // The avatar is looked up on each read and put into a copy, so the stored messages hold no
      // avatar id that could go stale.
      const avatar_id = avatarId(state.profiles.get(message.from.sso_id))
      return { ...message, from: { ...message.from, avatar_id } }
    })
    return c.json({ thread: { thread_id: `thread-${id}`, total_msg_count: msgs.length, msgs } })
  })

  app.post('/v1/message/send', guestOrHost('bkg.id'), async (c) => {
    const { userId, booking } = c.var
    const { body } = await readBody(c, strippedObject({ body: required(string()) }))
    // The recipient is the other party: the guest writes to the owner of the listing, and any
    // other user that the guard lets through writes to the guest.
    const to = userId === booking.guestId ? booking.listing.ownerId : booking.guestId
    booking.messages.push(createMessage(userId, to, body))
    return c.json({ message: 'Success' })
  })

  app.put('/v1/message/update', signedIn, (c) => {
    // Only the recipient can change the read mark. A message that the user sent gets the same 404
    // as an unknown id.
    const message = state.bookings
      .flatMap(({ messages }) => messages)
      .find(({ msg_id, to }) => to.sso_id === c.var.userId && msg_id === c.req.query('id'))
    if (!message) return throwHttpError(404, 'No such message')
    // Any value but the text `true`, or no value, marks the message as unread.
    message.is_read = c.req.query('is_read') === 'true'
    return c.json({ message: 'Success' })
  })

  app.get('/v1/messages/user/threads/count', signedIn, (c) => {
    // Counts bookings, not messages: three unread messages in one booking add 1.
    const unread = state.bookings.filter(({ messages }) =>
      messages.some(({ to, is_read }) => !is_read && to.sso_id === c.var.userId),
    )
    return c.json({ thread_count: unread.length })
  })

  app.post('/v1/contracts/inquiry/guest', signedIn, async (c) => {
    const { items } = await readBody(c, inquiry)
    const info = items.find((item) => item.type === 'BOOKING')?.info
    const listing = findListing(state, info?.listing_id)
    // One answer covers both a body without a BOOKING item and a listing that isn't found.
    if (!info || !listing) return c.json({ message: 'No such listing' }, 404)
    const requested = {
      state: 'INQUIRED',
      guestId: c.var.userId,
      listing,
      ...readRequestedTerms(listing, info),
      hasAlcohol: info.alcohol_consumed,
      activity: info.tags?.activity ?? '',
    }
    return c.json({ control_id: createBooking(state, requested, info.inquiry_message ?? '').id })
  })
  return app
}
