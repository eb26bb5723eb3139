import { writeDate } from 'app/i18n/dates'
import type { Query } from 'app/services/server/buildUrl'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import {
  convertBooking,
  convertMyMicImage,
  type BookingDto,
  type OwnImageDto,
} from './nudgeRecords'

type BookingsQuery = {
  limit?: number
  obj_state?: string
  starts_after?: string
  upcoming?: boolean
}

const keepFilled = <T>(list: (T | undefined)[]) => list.flatMap((item) => item ?? [])

export const today = () => writeDate(new Date(), 'YYYY-MM-DD')

export const fetchBookings = ({ limit, obj_state, starts_after, upcoming }: BookingsQuery) =>
  requireAnswer(
    'fetchBookings',
    getRequest<{ objects?: BookingDto[] } | null>({
      endpoint: Endpoints.Bookings,
      query: { limit, obj_state, strict: obj_state ? 1 : undefined, starts_after, upcoming },
    }),
    (answer) => keepFilled((answer?.objects ?? []).map(convertBooking)),
    'unable to fetch bookings',
  )

export const fetchUpcomingBookings = (query: BookingsQuery = {}) =>
  fetchBookings({ ...query, starts_after: today(), upcoming: true })

export const fetchMyMiCImages = (query: Query = {}) =>
  requireAnswer(
    'fetchMyMiCImages',
    getRequest<{ images?: OwnImageDto[] } | null>({ endpoint: Endpoints.MyUgcImages, query }),
    (answer) => keepFilled((answer?.images ?? []).map(convertMyMicImage)),
    'unable to fetch my images',
  )
