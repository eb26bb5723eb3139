import { randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { showMessage } from '../answers/chatMessage'
import { findListing } from '../currentListing'
import { createMessage, type Booking } from '../seed/bookings'
import { isSignedIn, noSession, signedInId } from '../session'
import type { ServerState } from '../state'

/** How long a host thinks before answering. */
const ANSWER_DELAY = 1500
const PAGE = 25

const answers = [
  'Thank you for your message! Let me have a look and come back to you this afternoon.',
  'That works for us. The space is yours from the first minute of your booking.',
  'Good point. I will put a note at the door so that everybody finds the way.',
  'Of course! Anything else that you would like to know?',
]

const isSide = ({ guestId, listing }: Booking, userId = '') =>
  [guestId, listing.ownerId].includes(userId)

/** A preview of each listing whose page a text names, as the service makes them of all pages. */
const previewPages = (state: ServerState, text: string, origin: string) =>
  [...text.matchAll(/https?:\/\/\S+?\/pages\/listings\/(\w+)/g)].flatMap(([address, id]) => {
    const listing = findListing(state, id)
    if (!listing) return []
    return {
      type: 'image',
      og_scrape_url: address,
      title_link: address,
      title: listing.title,
      text: listing.metro.title,
      image_url: `${origin}/image/upload/c_fill,w_600,h_300/${listing.pictures[0]}.jpg`,
    }
  })

/** Plays the hosted chat service, in the form in which its own client asks. Hosts who are away answer all the same. */
export function chatRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/messages/stream/token/user', (c) => {
    const userId = signedInId(c, state)
    if (!userId || c.req.query('ssoid') !== userId) return noSession(c)
    const stream_user_token = randomUUID()
    state.chatTokens.set(stream_user_token, userId)
    return c.json({ stream_user_token })
  })

  const userOf = (c: Context) => state.chatTokens.get(c.req.header('authorization') ?? '') ?? ''
  const find = (id: string, userId: string) =>
    state.bookings.find((booking) => booking.channelId === id && isSide(booking, userId))
  const refuse = (c: Context) => c.json({ code: 16, message: 'No such channel' }, 404)

  /** The latest messages, or those before one of them. */
  function showChannel({ channelId = '', messages }: Booking, limit = PAGE, before = '') {
    const found = messages.findIndex(({ msg_id }) => msg_id === before)
    const end = found < 0 ? messages.length : found
    const page = messages.slice(Math.max(0, end - limit), end)
    return {
      channel: {
        id: channelId,
        type: 'messaging',
        cid: `messaging:${channelId}`,
        config: { read_events: true },
        own_capabilities: ['read-events', 'send-message', 'upload-file'],
      },
      messages: page.map((message) => showMessage(state, message)),
      members: [],
      read: [],
    }
  }

  app.post('/chat/channels', async (c) => {
    const { filter_conditions: filter, message_limit } = await c.req.json()
    const wanted: string[] = filter.cid?.$in ?? [filter.cid]
    const found = wanted.flatMap((cid) => find(cid.replace('messaging:', ''), userOf(c)) ?? [])
    return c.json({ channels: found.map((booking) => showChannel(booking, message_limit)) })
  })

  app.post('/chat/channels/messaging/:id/query', async (c) => {
    const booking = find(c.req.param('id'), userOf(c))
    if (!booking) return refuse(c)
    const { messages } = await c.req.json()
    return c.json(showChannel(booking, messages?.limit, messages?.id_lt))
  })

  app.post('/chat/channels/messaging/:id/read', (c) => {
    const userId = userOf(c)
    const booking = find(c.req.param('id'), userId)
    if (!booking) return refuse(c)
    for (const message of booking.messages) {
      if (message.to.sso_id === userId) message.is_read = true
    }
    return c.json({})
  })

  /** A host who is signed in answers in person. */
  function answer({ guestId, listing, messages }: Booking) {
    if (isSignedIn(state, listing.ownerId)) return
    const text = answers[messages.length % answers.length]
    messages.push(createMessage(listing.ownerId, guestId, text))
  }

  app.post('/chat/channels/messaging/:id/message', async (c) => {
    const userId = userOf(c)
    const booking = find(c.req.param('id'), userId)
    if (!booking) return refuse(c)
    const { id, text = '', attachments = [] } = (await c.req.json()).message
    // A message that is sent again, as its answer was lost, stands there once.
    const known = booking.messages.find(({ msg_id }) => msg_id === id)
    if (known) return c.json({ message: showMessage(state, known) })
    const { guestId, listing, messages } = booking
    const isGuest = userId === guestId
    const otherId = isGuest ? listing.ownerId : guestId
    const message = {
      ...createMessage(userId, otherId, text),
      msg_id: id,
      attachments: [...attachments, ...previewPages(state, text, new URL(c.req.url).origin)],
    }
    messages.push(message)
    if (isGuest) setTimeout(() => answer(booking), ANSWER_DELAY).unref()
    return c.json({ message: showMessage(state, message) })
  })

  app.post('/chat/moderation/flag', async (c) => {
    const userId = userOf(c)
    const { target_message_id, reason, custom } = await c.req.json()
    const isThere = state.bookings.some(
      (booking) =>
        isSide(booking, userId) &&
        booking.messages.some(({ msg_id }) => msg_id === target_message_id),
    )
    if (!isThere) return c.json({ code: 16, message: 'No such message' }, 404)
    state.flaggedMessages.push({ messageId: target_message_id, userId, reason, custom })
    return c.json({})
  })
  return app
}
