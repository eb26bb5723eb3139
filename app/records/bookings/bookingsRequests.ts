import { boolean, array, required, number, object, string } from 'app/basics/schema'
import { timeSlotTable } from 'app/i18n/timeSlots'
import { apiClients } from 'app/services/server/apiClients'
import { fetchAllSettled } from 'app/services/server/fetchAllSettled'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { parseBooking } from './bookingBundle'
import type { DayQuery } from './bookingSchedule'
import { monthAvailability } from './markBookedDays'

const api = apiClients.corvantiaAuthApi

const slot = object({
  time: required(string()),
  time_index: required(number()),
  available: boolean(),
  time_label: string(),
  overnight: boolean(),
})
/** Some responses lack the flag for times on the following day. It is then looked up in the table of time slots. */
const times = array((value) => {
  const parsed = slot(value)
  return parsed && { overnight: timeSlotTable[parsed.time_index]?.overnight, ...parsed }
})
const dayAvailability = object({ start_availability: times, end_availability: times })

export type DaySlotsQuery = Pick<
  DayQuery,
  'day' | 'month' | 'year' | 'spaceId' | 'listingId' | 'timeRange' | 'timeIndex'
> & {
  /** A booking whose own times count as free. */
  excludeBookingIds?: string
}

/** Invalid bookings are null: they count as well when the next page is requested. */
const bookingsPage = object({
  bookings: array((value) => parseBooking(value) ?? null, []),
  total_count: number(0),
})

const getBookingApi = (bookingId: string) =>
  parseResponse(parseBooking, api.get(path`/v1/bundles/bookings-inbox/${bookingId}`))

/** Staggers the requests, in milliseconds: on a slow phone, sending all of them at once would block the UI. */
const STAGGER_MS = 16

const getBookingsApi = (bookingIds: string[]) =>
  fetchAllSettled('getBookingsApi', bookingIds, async (id, index) => {
    await new Promise((resolve) => setTimeout(resolve, index * STAGGER_MS))
    return (await getBookingApi(id)).data
  })

export const bookingsApi = {
  getBookingApi,
  getBookingsApi,
  getBookingsListApi: (q: string, offset: number, limit: number) =>
    parseResponse(
      bookingsPage,
      api.get('/v1/bundles/bookings-inbox/', { params: { q, limit, offset } }),
    ),
  getBookingsMonthAvailabilityApi: (
    month: string | number,
    year: string | number,
    spaceId: string,
  ) =>
    parseResponse(
      monthAvailability,
      api.get(path`/v1/calendar/bookings/availability/space/${spaceId}/month`, {
        params: { month, year },
      }),
    ),
  getBookingsDayAvailabilityApi: (request: DaySlotsQuery) =>
    parseResponse(
      dayAvailability,
      api.get(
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
    ),
}
