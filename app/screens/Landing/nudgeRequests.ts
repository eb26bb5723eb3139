import { reportFailure } from 'app/analytics/reportFailure'
import { writeDate } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import type { Query } from 'app/services/buildUrl'
import { Endpoints } from 'app/services/endpoints'
import { getRequest } from 'app/services/request'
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

async function ask<Answer>(location: string, endpoint: string, query: Query, failure: string) {
  try {
    const { status, data } = await getRequest<Answer>({ endpoint, query })
    if (status !== 200) throw new Error(JSON.stringify(data))
    return data
  } catch (error) {
    reportFailure(location, error)
    throw new Error(localized(failure))
  }
}

export async function fetchBookings({ limit, obj_state, starts_after, upcoming }: BookingsQuery) {
  const data = await ask<{ objects?: BookingDto[] } | null>(
    'fetchBookings',
    Endpoints.Bookings,
    { limit, obj_state, strict: obj_state ? 1 : undefined, starts_after, upcoming },
    'unable to fetch bookings',
  )
  return keepFilled((data?.objects ?? []).map(convertBooking))
}

export const fetchUpcomingBookings = (query: BookingsQuery = {}) =>
  fetchBookings({ ...query, starts_after: today(), upcoming: true })

export async function fetchMyMiCImages(query: Query = {}) {
  const data = await ask<{ images?: OwnImageDto[] } | null>(
    'fetchMyMiCImages',
    Endpoints.MyUgcImages,
    query,
    'unable to fetch my images',
  )
  return keepFilled((data?.images ?? []).map(convertMyMicImage))
}
