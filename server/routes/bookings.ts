/*
 * Answers requests about bookings: paged lists and single bundles for guest and host, the public
 * invitation, and the replies of invited users. A list starts with `ofUser`, which picks the
 * user's bookings, then takes a filter and an order from `lists` before a page is cut out.
 * Invitations are found by the booking's `code`. The rsvp routes share each booking's `answers`, a
 * map from user id to whether that user is coming.
 */
import { Hono, type Context } from 'hono'
import { array, string } from 'app/basics/schema'
import { day } from '../contractItems'
import { guard, guest, guestOrHost, requireUser, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { bookingBundle, pidOf, publicBooking } from '../responses/bookingBundle'
import { daysOf } from '../responses/bookingContracts'
import { publicPersonOf } from '../responses/people'
import { strippedObject } from '../schemas'
import type { Booking } from '../seed/bookings'
import type { ServerState } from '../state'
import { isConfirmed } from '../takenTimes'

const invitation = strippedObject({
  guest_title: string(''),
  guest_notes: string(''),
  guest_schedule: array(day, []),
})

/**
 * Goes by the end, not the start, so a booking that is under way still counts as accepted and not
 * as past.
 */
const isOver = (booking: Booking) => Date.parse(daysOf(booking).dts_end) < Date.now()

const toRsvp = (isComing?: boolean) => (isComing ? 'going' : 'not_going')

type List = { filter: (booking: Booking) => boolean; sort: (a: Booking, b: Booking) => number }

const nextFirst: List['sort'] = (a, b) => +a.start - +b.start
const latestFirst: List['sort'] = (a, b) => +b.start - +a.start
/**
 * The empty text stands in for a booking without messages. It sorts before any time, so in the
 * descending order below such a booking comes last.
 */
const lastMessage = ({ messages }: Booking) => messages.at(-1)?.created ?? ''
const newestMessageFirst: List['sort'] = (a, b) => lastMessage(b).localeCompare(lastMessage(a))

/** The lists of the Bookings tab and of the inbox. */
const lists: Record<string, List | undefined> = {
  accepted: { filter: (booking) => isConfirmed(booking) && !isOver(booking), sort: nextFirst },
  past: { filter: (booking) => isConfirmed(booking) && isOver(booking), sort: latestFirst },
  requested: { filter: ({ state }) => state === 'REQUESTED', sort: newestMessageFirst },
  // A booking whose card was declined has no messages yet.
  not_requested: {
    filter: ({ state, messages }) => state !== 'REQUESTED' && messages.length > 0,
    sort: newestMessageFirst,
  },
}

export function bookingRoutes(state: ServerState) {
  const app = new Hono()
  // A request that was never paid doesn't reach its host.
  const isSentTo = (id: string, { listing, messages, state: now }: Booking) =>
    listing.ownerId === id &&
    (now !== 'NO_AUTH' || messages.some(({ from, to }) => [from.sso_id, to.sso_id].includes(id)))
  const ofUser = (id: string) =>
    state.bookings.filter((booking) => booking.guestId === id || isSentTo(id, booking))
  /** Public ids arrive with and without their prefix. */
  const findPublic = (c: Context) =>
    state.bookings.find(({ code }) => code === c.req.param('id')?.replace(/^pid-/, '')) ??
    throwHttpError(404, 'No such invitation')

  /** Guards for invitations: anyone with the link can see one, only users can answer it and see other guests. */
  const invited = guard('invited', (c) => ({ booking: findPublic(c) }))
  // The user is checked before the booking is looked up, so a request that fails both checks is
  // refused for its missing user.
  const invitedUser = guard('invited user', (c) => ({
    userId: requireUser(c, state),
    booking: findPublic(c),
  }))

  // Hono by default treats a path with a trailing slash as a different one, so both forms are
  // registered.
  for (const path of ['/v1/bundles/bookings-inbox', '/v1/bundles/bookings-inbox/']) {
    app.get(path, signedIn, (c) => {
      const { userId } = c.var
      const { q = 'accepted', offset = '0', limit = '20' } = c.req.query()
      // An unknown list name isn't an error: it gives all bookings of the user, the earliest start
      // first.
      const { filter = () => true, sort = nextFirst } = lists[q] ?? {}
      const found = ofUser(userId).filter(filter).sort(sort)
      // Offset 20 and limit 20 give the entries 20 to 39; an offset past the end gives an empty
      // page. `total_count` is taken from `found`, before the cut, so the client can tell whether
      // more follow.
      const page = found.slice(Number(offset), Number(offset) + Number(limit))
      return c.json({
        bookings: page.map((booking) => bookingBundle(state, booking, userId)),
        total_count: found.length,
      })
    })
  }

  app.get('/v1/bundles/bookings-inbox/:id', guestOrHost(), (c) =>
    c.json(bookingBundle(state, c.var.booking, c.var.userId)),
  )

  app.get('/v2/bookings/:id', invited, (c) => c.json(publicBooking(state, c.var.booking)))

  app.put('/v2/bookings/:id/guest/update', guest(), async (c) => {
    // Replaces the whole invitation, so a client has to send the fields that it wants to keep as
    // well.
    c.var.booking.invitation = await readBody(c, invitation)
    return c.json({ message: 'Success' })
  })

  app.get('/v1/attendees/rsvps/sso/me', signedIn, (c) => {
    const { userId } = c.var
    const toEntry = (booking: Booking) => ({
      'booking-pid': pidOf(booking),
      rsvp: toRsvp(booking.answers.get(userId)),
    })
    // Tests with `has` and not with the value, because a refusal is stored as false and must be
    // listed too.
    const answered = state.bookings.filter(({ answers }) => answers.has(userId))
    const { offset = '0', count = '20' } = c.req.query()
    const page = answered.slice(Number(offset), Number(offset) + Number(count))
    return c.json({ rsvps: page.map(toEntry) })
  })

  app.get('/v1/attendees/rsvps/booking/:id', invitedUser, (c) => {
    // A map keeps the order of insertion, so guests appear in the order of their first answers,
    // even if they change them later.
    const rsvps = [...c.var.booking.answers].map(([id, isComing]) => {
      const { name, avatar_id } = publicPersonOf(state, id)
      return {
        _id: id,
        'first-name': name.first,
        'last-name': name.last,
        'avatar-id': avatar_id,
        rsvp: toRsvp(isComing),
      }
    })
    return c.json({ rsvps })
  })

  // The pattern admits just these two words; with another one the route doesn't match and nothing
  // is stored.
  app.put('/v1/attendees/rsvp/booking/:id/:answer{going|not_going}', invitedUser, (c) => {
    const { userId, booking } = c.var
    booking.answers.set(userId, c.req.param('answer') === 'going')
    return c.json({ message: 'Success' })
  })
  return app
}
