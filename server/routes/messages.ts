import { Hono } from 'hono'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { avatarId } from '../answers/people'
import { readAsked } from '../askedTerms'
import { openBooking } from '../conversation'
import { findListing } from '../currentListing'
import { findOwnBooking } from '../ownBooking'
import { createMessage } from '../seed/bookings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

type Inquiry = {
  items: {
    info: {
      listing_id: string
      schedule: BookingSchedule[]
      number_of_guests: number
      inquiry_message: string
      alcohol_consumed?: boolean
      tags: { activity: string }
    }
  }[]
}

/** The conversations that the server keeps itself, and the inquiries that begin one. */
export function messageRoutes(state: ServerState) {
  const app = new Hono()
  const find = (id: string) => state.bookings.find((booking) => booking.id === id)

  app.get('/v1/bundles/bookings-inbox/:id/thread', (c) => {
    const found = findOwnBooking(c, state)
    if (!found) return noSession(c)
    const { id, messages } = found.booking
    const msgs = messages.map((message) => {
      const avatar_id = avatarId(state.profiles.get(message.from.sso_id))
      return { ...message, from: { ...message.from, avatar_id } }
    })
    return c.json({ thread: { thread_id: `thread-${id}`, total_msg_count: msgs.length, msgs } })
  })

  app.post('/v1/message/send', async (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const { bkg, to, body } = await c.req.json()
    find(bkg.id)?.messages.push(createMessage(userId, to.ssoid, body))
    return c.json({ message: 'Success' })
  })

  app.put('/v1/message/update', (c) => {
    if (!signedInId(c, state)) return noSession(c)
    const message = state.bookings
      .flatMap(({ messages }) => messages)
      .find(({ msg_id }) => msg_id === c.req.query('id'))
    if (message) message.is_read = c.req.query('is_read') === 'true'
    return c.json({ message: 'Success' })
  })

  app.get('/v1/messages/user/threads/count', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const unread = state.bookings.filter(({ messages }) =>
      messages.some(({ to, is_read }) => !is_read && to.sso_id === userId),
    )
    return c.json({ thread_count: unread.length })
  })

  app.post('/v1/contracts/inquiry/guest', async (c) => {
    const guestId = signedInId(c, state)
    if (!guestId) return noSession(c)
    const { items }: Inquiry = await c.req.json()
    const { info } = items[0]
    const listing = findListing(state, info.listing_id)
    if (!listing) return c.json({ message: 'No such listing' }, 404)
    const inquiry = {
      state: 'INQUIRED',
      guestId,
      listing,
      ...readAsked(listing, info),
      hasAlcohol: info.alcohol_consumed,
      activity: info.tags.activity,
    }
    return c.json({ control_id: openBooking(state, inquiry, info.inquiry_message).id })
  })
  return app
}
