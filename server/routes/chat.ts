/*
 * Stands in for a chat service on top of the bookings: a channel is a booking with a `channelId`,
 * and its messages are the booking's own. A signed-in user first fetches a chat token from the
 * app's route; the `/chat` routes then identify the user by that token instead of the session.
 * Channels are looked up together with the user's side in the booking. A guest's message may start
 * a timer for an automatic answer, which reads the state again when it fires.
 */
import { Hono, type Context } from 'hono'
import { array, required, number, string } from 'app/basics/schema'
import { attachmentFields } from 'app/platform/chat/attachmentFields'
import { findListing } from '../currentListing'
import { guard, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { toChatMessage } from '../responses/chatMessage'
import { strippedObject } from '../schemas'
import { createMessage, type Booking } from '../seed/bookings'
import { isSignedIn, createChatToken } from '../session'
import { sideOf } from '../sideOf'
import type { ServerState } from '../state'

/** Milliseconds until a host's automatic answer. */
const ANSWER_DELAY = 1500
const PAGE = 25

const answers = [
  'Thank you for your message! Let me have a look and come back to you this afternoon.',
  'That works for us. The space is yours from the first minute of your booking.',
  'Good point. I will put a note at the door so that everybody finds the way.',
  'Of course! Anything else that you would like to know?',
]

const requireUser = (c: Context, state: ServerState) =>
  state.chatTokens.get(c.req.header('authorization') ?? '') ?? throwHttpError(401, 'No valid token')

/**
 * Requires the user to be on one side of the booking, so somebody else's channel gives the same
 * result as one that doesn't exist.
 */
const findChannel = (state: ServerState, userId: string, id?: string) =>
  state.bookings.find((booking) => booking.channelId === id && sideOf(booking, userId))

/** Any user with a chat token. */
const chatUser = guard('chat user', (c, state) => ({ userId: requireUser(c, state) }))

/** The guest or host of the booking to which the channel belongs. */
const channelMember = guard('talker', (c, state) => {
  const userId = requireUser(c, state)
  const booking = findChannel(state, userId, c.req.param('id'))
  return booking ? { userId, booking } : throwHttpError(404, 'No such channel')
})

const several = strippedObject({ $in: array(string(), []) })

/**
 * Both forms of `cid` end up as a list: a plain "messaging:a" becomes a list of one, and the
 * values under `$in` are taken as they are. The route can then treat them alike.
 */
const channelQuery = strippedObject({
  // The client queries one channel, or several when it reconnects.
  filter_conditions: strippedObject(
    { cid: (value) => several(value)?.$in ?? [string('')(value)] },
    {},
  ),
  message_limit: number(),
})

/**
 * The empty defaults on both levels let a body without `messages` pass; the route then answers
 * with the latest page.
 */
const messageQuery = strippedObject(
  { messages: strippedObject({ limit: number(), id_lt: string() }, {}) },
  {},
)

const newMessage = strippedObject({
  message: required(
    strippedObject({
      id: required(string()),
      text: string(''),
      attachments: array(strippedObject(attachmentFields), []),
    }),
  ),
})

const report = strippedObject({
  target_message_id: required(string()),
  reason: string(''),
  custom: strippedObject({ reason: string(''), user_comment: string('') }),
})

/** Link previews. The real service creates them for all pages, this server only for listings. */
const previewPages = (state: ServerState, text: string, origin: string) =>
  [...text.matchAll(/https?:\/\/\S+?\/pages\/listings\/(\w+)/g)].flatMap(([address, id]) => {
    const listing = findListing(state, id)
    // `flatMap` drops the empty list, so a link to an unknown listing simply gets no preview.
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

/** Mock of the hosted chat service for its own client. Hosts who are signed out answer automatically. */
export function chatRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/messages/stream/token/user', signedIn, (c) => {
    const { userId } = c.var
    // The client names the user it wants a token for. If the session now belongs to another user,
    // it gets an error and not a token for the wrong person.
    if (c.req.query('ssoid') !== userId) return throwHttpError(409, 'Somebody else is signed in')
    return c.json({ stream_user_token: createChatToken(c, state, userId) })
  })

  /** A channel with its latest messages, or with those before the message `before`. */
  function toChannelResponse({ channelId = '', messages }: Booking, limit = PAGE, before = '') {
    // Without `before`, or with an id that isn't in this channel, the index is -1 and the page
    // ends at the newest message.
    const found = messages.findIndex(({ msg_id }) => msg_id === before)
    const end = found < 0 ? messages.length : found
    // With 60 messages, a limit of 25 and `before` at index 35, this gives 10 to 34. At index 10
    // the start would be -15, which `slice` counts from the end of the list, and the page would be
    // empty; hence the 0.
    const page = messages.slice(Math.max(0, end - limit), end)
    return {
      channel: {
        id: channelId,
        type: 'messaging',
        cid: `messaging:${channelId}`,
        config: { read_events: true },
        own_capabilities: ['read-events', 'send-message', 'upload-file'],
      },
      messages: page.map((message) => toChatMessage(state, message)),
      members: [],
      read: [],
    }
  }

  app.post('/chat/channels', chatUser, async (c) => {
    const { filter_conditions, message_limit } = await readBody(c, channelQuery)
    // Channels that aren't found are left out, so one unknown id doesn't fail the request for the
    // others.
    const found = filter_conditions.cid.flatMap(
      (cid) => findChannel(state, c.var.userId, cid.replace('messaging:', '')) ?? [],
    )
    return c.json({ channels: found.map((booking) => toChannelResponse(booking, message_limit)) })
  })

  app.post('/chat/channels/messaging/:id/query', channelMember, async (c) => {
    const { messages } = await readBody(c, messageQuery)
    return c.json(toChannelResponse(c.var.booking, messages.limit, messages.id_lt))
  })

  app.post('/chat/channels/messaging/:id/read', channelMember, (c) => {
    const { userId, booking } = c.var
    for (const message of booking.messages) {
      if (message.to.sso_id === userId) message.is_read = true
    }
    return c.json({})
  })

  /** The automatic answer of a host. Hosts who are signed in answer themselves. */
  function answer({ guestId, listing, messages }: Booking) {
    // Checked when the timer fires, not when the guest writes, so a host who signs in during the
    // delay gets no automatic answer.
    if (isSignedIn(state, listing.ownerId)) return
    // The count of messages selects the answer, so the texts take turns: with 5 messages, 5 % 4
    // picks the second one.
    const text = answers[messages.length % answers.length]
    messages.push(createMessage(listing.ownerId, guestId, text))
  }

  app.post('/chat/channels/messaging/:id/message', channelMember, async (c) => {
    const { userId, booking } = c.var
    const { id, text, attachments } = (await readBody(c, newMessage)).message
    // Idempotent: a message that is retried after a lost response is stored once.
    const known = booking.messages.find(({ msg_id }) => msg_id === id)
    // Returning here also keeps a retry from starting another automatic answer.
    if (known) return c.json({ message: toChatMessage(state, known) })
    const { guestId, listing, messages } = booking
    const isGuest = userId === guestId
    const otherId = isGuest ? listing.ownerId : guestId
    // `msg_id` follows the spread so that the client's id is the one stored; the search for a
    // retried message depends on it. Previews come after the attachments that were sent.
    const message = {
      ...createMessage(userId, otherId, text),
      msg_id: id,
      attachments: [...attachments, ...previewPages(state, text, new URL(c.req.url).origin)],
    }
    messages.push(message)
    // `unref` keeps a waiting answer from holding the process open, for example at the end of a
    // test run.
    if (isGuest) setTimeout(() => answer(booking), ANSWER_DELAY).unref()
    return c.json({ message: toChatMessage(state, message) })
  })

  app.post('/chat/moderation/flag', chatUser, async (c) => {
    const { userId } = c.var
    const { target_message_id, reason, custom } = await readBody(c, report)
    // Users can report messages just from bookings that they take part in; for others the answer
    // is the same as for an unknown id.
    const isThere = state.bookings.some(
      (booking) =>
        sideOf(booking, userId) &&
        booking.messages.some(({ msg_id }) => msg_id === target_message_id),
    )
    if (!isThere) return throwHttpError(404, 'No such message')
    state.flaggedMessages.push({ messageId: target_message_id, userId, reason, custom })
    return c.json({})
  })
  return app
}
