import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { createMessage, type Booking, type Message } from '../seed/bookings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { avatarId } from './profiles'

/** How long a host thinks before answering. */
const ANSWER_DELAY = 1500

const answers = [
  'Thank you for your message! Let me have a look and come back to you this afternoon.',
  'That works for us. The space is yours from the first minute of your booking.',
  'Good point. I will put a note at the door so that everybody finds the way.',
  'Of course! Anything else that you would like to know?',
]

/** Plays the hosted chat service: the live chats of the bookings, with hosts who answer. */
export function chatRoutes(state: ServerState) {
  const app = new Hono()
  /** The users by the tokens that the marketplace server has given them for the chat. */
  const tokens = new Map<string, string>()

  app.get('/v1/messages/stream/token/user', (c) => {
    const userId = signedInId(c, state)
    if (!userId || c.req.query('ssoid') !== userId) return noSession(c)
    const stream_user_token = randomUUID()
    tokens.set(stream_user_token, userId)
    return c.json({ stream_user_token })
  })

  const userOf = (token = '') => tokens.get(token)
  const find = (id: string, userId?: string) =>
    state.bookings.find(
      ({ channelId, guestId, listing }) =>
        channelId === id && [guestId, listing.ownerId].includes(userId ?? ''),
    )

  const show = ({ msg_id, body, created, msg_type, from }: Message) => ({
    id: msg_id,
    text: body,
    type: msg_type === 'sy_mg' ? 'system' : 'regular',
    created_at: created,
    user: { id: from.sso_id, avatar_id: avatarId(state.profiles.get(from.sso_id)) },
  })

  function answer({ guestId, listing, messages }: Booking) {
    const text = answers[messages.length % answers.length]
    messages.push(createMessage(listing.ownerId, guestId, text))
  }

  app.get('/chat/channels/:id/messages', (c) => {
    const userId = userOf(c.req.header('authorization'))
    const booking = find(c.req.param('id'), userId)
    if (!booking) return c.json({ message: 'No such channel' }, 404)
    const { messages } = booking
    for (const message of messages) if (message.to.sso_id === userId) message.is_read = true
    const known = messages.findIndex(({ msg_id }) => msg_id === c.req.query('after'))
    return c.json({ messages: messages.slice(known + 1).map(show) })
  })

  app.post('/chat/channels/:id/messages', async (c) => {
    const userId = userOf(c.req.header('authorization'))
    const booking = find(c.req.param('id'), userId)
    if (!userId || !booking) return c.json({ message: 'No such channel' }, 404)
    const { id, text } = await c.req.json()
    // A message that is sent again, as its answer was lost, stands there once.
    const known = booking.messages.find(({ msg_id }) => msg_id === id)
    if (known) return c.json({ message: show(known) })
    const { guestId, listing, messages } = booking
    const isGuest = userId === guestId
    const otherId = isGuest ? listing.ownerId : guestId
    const message = { ...createMessage(userId, otherId, text), msg_id: id }
    messages.push(message)
    if (isGuest) setTimeout(() => answer(booking), ANSWER_DELAY).unref()
    return c.json({ message: show(message) })
  })
  return app
}
