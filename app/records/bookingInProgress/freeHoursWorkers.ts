/*
 * Finds the free hours of a day in a listing, for two purposes. `checkPrefilledDateWorker` tests
 * the day from the guest's search and proposes it for the booking if its hours are free. For a day
 * picked in the calendar, `getBookingDataWorker` turns the selection into a request, and
 * `getBookingsForDayWorker` fetches the times and stores them in the calendar slice. State may
 * change during a fetch, so both fetching workers read it again afterwards before they store a
 * result.
 */
import { call, put, select } from 'typed-redux-saga'
import { nowIn } from 'app/i18n/dates'
import { localizeTimes } from 'app/i18n/pickerTimes'
import { handleStartTimeSelected } from 'app/records/bookings/bookingSchedule'
import {
  type getBookingData,
  getBookingListForDayFailure,
  getBookingListForDayRequest,
} from 'app/records/bookings/bookingsSlice'
import { fetchDayTimes, fetchSelectedDayTimes } from 'app/records/bookings/fetchDayTimes'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { toChosenHours } from 'app/records/bookings/selectedDate'
import { selectListing, selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { selectPrefilledDate } from 'app/records/search/searchSelectors'
import { type checkPrefilledDate, checkPrefilledDateSuccess } from 'app/records/search/searchSlice'
import { quietWorker } from 'app/services/state/worker'
import { preferredLangSelector } from 'app/session/userSelectors'
import {
  getBookingListForDayRequestSuccess,
  resetSelectedDate,
  setScheduledDays,
  submitDateAndTimeForReviewSuccess,
} from './bookingCalendarSlice'
import {
  selectNewBooking,
  selectReviewPricingDates,
  selectSelectedDate,
} from './newBookingSelectors'
import { fitSearchedDay } from './searchedDay'

/** Checks which of the searched hours are free in a listing. */
export const checkPrefilledDateWorker = quietWorker(
  'checkPrefilledDate',
  function* ({ payload: { listingId } }: ReturnType<typeof checkPrefilledDate>) {
    // The check after the fetch compares this object by identity, not by its dates.
    const searched = yield* select(selectPrefilledDate)
    if (!searched) return
    const listing = yield* select(selectListing, listingId)
    const { parentSpaceId: spaceId, isFSV, minimum_duration } = getCalendarParams(listing)
    // The parts stay strings: "2030-05-07" gives "2030", "05" and "07".
    const [year, month, day] = searched.dateString.split('-')
    const { chosenHours, endTimes } = yield* call(
      fetchDayTimes,
      { year, month, day, spaceId, listingId },
      {
        isFSV,
        minimumHours: minimum_duration,
        // Not the minimum that they may take: less of it may be free.
        suggestedHours: toChosenHours(
          fitSearchedDay({ ...searched, isPreselected: false }, listing),
        ),
        now: +nowIn(yield* select(selectListingTimeZone, listingId)),
      },
    )
    // The guest may have searched again or chosen a day meanwhile.
    if (searched !== (yield* select(selectPrefilledDate))) return
    const [proposed, ...others] = yield* select(selectReviewPricingDates, listingId)
    // A choice of the guest's own must not be overwritten. No days, or a single preselected one,
    // leave room for a proposal; a single day that isn't preselected, or two days of any kind,
    // count as chosen.
    const hasChosen = others.length > 0 || (proposed && !proposed.isPreselected)
    // Fitted a second time, now with the free end times, so the hours may be shorter than those
    // suggested for the fetch.
    const freeDay = chosenHours && !hasChosen ? fitSearchedDay(searched, listing, endTimes) : null
    // Reported with a null day as well, so that the check ends even when there is nothing to
    // propose.
    yield* put(checkPrefilledDateSuccess({ listingId, day: freeDay }))
    // A found listing has had its day filled in at once, with the whole minimum.
    if (freeDay && proposed && proposed.endTime !== freeDay.endTime) {
      // Replaces the proposed day only if its end differs. With no day filled in, nothing is added
      // here.
      yield* put(submitDateAndTimeForReviewSuccess({ listingId, days: [freeDay] }))
    }
  },
  (_message, { payload: { listingId } }) => checkPrefilledDateSuccess({ listingId, day: null }),
)

/** Requests the available times of the day that the guest is selecting. */
export function* getBookingDataWorker({ payload }: ReturnType<typeof getBookingData>) {
  const { listingId } = payload
  const { date } = yield* select(selectSelectedDate, listingId)
  // Gives nothing if no request can be made from the selected date, and the worker then ends
  // without touching the calendar.
  const day = handleStartTimeSelected(date, {
    spaceId: payload.parentSpaceId,
    listingId,
    timeIndex: payload.selectedTimeIndex,
    timeRange: 'start',
    requestEndTimesNext: true,
  })
  if (!day) return
  // The day has to be on record before the answer arrives, because `getBookingsForDayWorker`
  // discards times for any other day.
  yield* put(setScheduledDays({ listingId, date: day.dateKeyDay }))
  const { minimum_duration: minDuration, suggestedHours } = payload
  yield* put(
    getBookingListForDayRequest({ ...day.bookingRequestData, minDuration, suggestedHours }),
  )
}

export const getBookingsForDayWorker = quietWorker(
  'getBookingListForDayRequest',
  function* ({ payload: day }: ReturnType<typeof getBookingListForDayRequest>) {
    const { listingId, minDuration: minimumHours = 0, suggestedHours } = day
    try {
      const { full_service: fullService } = yield* select(selectListing, listingId)
      const now = +nowIn(yield* select(selectListingTimeZone, listingId))
      // A listing without full service details counts as not full service.
      const isFSV = fullService?.active ?? false
      const options = { isFSV, minimumHours, suggestedHours, now }
      // The last argument is a selector rather than a value, so the chosen hours can be read from
      // the state at the time of the call.
      const times = yield* fetchSelectedDayTimes(
        day,
        options,
        (state) => selectSelectedDate(state, listingId).chosenHours,
      )
      // Read after the fetch on purpose: a value from before it couldn't reveal that the guest has
      // moved on.
      const { dayScheduled } = (yield* select(selectNewBooking, listingId)).bookingCalendar
      // Stale response: the guest has selected another day.
      if (dayScheduled !== day.date) return

      const locale = yield* select(preferredLangSelector)
      // The localized lists come after the spread, since they replace the raw ones of the same
      // names.
      yield* put(
        getBookingListForDayRequestSuccess({
          listingId,
          ...times,
          startTimes: localizeTimes(times.startTimes, locale),
          endTimes: localizeTimes(times.endTimes, locale),
        }),
      )
    } catch (error) {
      // Without this reset `isLoadingTimes` would stay true after a failure. The error is thrown
      // again so that the surrounding `quietWorker` still receives it.
      yield* put(resetSelectedDate({ listingId }))
      throw error
    }
  },
  () => getBookingListForDayFailure(),
)
