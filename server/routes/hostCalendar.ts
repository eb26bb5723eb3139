/*
 * Builds a host's month view from blocked times and bookings, and lets the host block time, delete
 * groups, set a buffer length and answer an availability survey. Bookings become one entry per
 * scheduled day plus buffers, blocks become entries by day, and the month route spreads the sorted
 * mix over day numbers. The group id sent with an entry links reading to deleting: the delete
 * route uses it to find the owner and to tell a buffer from a block. All routes work on the shared
 * `state`.
 */
import { randomUUID } from 'node:crypto'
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
import { boolean, array, required, string } from 'app/basics/schema'
import { openingText, getDayAvailability } from '../availability'
import { daysOfBlock } from '../calendarBlocks'
import { guard, owner, requireUser, sameUser } from '../guards'
import { throwHttpError } from '../httpErrors'
import { readBody } from '../readBody'
import { clockTime, toZonedDate, scheduleOf } from '../schedule'
import { date, enumOf, strippedObject, optionalField, time } from '../schemas'
import type { Booking } from '../seed/bookings'
import { listingOfSpace, type Listing } from '../seed/listings'
import type { ServerState } from '../state'
import { buffersOf, isConfirmed, takenTimes } from '../takenTimes'
import { listingsOf } from './account'

/**
 * Day numbers count from Sunday as 0, so Sunday has to be moved to the end. The opening hours go
 * out in this order, because the object's keys are inserted in it.
 */
const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0]
const SATURDAY = 6
const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']
/** The booking was never confirmed, or was cancelled. */
const isClosed = ({ state }: Booking) =>
  /^(OFFER_)?(DECLINED|WITHDRAWN|EXPIRED)$|^(CANCELLED|NO_AUTH)$/.test(state)

/**
 * A moment without a time counts as midnight in the check of the posting route, but is stored
 * without one.
 */
const moment = required(strippedObject({ date: required(date), time: optionalField(time) }))

const newBlock = strippedObject({
  schedule: array(strippedObject({ start: moment, end: moment, all_day: boolean(false) }), []),
  summary: string(''),
})

/**
 * `group_id` is shared by all days of a block or booking, while `_id` tells the days apart. A
 * buffer has the same value in both.
 */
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
const bufferTime = strippedObject({ buffer_time: required(enumOf(0, 30, 60, 120)) })

