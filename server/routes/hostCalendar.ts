import {
  addDays,
  addMinutes,
  eachDayOfInterval,
  format,
  isSaturday,
  subMilliseconds,
  subMinutes,
} from 'date-fns'
import { Hono } from 'hono'
import { randomUUID } from 'node:crypto'
import { needed } from 'app/services/values/shape'
import { openingText, readDay } from '../availability'
import { daysOfBlock } from '../calendarBlocks'
import { readBody } from '../readBody'
import { refuse } from '../refuse'
import { clockTime, momentAt, scheduleOf } from '../schedule'
import type { Booking } from '../seed/bookings'
import { listingOfSpace } from '../seed/listings'
import { noSession, signedInId } from '../session'
import { oneOf, only } from '../shapes'
import type { ServerState } from '../state'
import { bufferOf, isStanding, takenTimes } from '../takenTimes'
import { listingsOf } from './account'

const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0]
const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']
/** These never came about, or no longer. */
const isClosed = ({ state }: Booking) =>
  /^(OFFER_)?(DECLINED|WITHDRAWN|EXPIRED)$|^(CANCELLED|NO_AUTH)$/.test(state)

type Entry = {
  _id: string
  group_id: string
  start: Date
  end: Date
  all_day?: boolean
  summary?: string
  type?: string
  booking_id?: string
  booking_obj_state?: string
}

/** In minutes. */
const bufferTime = only({ buffer_time: needed(oneOf(0, 30, 60, 120)) })

