import { addHours } from 'date-fns'
import { Hono } from 'hono'
import { timeSlotTable } from 'app/i18n/timeSlots'
import type { Booking } from '../seed/bookings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { bookingBundle, publicBooking } from './bookingBundle'
import { avatarId } from './profiles'

const endOf = ({ start, hours }: Booking) => addHours(start, hours)
const isOver = (booking: Booking) => endOf(booking) < new Date()
const isAccepted = ({ state }: Booking) => state === 'ACTIVE'

/** The lists of the Bookings tab and of the inbox. */
const lists: Record<string, (booking: Booking) => boolean> = {
  accepted: (booking) => isAccepted(booking) && !isOver(booking),
  past: (booking) => isOver(booking),
  requested: ({ state }) => state === 'REQUESTED',
  not_requested: ({ state }) => state !== 'REQUESTED',
}

const keyOf = (y: number | string, m: number | string, d: number | string) =>
  [y, m, d].map(Number).join('-')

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
      const found = ofUser(userId)
        .filter(lists[q] ?? (() => true))
        .sort((a, b) => +a.start - +b.start)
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

  const takenIn = (spaceId: string, except?: string) =>
    state.bookings.filter(
      (booking) =>
        `space-${booking.listing.id}` === spaceId && isAccepted(booking) && booking.id !== except,
    )

  app.get('/v1/calendar/bookings/availability/space/:spaceId/month', (c) => {
    const [year, month] = [c.req.query('year'), c.req.query('month')].map(Number)
    const days = Array.from({ length: new Date(year, month, 0).getDate() }, (_, index) => index + 1)
    const taken = takenIn(c.req.param('spaceId'))
    const labels = (booking: Booking) =>
      [booking.start, endOf(booking)]
        .map((time) => timeSlotTable.find(({ h }) => h === time.getHours())?.time)
        .join(' - ')
    const record = (day: number) => {
      const booked = taken.filter(
        ({ start }) =>
          keyOf(start.getFullYear(), start.getMonth() + 1, start.getDate()) ===
          keyOf(year, month, day),
      )
      return {
        year,
        month,
        booked_times: booked.map(labels),
        is_partially_booked: booked.length > 0,
        is_fully_booked: false,
        operating_hours_strings: ['6:00 am - 12:00 am'],
      }
    }
    return c.json({
      month,
      year,
      bucket: '',
      month_availability: Object.fromEntries(days.map((day) => [day, record(day)])),
    })
  })

  app.get('/v1/calendar/bookings/availability/space/:spaceId/day/:range', (c) => {
    const { year, month, day, time_index = '0', exclude_booking_ids } = c.req.query()
    const isEnd = c.req.param('range') === 'end'
    const taken = takenIn(c.req.param('spaceId'), exclude_booking_ids).flatMap((booking) => {
      const { start, hours } = booking
      const date = keyOf(start.getFullYear(), start.getMonth() + 1, start.getDate())
      const first = timeSlotTable.find(({ h, m }) => h === start.getHours() && m === 0)
      if (date !== keyOf(year, month, day) || !first) return []
      return [{ from: first.time_index, to: first.time_index + hours * 2 }]
    })
    const chosen = Number(time_index)
    const isFree = (index: number) =>
      isEnd
        ? index > chosen && !taken.some(({ from, to }) => chosen < to && index > from)
        : !taken.some(({ from, to }) => from <= index && index < to)
    const slots = timeSlotTable
      .slice(isEnd ? chosen + 1 : 0, isEnd ? undefined : -1)
      .map(({ time, time_index: index, overnight }) => ({
        time: time.replace('*', ''),
        time_index: index,
        available: isFree(index),
        overnight,
      }))
    return c.json({ [isEnd ? 'end_availability' : 'start_availability']: slots })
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
    return c.json({ rsvps: invited.map(({ id }) => ({ 'booking-pid': `pid-${id}` })) })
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
        rsvp: isComing ? 'going' : 'not_going',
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
