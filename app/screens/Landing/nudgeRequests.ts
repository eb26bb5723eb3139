import { list, record } from 'app/basics/shape'
import { writeDate } from 'app/i18n/dates'
import { answered } from 'app/services/server/answered'
import type { Query } from 'app/services/server/buildUrl'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import { convertBooking, convertMyMicImage } from './nudgeRecords'

type BookingsQuery = {
  limit?: number
  obj_state?: string
  starts_after?: string
  upcoming?: boolean
}

export const today = () => writeDate(new Date(), 'YYYY-MM-DD')

export const fetchBookings = ({ limit, obj_state, starts_after, upcoming }: BookingsQuery) =>
  requireAnswer(
    'fetchBookings',
    getRequest({
      endpoint: Endpoints.Bookings,
      query: { limit, obj_state, strict: obj_state ? 1 : undefined, starts_after, upcoming },
    }),
    (answer) => answered(record({ objects: list(convertBooking, []) }, {}), answer).objects,
    // Nobody reads why.
    '',
  )

export const fetchUpcomingBookings = (query: BookingsQuery = {}) =>
  fetchBookings({ ...query, starts_after: today(), upcoming: true })

export const fetchMyMiCImages = (query: Query = {}) =>
  requireAnswer(
    'fetchMyMiCImages',
    getRequest({ endpoint: Endpoints.MyUgcImages, query }),
    (answer) => answered(record({ images: list(convertMyMicImage, []) }, {}), answer).images,
    '',
  )
