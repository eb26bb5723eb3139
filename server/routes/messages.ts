import { TZDate } from '@date-fns/tz'
import { Hono } from 'hono'
import { needed, text } from 'app/services/values/shape'
import { avatarId } from '../answers/people'
import { contractItems } from '../contractItems'
import { openBooking } from '../conversation'
import { findListing } from '../currentListing'
import { guestOrHost, signedIn } from '../doors'
import { only, readBody } from '../readBody'
import { refuse } from '../refuse'
import { hoursOf, momentAt } from '../schedule'
import { createMessage } from '../seed/bookings'
import type { ServerState } from '../state'

const inquiry = only({ items: contractItems })

/** The conversations that the server keeps itself, and the inquiries that begin one. */
export function messageRoutes(state: ServerState) {
  const app = new Hono()

  app.get('/v1/bundles/bookings-inbox/:id/thread', guestOrHost(), (c) => {
    const { id, messages } = c.var.booking
    const msgs = messages.map((message) => {
      const avatar_id = avatarId(state.profiles.get(message.from.sso_id))
      return { ...message, from: { ...message.from, avatar_id } }
    })
    return c.json({ thread: { thread_id: `thread-${id}`, total_msg_count: msgs.length, msgs } })
  })

  app.post('/v1/message/send', guestOrHost('bkg.id'), async (c) => {
    const { userId, booking } = c.var
    const { body } = await readBody(c, only({ body: needed(text()) }))
    const to = userId === booking.guestId ? booking.listing.ownerId : booking.guestId
    booking.messages.push(createMessage(userId, to, body))
    return c.json({ message: 'Success' })
  })

  app.put('/v1/message/update', signedIn, (c) => {
    const message = state.bookings
      .flatMap(({ messages }) => messages)
      .find(({ msg_id, to }) => to.sso_id === c.var.userId && msg_id === c.req.query('id'))
    if (!message) return refuse(404, 'No such message')
    message.is_read = c.req.query('is_read') === 'true'
    return c.json({ message: 'Success' })
  })

  app.get('/v1/messages/user/threads/count', signedIn, (c) => {
    const unread = state.bookings.filter(({ messages }) =>
      messages.some(({ to, is_read }) => !is_read && to.sso_id === c.var.userId),
    )
    return c.json({ thread_count: unread.length })
  })

  app.post('/v1/contracts/inquiry/guest', signedIn, async (c) => {
    const { items } = await readBody(c, inquiry)
    const info = items.find((item) => item.type === 'BOOKING')?.info
    const listing = findListing(state, info?.listing_id)
    if (!info || !listing) return c.json({ message: 'No such listing' }, 404)
    const { schedule, inquiry_message = '', tags } = info
    const hours = schedule.map(hoursOf)
    if (!hours.length || hours.some((length) => !(length > 0))) {
      return c.json({ message: 'Choose a day and its times' }, 400)
    }
    const start = Math.min(...schedule.map((day) => +momentAt(day.start, listing)))
    const asked = {
      state: 'INQUIRED',
      guestId: c.var.userId,
      listing,
      start: new TZDate(start, listing.metro.timezone),
      hours: hours.reduce((sum, length) => sum + length, 0),
      schedule: schedule.map(({ start, end }) => ({ start, end })),
      attendees: info.number_of_guests,
      hasAlcohol: info.alcohol_consumed,
      activity: tags?.activity ?? '',
    }
    return c.json({ control_id: openBooking(state, asked, inquiry_message).id })
  })
  return app
}
