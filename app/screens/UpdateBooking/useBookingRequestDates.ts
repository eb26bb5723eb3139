/*
 * Manages the days of a booking change and the time wheels of the day being edited. Selecting a
 * day or turning a wheel writes the start and chosen hours to the slice, and requests free times
 * where they are needed. The loaded times come back through the same slice, and the hours shown
 * are derived from all of these on each render instead of being stored. The list of days itself
 * changes only through the form, when a day is submitted or removed.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { TimeSide } from 'app/components/calendar/TimeWheels'
import { useClock } from 'app/components/calendar/useClock'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { getAllOverlappingTimeRanges, type TimePair } from 'app/i18n/timeRanges'
import { haveAnyTimesExpired, type ReviewDates } from 'app/i18n/timeUtils'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import {
  getNewSelectedTimes,
  getSuggestedHours,
  placeReviewDate,
} from 'app/records/bookings/reviewDates'
import { type ChosenHours, toChosenHours } from 'app/records/bookings/selectedDate'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import {
  getAvailableTimesForDayRequest,
  setOverlappingReviewDates,
  setSelectedTimeIndex,
} from './updateBookingSlice'
import { useBookingChange } from './useBookingChange'
import { useChangeForm } from './useChangeForm'

/** The times of each day, in the calendar's format for booked times. */
function getDayTimes(days: ReviewDates[]) {
  // Days that share a date are collected in one list, so two bookings of hours on the same date
  // give one key with two pairs.
  const times: Record<string, TimePair[]> = {}
  for (const { date, startTime, endTime } of days) {
    ;(times[date] ??= []).push([startTime.toLowerCase(), endTime.toLowerCase()])
  }
  return times
}

/**
 * Finds nothing both for a slot that is taken and for one that isn't in the list, for example
 * before the times have loaded.
 */
const findFree = (slots: PickerTime[], index: number) =>
  slots.find(({ available, time_index }) => available && time_index === index)

