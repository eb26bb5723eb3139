/*
 * Answers which times of a space are taken or free, by month or for one day. Both routes look up
 * the listing and its taken times through `findSpace`, then leave the calculation to
 * `getDayAvailability`. An unknown space gets a 404.
 */
import { Hono } from 'hono'
import { getDayAvailability } from '../availability'
import { publicRoute } from '../guards'
import { listingOfSpace } from '../seed/listings'
import type { ServerState } from '../state'
import { ownTimes, takenTimes } from '../takenTimes'

const SPACE = '/v1/calendar/bookings/availability/space/:spaceId'

/** The availability of spaces, which is public. */
export function availabilityRoutes(state: ServerState) {
  const app = new Hono()

  // Returns empty lists without a listing, so callers can destructure first and check `listing`
  // afterwards. The excepted bookings are left out of both lists.
  function findSpace(spaceId: string, exceptBookings: string[] = []) {
    const listing = listingOfSpace(spaceId)
    if (!listing) return { taken: [], own: [] }
    const taken = takenTimes(state, listing, exceptBookings)
    return { listing, taken, own: ownTimes(state, listing, exceptBookings) }
  }

  app.get(`${SPACE}/month`, publicRoute, (c) => {
    const { listing, taken } = findSpace(c.req.param('spaceId'))
    if (!listing) return c.json({ message: 'No such space' }, 404)
    const [year, month] = [c.req.query('year'), c.req.query('month')].map(Number)
    // Months count from 1 here but from 0 in Date, so day 0 is the last day of the requested
    // month: 2024 and 2 give 29.
    const count = new Date(year, month, 0).getDate()
    const days = Array.from({ length: count }, (_, index) => {
      const day = index + 1
      const { bookedTimes, isFullyBooked, openingText } = getDayAvailability(listing, taken, {
        year,
        month,
        day,
      })
      const record = {
        year,
        month,
        booked_times: bookedTimes,
        is_partially_booked: bookedTimes.length > 0 && !isFullyBooked,
        is_fully_booked: isFullyBooked,
        operating_hours_strings: [openingText],
      }
      // A pair of key and value for `Object.fromEntries`, which keys the records by day of the
      // month.
      return [day, record]
    })
    return c.json({ month, year, bucket: '', month_availability: Object.fromEntries(days) })
  })

  app.get(`${SPACE}/day/:side`, publicRoute, (c) => {
    // Query values are text. The date parts and the index are converted to numbers below.
    const { year, month, day, time_index = '0', exclude_booking_ids = '' } = c.req.query()
    const spaceId = c.req.param('spaceId')
    const { listing, taken, own } = findSpace(spaceId, exclude_booking_ids.split(','))
    if (!listing) return c.json({ message: 'No such space' }, 404)
    const [y, m, d] = [year, month, day].map(Number)
    // Unlike the month route, this also passes the own times. Any side other than "end" gets the
    // start times.
    const free = getDayAvailability(listing, taken, { year: y, month: m, day: d }, own)
    return c.json(
      c.req.param('side') === 'end'
        ? { end_availability: free.ends(Number(time_index)) }
        : { start_availability: free.starts() },
    )
  })
  return app
}
