import { useDispatch } from 'react-redux'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { submitDateAndTimeForReviewSuccess } from 'app/screens/NewBooking/bookingCalendarSlice'
import { selectReviewPricingDates } from 'app/screens/NewBooking/newBookingSelectors'
import {
  getChosenDay,
  getOverlappingReviewDates,
  placeReviewDate,
} from 'app/screens/NewBooking/reviewDates'
import type { SelectedDate } from 'app/records/bookings/selectedDate'
import { useAppSelector } from 'app/session/useAppSelector'

type Options = { editIndex?: number | null; isFSV: boolean; minimumHours: number }

/** Puts the day that is being chosen among the days that the booking has already. */
export function useBookingReviewDates(
  listingId: string,
  selectedDate: SelectedDate,
  startTimes: PickerTime[],
  endTimes: PickerTime[],
  { editIndex, ...length }: Options,
) {
  const dispatch = useDispatch()
  const reviewPricingDates = useAppSelector((state) => selectReviewPricingDates(state, listingId))
  const day = getChosenDay(selectedDate, startTimes, endTimes, length)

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
    isSelectedDateTimeValid: !!day,
    submitSelectedDate,
  }
}
