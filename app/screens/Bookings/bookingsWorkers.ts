import { call, put, race, select, take } from 'typed-redux-saga'
import { ViewedPriceQuoteCalendar } from 'app/analytics/bookingEvents'
import { sortValidTimes } from 'app/components/calendar/slotChecks'
import { nowIn } from 'app/i18n/dates'
import { is24HoursCountryFormatting } from 'app/i18n/locale'
import { getDeviceLocale } from 'app/i18n/localized'
import { convert12HoursTimesWith24Times } from 'app/i18n/pickerTimes'
import { checkDatesMatch } from 'app/i18n/timeUtils'
import {
  selectActiveListingId,
  selectActiveListingTimeZone,
} from 'app/records/listings/listingSelectors'
import {
  getBookingListForDayRequestSuccess,
  resetSelectedDate,
  setBookedDaysOfYear,
  setScheduledDays,
} from 'app/screens/NewBooking/bookingCalendarSlice'
import {
  selectDayScheduled,
  selectPrefilledDate,
  selectSelectedDate,
} from 'app/screens/NewBooking/newBookingSelectors'
import { getWholeMinimumHours } from 'app/screens/NewBooking/reviewDates'
import { worker } from 'app/services/state/worker'
import type { RootState } from 'app/session/rootState'
import { preferredLangSelector } from 'app/session/userSelectors'
import { getNewSelectedTimes, handleStartTimeSelected } from 'app/records/bookings/bookingSchedule'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import {
  type BookingsMap,
  clearBookingDatesForTheMonth,
  type getBookingData,
  getBookingListForDayFailure,
  getBookingListForDayRequest,
  getBookingListsFailure,
  type getBookingListsRequest,
  getBookingListsSuccess,
  getBookingsForDayTimesSuccess,
  getBookingsForMonthSuccess,
  type getBookingsListForMonthRequest,
  getBookingsListForYearFailure,
  type getBookingsListForYearRequest,
  getBookingsListForYearSuccess,
} from 'app/records/bookings/bookingsSlice'

/**
 * A page of the Bookings tab, added to the others. A first page that is no longer the same begins the list
 * anew: what follows it has moved on.
 */
export const getBookingsWorker = worker(
  'getBookingsRequest',
  function* ({ payload: { upcoming, offset, limit } }: ReturnType<typeof getBookingListsRequest>) {
    const q = upcoming ? 'accepted' : 'past'
    const { data } = yield* call(bookingsApi.getBookingsListApi, q, offset, limit)
    const type = upcoming ? 'upcoming' : 'past'
    const held = yield* select((state: RootState) => state.bookings.lists[type])
    const page: BookingsMap = {}
    for (const [index, booking] of data.bookings.entries()) {
      const id = booking.details?.booking_id
      if (id) page[id] = { ...booking, order: offset + index }
    }
    const isSame =
      data.total_count === held.totalCount &&
      Object.entries(page).every(([id, { order }]) => held.bookings[id]?.order === order)
    const bookingsList = offset > 0 || isSame ? { ...held.bookings, ...page } : page
    yield* put(
      getBookingListsSuccess({
        data: { type, totalCount: data.total_count, bookingsList },
        message: 'Bookings fetched.',
      }),
    )
  },
  (message) => getBookingListsFailure({ message }),
)

export const getBookingsForMonthWorker = worker(
  'getBookingListForMonthRequest',
  function* ({
    payload: { month, year, spaceId, date },
  }: ReturnType<typeof getBookingsListForMonthRequest>) {
    const { answer } = yield* race({
      answer: call(bookingsApi.getBookingsMonthAvailabilityApi, month, year, spaceId),
      close: take(clearBookingDatesForTheMonth),
    })
    if (answer) yield* put(getBookingsForMonthSuccess({ data: answer.data, date }))
  },
)

/** The month of today and the twelve after it; January is month 1. */
function getComingMonths(year: number) {
  const first = new Date().getMonth()
  return Array.from({ length: 13 }, (_, offset) => ({
    month: String(((first + offset) % 12) + 1).padStart(2, '0'),
    year: first + offset < 12 ? year : year + 1,
  }))
}

