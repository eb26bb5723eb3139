import { Hono } from 'hono'
import { daysOf } from '../answers/bookingContracts'
import { bookingBundle, publicBooking } from '../answers/bookingBundle'
import { avatarId } from '../answers/people'
import type { Booking } from '../seed/bookings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { isStanding } from '../takenTimes'

const isOver = (booking: Booking) => Date.parse(daysOf(booking).dts_end) < Date.now()

const writeAnswer = (isComing?: boolean) => (isComing ? 'going' : 'not_going')

type List = { holds: (booking: Booking) => boolean; sort: (a: Booking, b: Booking) => number }

const nextFirst: List['sort'] = (a, b) => +a.start - +b.start
const latestFirst: List['sort'] = (a, b) => +b.start - +a.start
const lastMessage = ({ messages }: Booking) => messages.at(-1)?.created ?? ''
const newestMessageFirst: List['sort'] = (a, b) => lastMessage(b).localeCompare(lastMessage(a))

/** The lists of the Bookings tab and of the inbox. */
const lists: Record<string, List | undefined> = {
  accepted: { holds: (booking) => isStanding(booking) && !isOver(booking), sort: nextFirst },
  past: { holds: (booking) => isStanding(booking) && isOver(booking), sort: latestFirst },
  requested: { holds: ({ state }) => state === 'REQUESTED', sort: newestMessageFirst },
  // Nobody has written anything yet where a card was refused.
  not_requested: {
    holds: ({ state, messages }) => state !== 'REQUESTED' && messages.length > 0,
    sort: newestMessageFirst,
  },
}

export function bookingRoutes(state: ServerState) {
  const app = new Hono()
  const find = (id: string) => state.bookings.find((booking) => booking.id === id)
  const ofUser = (id: string) =>
    state.bookings.filter(({ guestId, listing }) => guestId === id || listing.ownerId === id)
  /** Public ids are written with and without their prefix. */
  const findPublic = (id: string) => find(id.replace(/^pid-/, ''))

  const list = (path: string) =>
    app.get(path, (c) => {
      const userId = signedInId(c, state)
      if (!userId) return noSession(c)
      const { q = 'accepted', offset = '0', limit = '20' } = c.req.query()
      const { holds = () => true, sort = nextFirst } = lists[q] ?? {}
      const found = ofUser(userId).filter(holds).sort(sort)
      const page = found.slice(Number(offset), Number(offset) + Number(limit))
      return c.json({
        bookings: page.map((booking) => bookingBundle(state, booking, userId)),
        total_count: found.length,
      })
    })
  list('/v1/bundles/bookings-inbox')
  list('/v1/bundles/bookings-inbox/')

  app.get('/v1/bundles/bookings-inbox/:id', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const booking = ofUser(userId).find(({ id }) => id === c.req.param('id'))
    return booking
      ? c.json(bookingBundle(state, booking, userId))
      : c.json({ message: 'No such booking' }, 404)
  })

  app.get('/v2/bookings/:id', (c) => {
    const booking = findPublic(c.req.param('id'))
    return booking
      ? c.json(publicBooking(state, booking))
      : c.json({ message: 'No such booking' }, 404)
  })

  app.put('/v2/bookings/:id/guest/update', async (c) => {
    const booking = find(c.req.param('id'))
    if (!booking || booking.guestId !== signedInId(c, state)) return noSession(c)
    booking.invitation = await c.req.json()
    return c.json({ message: 'Success' })
  })

  app.get('/v1/attendees/rsvps/sso/me', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const invited = state.bookings.filter(({ answers }) => answers.has(userId))
    const toEntry = ({ id, answers }: Booking) => ({
      'booking-pid': `pid-${id}`,
      rsvp: writeAnswer(answers.get(userId)),
    })
    const { offset = '0', count = '20' } = c.req.query()
    const page = invited.slice(Number(offset), Number(offset) + Number(count))
    return c.json({ rsvps: page.map(toEntry) })
  })

  app.get('/v1/attendees/rsvps/booking/:id', (c) => {
    const booking = findPublic(c.req.param('id'))
    if (!signedInId(c, state)) return noSession(c)
    const rsvps = [...(booking?.answers ?? [])].map(([id, isComing]) => {
      const profile = state.profiles.get(id)
      return {
        _id: id,
        'first-name': profile?.first_name,
        'last-name': profile?.last_name,
        'avatar-id': avatarId(profile),
        rsvp: writeAnswer(isComing),
      }
    })
    return c.json({ rsvps })
  })

  app.put('/v1/attendees/rsvp/booking/:id/:answer', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    findPublic(c.req.param('id'))?.answers.set(userId, c.req.param('answer') === 'going')
    return c.json({ message: 'Success' })
  })
  return app
}
