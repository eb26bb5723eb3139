import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { TimeSide } from 'app/components/calendar/TimeWheels'
import { useClock } from 'app/components/calendar/useClock'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { getAllOverlappingTimeRanges, type TimePair } from 'app/i18n/timeRanges'
import { timeSlotTable } from 'app/i18n/timeSlots'
import { haveAnyTimesExpired, type ReviewDates } from 'app/i18n/timeUtils'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import { placeReviewDate } from 'app/records/bookings/reviewDates'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { turnWheel } from './turnWheel'
import {
  getAvailableTimesForDayRequest,
  setOverlappingReviewDates,
  setSelectedTimeIndex,
} from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'
import { useChangeForm } from './useChangeForm'

/** The times of each day, in the calendar's format for booked times. */
function getDayTimes(days: ReviewDates[]) {
  const times: Record<string, TimePair[]> = {}
  for (const { date, startTime, endTime } of days) {
    ;(times[date] ??= []).push([startTime.toLowerCase(), endTime.toLowerCase()])
  }
  return times
}

const findFree = (slots: PickerTime[], index: number) =>
  slots.find(({ available, time_index }) => available && time_index === index)

/** The days of a booking that its guest or host is changing, and the times of the day that is being edited. */
export function useBookingRequestDates(booking: BookingBundle, listing: ListingDetails) {
  const dispatch = useDispatch()
  const { booking_id: bookingId = '', view_as, space, timezone } = booking.details ?? {}
  const change = useBookingChange(bookingId)
  const { updateValues } = useChangeForm(bookingId)
  const { reviewDates, pickerStartTimes, pickerEndTimes } = change
  const { selectedStartIndex: startIndex, selectedEndIndex: endIndex } = change
  const isFSV = listing.full_service?.active ?? false
  const fsvMinimumHours = listing.full_service?.min_booking_duration_hours ?? 0
  const isGuest = view_as === BookingIdentifiers.GUEST
  // Hosts may agree to fewer hours.
  const minimumHours = (isGuest && listing.minimum_duration) || 0
  const hasDateInPast = useClock(() =>
    haveAnyTimesExpired(reviewDates, 'reviewDates', timezone?.id),
  )
  const start = findFree(pickerStartTimes, startIndex)
  const end = findFree(pickerEndTimes, endIndex)

  useEffect(() => {
    const dates = getAllOverlappingTimeRanges(reviewDates)
    dispatch(setOverlappingReviewDates({ bookingId, dates }))
  }, [dispatch, bookingId, reviewDates])

  function getNewDayTimes(
    date: string,
    selectedTimeIndex: number | null,
    preferredTimes?: Partial<ReviewDates>,
  ) {
    const [year = '', month = '', day = ''] = date.split('-')
    const listingId = booking.details?.listing?.listing_id ?? ''
    const request = { day, month, year, spaceId: space?.space_id ?? '', bookingId, listingId }
    const rules = { isFSV, fsvMinimumHours, minimumHours }
    dispatch(
      getAvailableTimesForDayRequest({ ...request, selectedTimeIndex, ...rules, preferredTimes }),
    )
  }

  const setDates = (dates: ReviewDates[]) => updateValues({ reviewDates: dates })

  return {
    reviewDates,
    overlappingReviewDates: change.overlappingReviewDates,
    pickerStartTimes,
    pickerEndTimes,
    pickersLoading: change.pickersLoading,
    pickersFailed: change.pickersFailed,
    selectedStartTimeIndex: startIndex,
    selectedEndTimeIndex: endIndex,
    /** Both selected times are free. */
    areSelectedTimesFree: !!start && !!end,
    minimumHours,
    /** The current times of the booking: the calendar has them as booked, but the change may use them. */
    dayTimesAllowList: getDayTimes(getReviewsDatesAddOnsFromActiveBooking(booking).dates),
    hasDateInPast,
    isFSV,
    fsvMinimumHours,
    getNewDayTimes,
    onPressAddNew: () => Navigate('GuestUpdateCalendar', { bookingId }),
    onPressEditADay: (editIndex: number) =>
      Navigate('GuestUpdateCalendar', { bookingId, editIndex }),
    onPressRemoveADay: (index: number) =>
      setDates(reviewDates.filter((_day, place) => place !== index)),
    onTimePickerChange(index: number, side: TimeSide, date: string) {
      const isFixed = side === 'end' && isFSV && isGuest
      const turned = findFree(side === 'start' ? pickerStartTimes : pickerEndTimes, index)
      if (!isFixed && !turned) return
      const rules = { isFSV, isGuest, minimumHours: isFSV ? fsvMinimumHours : minimumHours }
      const wheels = turnWheel(side, index, { startIndex, endIndex }, rules)
      // The possible end times depend on the start.
      if (side === 'start') {
        getNewDayTimes(date, index, { endTime: timeSlotTable.at(wheels.endIndex)?.time })
      }
      // The response of a pending request, maybe for another day, would restore the previous end: replace it.
      else if (change.pickersLoading) {
        const startTime = findFree(pickerStartTimes, wheels.startIndex)?.time
        getNewDayTimes(date, null, { startTime, endTime: turned?.time })
      }
      dispatch(setSelectedTimeIndex({ bookingId, ...wheels }))
    },
    onSubmitDateAndTime(date: string, editIndex?: number) {
      if (!start || !end) return
      const day = { date, startTime: start.time, endTime: end.time }
      setDates(placeReviewDate(reviewDates, day, editIndex))
      GoBack()
    },
  }
}