/** The host's calendar of a space: bookings, buffers, blocked times and opening hours. */
export function hostCalendarRoutes(state: ServerState) {
  const app = new Hono()

  /** An entry for each day of a booking, and for the buffers before and after it. */
  const entriesOfBooking = (booking: Booking) =>
    scheduleOf(booking).flatMap((day, index): Entry[] => {
      const { id, listing, state: booking_obj_state } = booking
      const [start, end] = [toZonedDate(day.start, listing), toZonedDate(day.end, listing)]
      const entry = { group_id: `group-${id}`, booking_id: id, booking_obj_state, start, end }
      const [before, after] = buffersOf(state, booking, index)
      // With 30 minutes on both sides, a day from 10:00 to 14:00 gets buffers from 9:30 to 10:00
      // and from 14:00 to 14:30. A buffer of 0 minutes becomes an empty list, so it leaves no
      // entry.
      const buffers = [
        { ...before, start: subMinutes(start, before.minutes), end: start },
        { ...after, start: end, end: addMinutes(end, after.minutes) },
      ].flatMap(({ groupId, minutes, ...times }) =>
        minutes ? { _id: groupId, group_id: groupId, type: 'buffer', ...times } : [],
      )
      return [{ _id: `entry-${id}-${index}`, ...entry }, ...(isConfirmed(booking) ? buffers : [])]
    })

  function entriesOf(spaceId: string): Entry[] {
    // A part that lasts exactly one calendar day counts as all day even if its block isn't marked
    // so.
    const blocks = state.calendarBlocks
      .filter((block) => block.spaceId === spaceId)
      .flatMap((block) =>
        daysOfBlock(block).map(({ start, end }, day) => ({
          _id: `${block.groupId}-${day}`,
          group_id: block.groupId,
          summary: block.summary,
          // Days between the first and the last are blocked completely.
          all_day: block.allDay || +addDays(start, 1) === +end,
          start,
          end,
        })),
      )
    const bookings = state.bookings
      .filter((booking) => `space-${booking.listing.id}` === spaceId && !isClosed(booking))
      .flatMap(entriesOfBooking)
    return [...blocks, ...bookings].sort((a, b) => +a.start - +b.start)
  }

  app.get('/v1/calendar/events/space/:spaceId', owner('spaceId'), (c) => {
    const { listing } = c.var
    // Months count from 1 here but from 0 in `Date`, hence the `+ 1` below. A missing year or
    // month becomes NaN, which equals nothing, so the answer then has no days.
    const [year, month] = [c.req.query('year'), c.req.query('month')].map(Number)
    const days: Record<number, { events: unknown[]; is_fully_booked: boolean }> = {}
    const taken = takenTimes(state, listing)
    for (const { start, end, ...entry } of entriesOf(`space-${listing.id}`)) {
      // Plain dates of the same instants go out, with the zone named beside them. The loop below
      // goes on using the original `start` and `end` to find the days.
      const times = { start: new Date(+start), end: new Date(+end), tzid: listing.metro.timezone }
      // An entry that continues past midnight is listed on both days.
      for (const date of eachDayOfInterval({ start, end: subMilliseconds(end, 1) })) {
        // Entries can reach over the edge of the month. One from 22:00 on the 31st to 2:00 on the
        // 1st adds only the 31st to the earlier month.
        if (date.getFullYear() !== year || date.getMonth() + 1 !== month) continue
        const day = date.getDate()
        // Created at the day's first entry, so availability is worked out once per day. Days
        // without entries are absent from the answer.
        days[day] ??= {
          events: [],
          is_fully_booked: getDayAvailability(listing, taken, { year, month, day }).isFullyBooked,
        }
        days[day].events.push({ ...entry, ...times })
      }
    }
    return c.json({ month_events: days })
  })

  app.post('/v1/calendar/events', owner('space_id'), async (c) => {
    const spaceId = `space-${c.var.listing.id}`
    const { schedule, summary } = await readBody(c, newBlock)
    // All parts are checked before the first is stored, so one bad part rejects the whole request.
    for (const { start, end, all_day } of schedule) {
      const [from, to] = [start, end].map(({ date, time = { h: 0, m: 0 } }) =>
        clockTime({ date, time }),
      )
      // An all-day part may start and end at the same moment, which lets a single date stand for
      // one day. A timed part from 10:00 to 10:00 is refused.
      if (!(all_day ? from <= to : from < to)) throwHttpError(400, 'The end comes before the start')
    }
    // The parts share one id, so deleting the group removes them together.
    const groupId = randomUUID()
    const blocks = schedule.map(({ start, end, all_day: allDay }) => ({
      groupId,
      spaceId,
      summary,
      allDay,
      start,
      end,
    }))
    state.calendarBlocks.push(...blocks)
    return c.json({ group_id: groupId })
  })

  /** The host who blocked this time, or whose booking has these buffers. */
  const entryOwner = guard('keeper', (c) => {
    const userId = requireUser(c, state)
    const groupId = c.req.param('id') ?? ''
    const block = state.calendarBlocks.find((one) => one.groupId === groupId)
    // The dash after the id matters: without it, booking 1 would also match the buffers of booking
    // 12.
    const booking = state.bookings.find(({ id }) => groupId.startsWith(`buffer-${id}-`))
    const listing = booking?.listing ?? listingOfSpace(block?.spaceId)
    // An unknown group and another host's group get the same 404.
    return listing?.ownerId === userId ? { groupId, booking } : throwHttpError(404, 'No such entry')
  })

  app.delete('/v1/calendar/events/group/:id', entryOwner, (c) => {
    const { groupId, booking } = c.var
    // Buffers are worked out from their booking on each request and not stored as blocks, so the
    // deletion has to be remembered by id. For a blocked time there is no booking, and the filter
    // below drops its parts.
    if (booking) state.deletedBuffers.add(groupId)
    state.calendarBlocks = state.calendarBlocks.filter((block) => block.groupId !== groupId)
    return c.json({})
  })

  app.get('/v1/calendar/ophours/space/:spaceId', owner('spaceId'), (c) => {
    const hours = MONDAY_FIRST.map((day) => [weekdays[day], openingText(c.var.listing, day)])
    return c.json({ operating_hours_by_dow_strings: Object.fromEntries(hours) })
  })

  app.get('/v1/calendar/buffertimes/space/:spaceId', owner('spaceId'), (c) =>
    c.json({ buffer_time: state.bufferTimes.get(c.req.param('spaceId')) ?? 0 }),
  )
  app.put('/v1/calendar/buffertimes/space/:spaceId', owner('spaceId'), async (c) => {
    const { buffer_time } = await readBody(c, bufferTime)
    state.bufferTimes.set(c.req.param('spaceId'), buffer_time)
    return c.json({ buffer_time })
  })

  app.get('/v1/calendar/survey/:userId/availability', sameUser, (c) => {
    const { userId } = c.var
    // A space that is closed on Saturdays has nothing to confirm.
    const listing = listingsOf(state, userId).find(({ closedOn }) => !closedOn.includes(SATURDAY))
    const spaceId = listing && `space-${listing.id}`
    // Counts from today, and 28 days are four whole weeks, so there are four Saturdays whatever
    // today's weekday is.
    const saturdays = Array.from({ length: 28 }, (_, day) => addDays(new Date(), day)).filter(
      (date) => isSaturday(date),
    )
    const availabilityOf = (listing: Listing, date: Date) => {
      const day = { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() }
      const { isFullyBooked, bookedTimes } = getDayAvailability(
        listing,
        takenTimes(state, listing),
        day,
      )
      // Tested first, so that a full day which also has booked times isn't reported as partial.
      if (isFullyBooked) return 'fully-booked'
      return bookedTimes.length ? 'partially-booked' : 'available'
    }
    // Without a matching space there is nothing to confirm, and both the id and the dates are
    // empty. Otherwise the question stays open until the route below marks the user.
    return c.json({
      confirmation_needed: !!listing && !state.confirmedCalendars.has(userId),
      space_id: spaceId ?? '',
      dates: listing
        ? saturdays.map((date) => ({
            date: format(date, 'yyyy-MM-dd'),
            availability: availabilityOf(listing, date),
          }))
        : [],
    })
  })
  app.put('/v1/calendar/survey/:userId/availability', sameUser, (c) => {
    state.confirmedCalendars.add(c.var.userId)
    return c.json({})
  })

  return app
}
