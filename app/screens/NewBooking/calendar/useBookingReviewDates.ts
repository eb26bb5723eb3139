/*
 * Combines the date and hours being chosen with the lists of available times into one day, and
 * checks that day against those already in the booking. The results are recomputed on each render
 * and only reported. Nothing reaches the store until submitSelectedDate is called.
 */
import { useDispatch } from 'react-redux'
import { useClock } from 'app/components/calendar/useClock'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { haveAnyTimesExpired } from 'app/i18n/timeUtils'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { selectReviewPricingDates } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  getChosenDay,
  getOverlappingReviewDates,
  placeReviewDate,
} from 'app/records/bookings/reviewDates'
import { type ChosenHours, toReviewDates } from 'app/records/bookings/selectedDate'
import { selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Validates the day that is being chosen, and adds it to the days of the booking. */
export function useBookingReviewDates(
  listingId: string,
  date: string | null,
  hours: ChosenHours | null,
  startTimes: PickerTime[],
  endTimes: PickerTime[],
  editIndex?: number,
) {
  const dispatch = useDispatch()
  const reviewPricingDates = useAppSelector((state) => selectReviewPricingDates(state, listingId))
  const timeZone = useAppSelector((state) => selectListingTimeZone(state, listingId))
  const day = getChosenDay(date, hours, startTimes, endTimes)
  // The server lists a start that has passed as taken.
  const selected = date && hours ? [toReviewDates(date, hours)] : []
  // Checks the date and hours themselves instead of the day found above. Once the server no longer
  // lists the start, that day is missing, and a start that has passed would look like one that is
  // merely taken.
  const hasStartPassed = useClock(() => haveAnyTimesExpired(selected, 'reviewDates', timeZone))

  // Requires only that there is a day. Overlaps and a passed start are for the caller to check
  // beforehand, through the values returned below. The whole new list is dispatched, not just the
  // added day.
  function submitSelectedDate() {
    if (!day) return
    const days = placeReviewDate(reviewPricingDates, day, editIndex)
    dispatch(submitDateAndTimeForReviewSuccess({ listingId, days }))
  }

  return {
    reviewPricingDates,
    overlappingReviewDayTimes: day
      ? getOverlappingReviewDates(reviewPricingDates, day, editIndex)
      : [],
    hasStartPassed,
    /** The day has times, but not all of them are free. */
    areTimesTaken: !!hours && !day,
    isSelectedDateTimeValid: !!day && !hasStartPassed,
    submitSelectedDate,
  }
}
