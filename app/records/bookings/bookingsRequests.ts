import { flag, list, needed, number, record, text } from 'app/basics/shape'
import { timeSlotTable } from 'app/i18n/timeSlots'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import { readEach } from 'app/services/server/readEach'
import { shapedAnswer } from 'app/services/server/shapedAnswer'
import { answeredBooking } from './bookingBundle'
import type { DayQuery } from './bookingSchedule'
import { monthAvailability } from './markBookedDays'

const api = apiClients.corvantiaAuthApi

const slot = record({
  time: needed(text()),
  time_index: needed(number()),
  available: flag(),
  time_label: text(),
  overnight: flag(),
})
/** Not every answer says which times belong to the following day. Their place in the table does. */
const times = list((value) => {
  const shaped = slot(value)
  return shaped && { overnight: timeSlotTable[shaped.time_index]?.overnight, ...shaped }
})
const dayAvailability = record({ start_availability: times, end_availability: times })

type DaySlotsQuery = Pick<
  DayQuery,
  'day' | 'month' | 'year' | 'spaceId' | 'listingId' | 'timeRange' | 'timeIndex'
> & {
  /** A booking whose own times count as free. */
  excludeBookingIds?: string
}

const bookingsPage = record({ bookings: list(answeredBooking, []), total_count: number(0) })

const getBookingApi = (bookingId: string) =>
  shapedAnswer(answeredBooking, api.get(path`/v1/bundles/bookings-inbox/${bookingId}`))

/** Each request takes a slow phone's processor for a moment: sent together they would hold up the screen. */
const APART = 16

const getBookingsApi = (bookingIds: string[]) =>
  readEach('getBookingsApi', bookingIds, async (id, place) => {
    await new Promise((resolve) => setTimeout(resolve, place * APART))
    return (await getBookingApi(id)).data
  })

export const bookingsApi = {
  getBookingApi,
  getBookingsApi,
  getBookingsListApi: (q: string, offset: number, limit: number) =>
    shapedAnswer(
      bookingsPage,
      api.get('/v1/bundles/bookings-inbox/', { params: { q, limit, offset } }),
    ),
  getBookingsMonthAvailabilityApi: (
    month: string | number,
    year: string | number,
    spaceId: string,
  ) =>
    shapedAnswer(
      monthAvailability,
      api.get(path`/v1/calendar/bookings/availability/space/${spaceId}/month`, {
        params: { month, year },
      }),
    ),
  getBookingsDayAvailabilityApi: (request: DaySlotsQuery) =>
    shapedAnswer(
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