/** What a host keeps in the calendar of a space. */
export function hostCalendarRoutes(state: ServerState) {
  const app = new Hono()

  /** Only its host may see and change a space's calendar. */
  app.use('/v1/calendar/:kind{events|ophours|buffertimes|cronofy}/*', async (c, next) => {
    if (!signedInId(c, state)) return noSession(c)
    const spaceId = c.req.path.match(/\/space\/([^/]+)/)?.[1]
    const owner = spaceId && listingOfSpace(spaceId)?.ownerId
    if (spaceId && owner !== signedInId(c, state)) return c.json({ message: 'Not your space' }, 403)
    return next()
  })

  /** Each day of a booking, between the times that the host keeps free around it. */
  const daysOfBooking = (booking: Booking) =>
    scheduleOf(booking).flatMap((day, index): Entry[] => {
      const { id, listing, state: booking_obj_state } = booking
      const [start, end] = [momentAt(day.start, listing), momentAt(day.end, listing)]
      const entry = { group_id: `group-${id}`, booking_id: id, booking_obj_state, start, end }
      const minutes = isStanding(booking) ? bufferOf(state, booking) : 0
      const buffers = [
        { start: subMinutes(start, minutes), end: start },
        { start: end, end: addMinutes(end, minutes) },
      ].map((times, side) => ({
        _id: `buffer-${id}-${index}-${side}`,
        group_id: `buffer-${id}`,
        type: 'buffer',
        ...times,
      }))
      return [{ _id: `entry-${id}-${index}`, ...entry }, ...(minutes ? buffers : [])]
    })

  function entriesOf(spaceId: string): Entry[] {
    const blocks = state.calendarBlocks
      .filter((block) => block.spaceId === spaceId)
      .flatMap((block) =>
        daysOfBlock(block).map(({ start, end }, day) => ({
          _id: `${block.groupId}-${day}`,
          group_id: block.groupId,
          summary: block.summary,
          all_day: block.allDay,
          start,
          end,
        })),
      )
    const bookings = state.bookings
      .filter((booking) => `space-${booking.listing.id}` === spaceId && !isClosed(booking))
      .flatMap(daysOfBooking)
    return [...blocks, ...bookings].sort((a, b) => +a.start - +b.start)
  }

  app.get('/v1/calendar/events/space/:spaceId', (c) => {
    const spaceId = c.req.param('spaceId')
    const listing = listingOfSpace(spaceId)
    const [year, month] = [c.req.query('year'), c.req.query('month')].map(Number)
    if (!listing) return c.json({ message: 'No such space' }, 404)
    const days: Record<number, { events: unknown[]; is_fully_booked: boolean }> = {}
    const taken = takenTimes(state, listing)
    for (const { start, end, ...entry } of entriesOf(spaceId)) {
      const times = { start: new Date(+start), end: new Date(+end), tzid: listing.metro.timezone }
      // What goes on past midnight stands on both days.
      for (const date of eachDayOfInterval({ start, end: subMilliseconds(end, 1) })) {
        if (date.getFullYear() !== year || date.getMonth() + 1 !== month) continue
        const day = date.getDate()
        days[day] ??= {
          events: [],
          is_fully_booked: readDay(listing, taken, { year, month, day }).isFullyBooked,
        }
        days[day].events.push({ ...entry, ...times })
      }
    }
    return c.json({ month_events: days })
  })

  app.post('/v1/calendar/events', async (c) => {
    const { schedule = [], space_id: spaceId, summary } = await c.req.json()
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    if (listingOfSpace(spaceId)?.ownerId !== userId) {
      return c.json({ message: 'Not your space' }, 403)
    }
    const [{ start, end, all_day: allDay }] = schedule
    const [from, to] = [start, end].map(({ date, time = { h: 0, m: 0 } }) =>
      clockTime({ date, time }),
    )
    if (!(allDay ? from <= to : from < to)) refuse(400, 'The end comes before the start')
    const groupId = randomUUID()
    state.calendarBlocks.push({ groupId, spaceId, summary, allDay, start, end })
    return c.json({ group_id: groupId })
  })

  app.delete('/v1/calendar/events/group/:groupId', (c) => {
    const groupId = c.req.param('groupId')
    if (groupId.startsWith('buffer-')) {
      state.deletedBuffers.add(groupId)
      return c.json({})
    }
    const block = state.calendarBlocks.find((other) => other.groupId === groupId)
    if (!block) return c.json({ message: 'No such entry' }, 404)
    if (listingOfSpace(block.spaceId)?.ownerId !== signedInId(c, state)) {
      return c.json({ message: 'Not your space' }, 403)
    }
    state.calendarBlocks = state.calendarBlocks.filter((other) => other !== block)
    return c.json({})
  })

  app.get('/v1/calendar/ophours/space/:spaceId', (c) => {
    const listing = listingOfSpace(c.req.param('spaceId'))
    if (!listing) return c.json({ message: 'No such space' }, 404)
    const hours = MONDAY_FIRST.map((day) => [weekdays[day], openingText(listing, day)])
    return c.json({ operating_hours_by_dow_strings: Object.fromEntries(hours) })
  })

  app.get('/v1/calendar/buffertimes/space/:spaceId', (c) =>
    c.json({ buffer_time: state.bufferTimes.get(c.req.param('spaceId')) ?? 0 }),
  )
  app.put('/v1/calendar/buffertimes/space/:spaceId', async (c) => {
    const { buffer_time } = await readBody(c, bufferTime)
    state.bufferTimes.set(c.req.param('spaceId'), buffer_time)
    return c.json({ buffer_time })
  })

  app.get('/v1/calendar/survey/:ssoId/availability', (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('ssoId')) return noSession(c)
    const [listing] = listingsOf(state, userId)
    const spaceId = listing && `space-${listing.id}`
    const saturdays = Array.from({ length: 28 }, (_, day) => addDays(new Date(), day)).filter(
      (date) => isSaturday(date),
    )
    const availabilityOf = (date: Date) => {
      const day = { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() }
      const { isFullyBooked, bookedTimes } = readDay(listing, takenTimes(state, listing), day)
      if (isFullyBooked) return 'fully-booked'
      return bookedTimes.length ? 'partially-booked' : 'available'
    }
    return c.json({
      confirmation_needed: !!listing && !state.confirmedCalendars.has(userId),
      space_id: spaceId ?? '',
      dates: listing
        ? saturdays.map((date) => ({
            date: format(date, 'yyyy-MM-dd'),
            availability: availabilityOf(date),
          }))
        : [],
    })
  })
  app.put('/v1/calendar/survey/:ssoId/availability', (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('ssoId')) return noSession(c)
    state.confirmedCalendars.add(userId)
    return c.json({})
  })

  return app
}