export const getBookingsForYearWorker = worker(
  'getBookingListForYearRequest',
  function* ({ payload: { spaceId, year } }: ReturnType<typeof getBookingsListForYearRequest>) {
    const listingId = yield* select(selectActiveListingId)
    const { answers } = yield* race({
      answers: call(() =>
        Promise.all(
          getComingMonths(Number(year)).map((asked) =>
            bookingsApi.getBookingsMonthAvailabilityApi(asked.month, asked.year, spaceId),
          ),
        ),
      ),
      // The next calendar may be another space's.
      close: take(clearBookingDatesForTheMonth),
    })
    if (!answers) return
    const data = Object.fromEntries(
      answers.map(({ data: month }) => [`${Number(month.month)}-${Number(month.year)}`, month]),
    )
    yield* put(getBookingsListForYearSuccess({ data }))
    const now = +nowIn(yield* select(selectActiveListingTimeZone))
    yield* put(setBookedDaysOfYear({ data, now }))
    ViewedPriceQuoteCalendar(listingId, answers[0].data.bucket ?? '')
  },
  () => getBookingsListForYearFailure(),
)

/** Asks for the free times of the day that the guest is choosing. */
export function* getBookingDataWorker({ payload }: ReturnType<typeof getBookingData>) {
  const { date } = yield* select(selectSelectedDate)
  const day = handleStartTimeSelected(date, {
    spaceId: payload.parentSpaceId,
    listingId: payload.listingId,
    timeIndex: payload.selectedTimeIndex,
    timeRange: 'start',
    requestEndTimesNext: true,
  })
  if (!day) return
  const minDuration = getWholeMinimumHours(payload.minimum_duration)
  yield* put(setScheduledDays(day.dateKeyDay))
  yield* put(getBookingListForDayRequest({ ...day.bookingRequestData, minDuration }))
}

export const getBookingsForDayWorker = worker(
  'getBookingListForDayRequest',
  function* ({ payload: day }: ReturnType<typeof getBookingListForDayRequest>) {
    try {
      const { data: first } = yield* call(bookingsApi.getBookingsDayAvailabilityApi, {
        ...day,
        timeRange: 'start' as const,
      })
      const starts = first.start_availability ?? []
      const { date: chosenDay } = yield* select(selectSelectedDate)
      const now = nowIn(yield* select(selectActiveListingTimeZone))
      const free = sortValidTimes(starts, checkDatesMatch(chosenDay, now), +now)
      // Somebody else may have taken the chosen start.
      const start = free.find((slot) => slot.time_index === day.timeIndex) ?? free.at(0)
      const timeIndex = start?.time_index
      const { data: second } = yield* call(bookingsApi.getBookingsDayAvailabilityApi, {
        ...day,
        timeRange: 'end' as const,
        timeIndex,
      })
      const ends = second.end_availability ?? []
      const { date } = day
      yield* put(
        getBookingsForDayTimesSuccess({ start: { date, data: starts }, end: { date, data: ends } }),
      )
      // The guest may have gone on to another day.
      if ((yield* select(selectDayScheduled)) !== date) return

      const locale = (yield* select(preferredLangSelector)) || getDeviceLocale()
      const selectedDate = yield* select(selectSelectedDate)
      const prefilled = yield* select(selectPrefilledDate)
      const localize = (slots: typeof starts) =>
        (is24HoursCountryFormatting(locale) && convert12HoursTimesWith24Times(slots)) || slots
      yield* put(
        getBookingListForDayRequestSuccess({
          startTimes: localize(starts),
          endTimes: localize(ends),
          ...(selectedDate.date &&
            starts.length &&
            ends.length && {
              selectedDate: getNewSelectedTimes(selectedDate, starts, ends, now, {
                minDuration: day.minDuration,
                preferredStart: prefilled?.startTime,
                preferredEnd: prefilled?.endTime,
              }),
            }),
        }),
      )
    } catch (error) {
      yield* put(resetSelectedDate())
      throw error
    }
  },
  () => getBookingListForDayFailure(),
)
