/*
 * Requests the guest's bookings and photos for the prompts. Each response body is checked against
 * a schema and its records are converted before a caller sees them. A body without its list counts
 * as an empty one.
 */
import { array, object } from 'app/basics/schema'
import { formatDateAs } from 'app/i18n/dates'
import type { Query } from 'app/services/server/buildUrl'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { convertBooking, convertMyMicImage } from './nudgeRecords'

type BookingsQuery = {
  limit?: number
  obj_state?: string
  starts_after?: string
  upcoming?: boolean
}

/**
 * Worked out at each call, so it stays right in an app that is left open past midnight.
 */
export const today = () => formatDateAs(new Date(), 'YYYY-MM-DD')

/**
 * strict goes along only with a state to filter by; without one both stay undefined.
 */
export const fetchBookings = ({ limit, obj_state, starts_after, upcoming }: BookingsQuery) =>
  requireResponse(
    'fetchBookings',
    getRequest({
      endpoint: Endpoints.Bookings,
      query: { limit, obj_state, strict: obj_state ? 1 : undefined, starts_after, upcoming },
    }),
    (body) => parseOrThrow(object({ objects: array(convertBooking, []) }, {}), body).objects,
    // Needs no error message, because none is shown.
    '',
  )

/**
 * The fixed fields come after the spread, so a caller can add a limit or a state but can't replace
 * the date or upcoming.
 */
export const fetchUpcomingBookings = (query: BookingsQuery = {}) =>
  fetchBookings({ ...query, starts_after: today(), upcoming: true })

export const fetchMyMiCImages = (query: Query = {}) =>
  requireResponse(
    'fetchMyMiCImages',
    getRequest({ endpoint: Endpoints.MyUgcImages, query }),
    (body) => parseOrThrow(object({ images: array(convertMyMicImage, []) }, {}), body).images,
    '',
  )