/** The days of a booking that its guest or host is changing, and the times of the day that is being edited. */
export function useBookingRequestDates(booking: BookingBundle, listing: ListingDetails) {
  const dispatch = useDispatch()
  const { booking_id: bookingId = '', view_as, space, timezone } = booking.details ?? {}
  const change = useBookingChange(bookingId)
  const { updateValues } = useChangeForm(bookingId)
  const { reviewDates, pickerStartTimes, pickerEndTimes } = change
  const isFSV = listing.full_service?.active ?? false
  const fsvMinimumHours = listing.full_service?.min_booking_duration_hours ?? 0
  const isGuest = view_as === BookingIdentifiers.GUEST
  // Hosts may agree to fewer hours.
  const minimumHours = (isGuest && listing.minimum_duration) || 0
  // Checked by the clock as well, because a date can pass while the screen stays open without any
  // state changing.
  const hasDateInPast = useClock(() =>
    haveAnyTimesExpired(reviewDates, 'reviewDates', timezone?.id),
  )
  // Settles which hours are shown from the stored start, the chosen hours and the end times. With
  // a minimum of two hours, a start of 20 needs an end of at least 24.
  const hours = getNewSelectedTimes(change.selectedStartIndex, change.chosenHours, pickerEndTimes, {
    isFSV,
    minimumHours: isFSV ? fsvMinimumHours : minimumHours,
  })
  // The derived hours may point to a slot that isn't free, so both are looked up again. Submitting
  // depends on finding them.
  const start = findFree(pickerStartTimes, hours.startIndex)
  const end = findFree(pickerEndTimes, hours.endIndex)

  useEffect(() => {
    const dates = getAllOverlappingTimeRanges(reviewDates)
    dispatch(setOverlappingReviewDates({ bookingId, dates }))
  }, [dispatch, bookingId, reviewDates])

  function getNewDayTimes(
    date: string,
    selectedTimeIndex: number | null,
    suggestedHours?: ChosenHours | null,
  ) {
    // '2030-03-09' gives '2030', '03' and '09': the parts stay strings and keep their zeros.
    const [year = '', month = '', day = ''] = date.split('-')
    const listingId = booking.details?.listing?.listing_id ?? ''
    const request = { day, month, year, spaceId: space?.space_id ?? '', bookingId, listingId }
    const options = { selectedTimeIndex, isFSV, fsvMinimumHours, suggestedHours }
    dispatch(getAvailableTimesForDayRequest({ ...request, ...options }))
  }

  const setDates = (dates: ReviewDates[]) => updateValues({ reviewDates: dates })

  return {
    reviewDates,
    overlappingReviewDates: change.overlappingReviewDates,
    pickerStartTimes,
    pickerEndTimes,
    pickersLoading: change.pickersLoading,
    pickersFailed: change.pickersFailed,
    selectedHours: hours,
    /** Both selected times are free. */
    areSelectedTimesFree: !!start && !!end,
    minimumHours,
    /** The current times of the booking: the calendar has them as booked, but the change may use them. */
    dayTimesAllowList: getDayTimes(getReviewsDatesAddOnsFromActiveBooking(booking).dates),
    hasDateInPast,
    isFSV,
    fsvMinimumHours,
    /** The day starts with the hours of the one that it replaces, or with the first day's, if they are free. */
    selectDay(date: string, editIndex?: number) {
      // Compared with undefined because 0 is a valid index, that of the first day.
      const replaced = editIndex === undefined ? undefined : reviewDates[editIndex]
      const chosenHours = toChosenHours(replaced)
      const startIndex = chosenHours?.startIndex ?? null
      // Stored before the request goes out, since the worker reads the chosen hours from the
      // state. If no day is replaced, the wheel keeps its current start and the chosen hours are
      // cleared.
      dispatch(
        setSelectedTimeIndex({
          bookingId,
          startIndex: startIndex ?? hours.startIndex,
          chosenHours,
        }),
      )
      // A replaced day brings its own hours, so nothing is suggested. For an added day the start
      // is null and the suggestion comes from the days already there.
      getNewDayTimes(date, startIndex, replaced ? null : getSuggestedHours(reviewDates, date))
    },
    onPressAddNew: () => Navigate('GuestUpdateCalendar', { bookingId }),
    onPressEditADay: (editIndex: number) =>
      Navigate('GuestUpdateCalendar', { bookingId, editIndex }),
    // Removes by position and not by date, since two entries may share a date.
    onPressRemoveADay: (index: number) =>
      setDates(reviewDates.filter((_day, place) => place !== index)),
    // Turning to a slot that isn't free is ignored, and so is any turn of the end with full
    // service.
    onTimePickerChange(index: number, side: TimeSide, date: string) {
      if (!findFree(side === 'start' ? pickerStartTimes : pickerEndTimes, index)) return
      if (side === 'end' && isFSV) return
      // While the times for a later start are loading, an earlier end can still be turned to.
      const startIndex = side === 'start' ? index : Math.min(hours.startIndex, index - 1)
      // Turning the start clears the chosen hours, so the end is worked out again; turning the end
      // fixes both. If the start shown is 20 and the end is turned to 16, the start becomes 15,
      // one slot before it, and new times are requested.
      const chosenHours = side === 'end' ? { startIndex, endIndex: index } : undefined
      dispatch(setSelectedTimeIndex({ bookingId, startIndex, chosenHours }))
      // The possible end times depend on the start.
      if (startIndex !== hours.startIndex) getNewDayTimes(date, startIndex)
    },
    // Does nothing, and stays on the calendar, unless both times are free. With an editIndex the
    // day is placed at an existing entry; the screen closes only after the form has the new days.
    onSubmitDateAndTime(date: string, editIndex?: number) {
      if (!start || !end) return
      const day = { date, startTime: start.time, endTime: end.time }
      setDates(placeReviewDate(reviewDates, day, editIndex))
      GoBack()
    },
  }
}
