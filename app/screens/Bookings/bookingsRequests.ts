/*
 * Gathers the GET requests for bookings and for the free hours of a space, all through one API
 * client. The inbox calls return bookings one by one, several by id, or as a page of a search; the
 * calendar calls return availability by month or by day.
 */
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { MonthAvailability } from 'app/screens/NewBooking/markBookedDays'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import type { BookingBundle } from './bookingBundle'
import type { DayRequest } from './bookingSchedule'

const api = apiClients.corvantiaAuthApi

type DayAvailability = { start_availability?: PickerTime[]; end_availability?: PickerTime[] }

type DaySlotsRequest = Pick<
  DayRequest,
  'day' | 'month' | 'year' | 'spaceId' | 'listingId' | 'timeRange' | 'timeIndex'
> & {
  /** A booking whose own times count as free. */
  excludeBookingIds?: string
}

/**
 * Stands outside the object so that the request for several bookings can reuse it.
 */
const getBookingApi = (bookingId: string) =>
  api.get<BookingBundle>(path`/v1/bundles/bookings-inbox/${bookingId}`)

export const bookingsApi = {
  getBookingApi,
  // Sends one request per id, at the same time, and keeps the answers in the order of the ids. A
  // single failure rejects the whole call, and an empty list resolves to an empty array without a
  // request.
  getBookingsApi: (bookingIds: string[]) => Promise.all(bookingIds.map(getBookingApi)),
  getBookingsListApi: (q: string, offset: number, limit: number) =>
    api.get<{ bookings?: BookingBundle[]; total_count?: number }>('/v1/bundles/bookings-inbox/', {
      params: { q, limit, offset },
    }),
  // Unlike the day request, this one names no listing: it asks about the space as a whole.
  getBookingsMonthAvailabilityApi: (
    month: string | number,
    year: string | number,
    spaceId: string,
  ) =>
    api.get<MonthAvailability>(path`/v1/calendar/bookings/availability/space/${spaceId}/month`, {
      params: { month, year },
    }),
  getBookingsDayAvailabilityApi: (request: DaySlotsRequest) =>
    api.get<DayAvailability>(
      path`/v1/calendar/bookings/availability/space/${request.spaceId}/day/${request.timeRange}`,
      {
        params: {
          year: request.year,
          month: request.month,
          day: request.day,
          time_index: request.timeIndex ?? 0,
          listing_id: request.listingId,
          exclude_booking_ids: request.excludeBookingIds,
        },
      },
    ),
}
