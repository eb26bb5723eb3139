import type { Action } from '@reduxjs/toolkit'
import { call, put, race, select, take } from 'typed-redux-saga'
import { ViewedPriceQuoteCalendar } from 'app/analytics/bookingEvents'
import { nowIn } from 'app/i18n/dates'
import { twoDigits } from 'app/i18n/twoDigits'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { selectCalendar } from 'app/records/bookings/bookingsSelectors'
import {
  type BookingsMap,
  clearBookingDatesForTheMonth,
  getBookingListsFailure,
  type getBookingListsRequest,
  getBookingListsSuccess,
  getBookingsForMonthSuccess,
  type getBookingsListForMonthRequest,
  getBookingsListForYearFailure,
  type getBookingsListForYearRequest,
  getBookingsListForYearSuccess,
} from 'app/records/bookings/bookingsSlice'
import { selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { fetchAllSettled } from 'app/services/server/fetchAllSettled'
import { quietWorker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'

/** Fetches a page of one of the lists, by booking id. `order` is the index in the whole list. */
async function fetchPage(upcoming: boolean, offset: number, limit: number) {
  const q = upcoming ? 'accepted' : 'past'
  const { data } = await bookingsApi.getBookingsListApi(q, offset, limit)
  const page: BookingsMap = {}
  for (const [index, booking] of data.bookings.entries()) {
    const id = booking?.details?.booking_id
    if (id) page[id] = { ...booking, order: offset + index }
  }
  return { page, loadedCount: offset + data.bookings.length, totalCount: data.total_count }
}

/** Fetches a page of the Bookings tab. The first one replaces what is shown, the others are added to it. */
export const getBookingsWorker = quietWorker(
  'getBookingsRequest',
  function* ({ payload: { upcoming, offset, limit } }: ReturnType<typeof getBookingListsRequest>) {
    const type = upcoming ? 'upcoming' : 'past'
    const { page, ...counts } = yield* call(fetchPage, upcoming, offset, limit)
    const { bookings } = yield* select((state: RootState) => state.bookings.lists[type])
    const bookingsList = offset > 0 ? { ...bookings, ...page } : page
    yield* put(
      getBookingListsSuccess({
        data: { type, ...counts, bookingsList },
        message: 'Bookings fetched.',
      }),
    )
  },
  (message) => getBookingListsFailure({ message }),
)

/** Waits until the calendar of this space is closed. */
const takeClose = (spaceId: string) =>
  take(
    (action: Action) =>
      clearBookingDatesForTheMonth.match(action) && action.payload.spaceId === spaceId,
  )

export const getBookingsForMonthWorker = quietWorker(
  'getBookingListForMonthRequest',
  function* ({ payload }: ReturnType<typeof getBookingsListForMonthRequest>) {
    const { month, year, spaceId, listingId, date } = payload
    const { response } = yield* race({
      response: call(bookingsApi.getBookingsMonthAvailabilityApi, month, year, spaceId),
      close: takeClose(spaceId),
    })
    if (!response) return
    const now = +nowIn(yield* select(selectListingTimeZone, listingId))
    yield* put(getBookingsForMonthSuccess({ spaceId, data: response.data, date, now }))
  },
)

/** The current month and the twelve after it; January is month 1. */
function getComingMonths(year: number) {
  const first = new Date().getMonth()
  return Array.from({ length: 13 }, (_, offset) => ({
    month: twoDigits(((first + offset) % 12) + 1),
    year: first + offset < 12 ? year : year + 1,
  }))
}

const toMonthKey = ({ month, year }: { month: string; year: number }) => `${Number(month)}-${year}`

export const getBookingsForYearWorker = quietWorker(
  'getBookingListForYearRequest',
  function* ({ payload }: ReturnType<typeof getBookingsListForYearRequest>) {
    const { spaceId, listingId, year } = payload
    const { months, failedLoads, isYearLoaded } = yield* select(selectCalendar, spaceId)
    const isRetry = failedLoads > 0
    const wanted = getComingMonths(Number(year)).filter(
      (key) => !isRetry || !months[toMonthKey(key)],
    )
    const { responses } = yield* race({
      responses: call(() =>
        fetchAllSettled('getBookingListForYearRequest', wanted, (key) =>
          bookingsApi.getBookingsMonthAvailabilityApi(key.month, key.year, spaceId),
        ),
      ),
      close: takeClose(spaceId),
    })
    if (!responses) return
    const data = Object.fromEntries(
      responses.map(({ key, value }) => [toMonthKey(key), value.data]),
    )
    const now = +nowIn(yield* select(selectListingTimeZone, listingId))
    const isComplete = responses.length === wanted.length
    yield* put(getBookingsListForYearSuccess({ spaceId, data, now, isComplete }))
    const [first] = responses
    if (first && !(isRetry && isYearLoaded)) {
      ViewedPriceQuoteCalendar(listingId, first.value.data.bucket ?? '')
    }
  },
  (_message, { payload: { spaceId } }) => getBookingsListForYearFailure({ spaceId }),
)
