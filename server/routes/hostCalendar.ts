import type { TZDate } from '@date-fns/tz'
import { addDays, addHours, addMinutes, format, isSaturday } from 'date-fns'
import { Hono } from 'hono'
import { randomUUID } from 'node:crypto'
import { openingText, readDay } from '../availability'
import { blockedTimes, daysOfBlock } from '../calendarBlocks'
import { listingOfSpace } from '../seed/listings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { listingsOf } from './account'

const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0]
const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']
/** These have ended long ago, or never came about. */
const hiddenStates = ['DECLINED', 'WITHDRAWN', 'EXPIRED']

type Entry = {
  _id: string
  group_id: string
  start: TZDate
  end: TZDate
  all_day?: boolean
  summary?: string
  type?: string
  booking_id?: string
  booking_obj_state?: string
}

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

  const bookingsOf = (spaceId: string) =>
    state.bookings.filter(
      ({ listing, state: status }) =>
        `space-${listing.id}` === spaceId && !hiddenStates.includes(status),
    )

  const takenTimes = (spaceId: string) => [
    ...bookingsOf(spaceId).filter((booking) => booking.state === 'ACTIVE'),
    ...blockedTimes(state, spaceId),
  ]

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
    const bookings = bookingsOf(spaceId).map(({ id, start, hours, state: booking_obj_state }) => ({
      _id: `entry-${id}`,
      group_id: `group-${id}`,
      booking_id: id,
      booking_obj_state,
      start,
      end: addHours(start, hours) as TZDate,
    }))
    const minutes = state.bufferTimes.get(spaceId) ?? 0
    const buffers = bookings
      .filter((entry) => minutes && entry.booking_obj_state === 'ACTIVE')
      .filter(({ booking_id }) => !state.deletedBuffers.has(`buffer-${booking_id}`))
      .flatMap(({ booking_id, start, end }) =>
        [
          [addMinutes(start, -minutes), start],
          [end, addMinutes(end, minutes)],
        ].map(([from, to], side) => ({
          _id: `buffer-${booking_id}-${side}`,
          group_id: `buffer-${booking_id}`,
          type: 'buffer',
          start: from as TZDate,
          end: to as TZDate,
        })),
      )
    return [...blocks, ...bookings, ...buffers].sort((a, b) => +a.start - +b.start)
  }

  app.get('/v1/calendar/events/space/:spaceId', (c) => {
    const spaceId = c.req.param('spaceId')
    const listing = listingOfSpace(spaceId)
    const [year, month] = [c.req.query('year'), c.req.query('month')].map(Number)
    if (!listing) return c.json({ message: 'No such space' }, 404)
    const days: Record<number, { events: unknown[]; is_fully_booked: boolean }> = {}
    const taken = takenTimes(spaceId)
    for (const { start, end, ...entry } of entriesOf(spaceId)) {
      if (start.getFullYear() !== year || start.getMonth() + 1 !== month) continue
      const day = start.getDate()
      days[day] ??= {
        events: [],
        is_fully_booked: readDay(listing, taken, { year, month, day }).isFullyBooked,
      }
      const times = { start: new Date(+start), end: new Date(+end), tzid: listing.metro.timezone }
      days[day].events.push({ ...entry, ...times })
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
    const { buffer_time } = await c.req.json()
    state.bufferTimes.set(c.req.param('spaceId'), buffer_time)
    return c.json({ buffer_time })
  })

  app.get('/v1/calendar/survey/:ssoId/availability', (c) => {
    const userId = signedInId(c, state)
    if (!userId || userId !== c.req.param('ssoId')) return noSession(c)
    const [listing] = listingsOf(userId)
    const spaceId = listing && `space-${listing.id}`
    const saturdays = Array.from({ length: 28 }, (_, day) => addDays(new Date(), day)).filter(
      (date) => isSaturday(date),
    )
    const availabilityOf = (date: Date) => {
      const day = { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() }
      const { isFullyBooked, bookedTimes } = readDay(listing, takenTimes(spaceId), day)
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
