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
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { placeReviewDate } from 'app/screens/NewBooking/reviewDates'
import { useAppSelector } from 'app/session/useAppSelector'
import { turnWheel } from './turnWheel'
import {
  selectGuestUpdateReviewDates,
  selectOverlappingReviewDates,
  selectPickerEndTimes,
  selectPickersFailed,
  selectPickersLoading,
  selectPickerStartTimes,
  selectSelectedEndIndex,
  selectSelectedStartIndex,
} from './updateBookingSelectors'
import {
  getAvailableTimesForDayRequest,
  setOverlappingReviewDates,
  setReviewDates,
  setSelectedTimeIndex,
} from './updateBookingSlice'

/** The times of each day, as the calendar writes booked ones. */
function getDayTimes(days: ReviewDates[]) {
  const times: Record<string, TimePair[]> = {}
  for (const { date, startTime, endTime } of days) {
    ;(times[date] ??= []).push([startTime.toLowerCase(), endTime.toLowerCase()])
  }
  return times
}

const findFree = (slots: PickerTime[], index: number) =>
  slots.find(({ available, time_index }) => available && time_index === index)

/** The days of a booking that its guest or its host is changing, and the times of the one in work. */
export function useBookingRequestDates(activeBooking?: BookingBundle | null) {
  const dispatch = useDispatch()
  const reviewDates = useAppSelector(selectGuestUpdateReviewDates)
  const overlappingReviewDates = useAppSelector(selectOverlappingReviewDates)
  const pickerStartTimes = useAppSelector(selectPickerStartTimes)
  const pickerEndTimes = useAppSelector(selectPickerEndTimes)
  const startIndex = useAppSelector(selectSelectedStartIndex)
  const endIndex = useAppSelector(selectSelectedEndIndex)
  const { full_service } = useAppSelector(selectActiveListing)
  const isFSV = full_service?.active ?? false
  const fsvMinimumHours = full_service?.min_booking_duration_hours ?? 0
  const { view_as, space, listing, timezone } = activeBooking?.details ?? {}
  const hasDayBegun = useClock(() => haveAnyTimesExpired(reviewDates, 'reviewDates', timezone?.id))
  const start = findFree(pickerStartTimes, startIndex)
  const end = findFree(pickerEndTimes, endIndex)

  useEffect(() => {
    dispatch(setOverlappingReviewDates(getAllOverlappingTimeRanges(reviewDates)))
  }, [dispatch, reviewDates])

  function getNewDayTimes(
    date: string,
    spaceId: string,
    bookingId: string,
    selectedTimeIndex: number | null,
    listingId: string,
    wanted?: Partial<ReviewDates>,
  ) {
    const [year = '', month = '', day = ''] = date.split('-')
    const of = { day, month, year, spaceId, bookingId, listingId }
    const rules = { isFSV, fsvMinimumHours }
    dispatch(getAvailableTimesForDayRequest({ ...of, selectedTimeIndex, ...rules, wanted }))
  }

  function openCalendar(editIndex?: number) {
    if (!space?.space_id) return
    Navigate('GuestUpdateCalendar', {
      parentSpaceId: space.space_id,
      listingId: listing?.listing_id ?? '',
      isFSV,
      ...(editIndex !== undefined && { editIndex }),
    })
  }

  return {
    reviewDates,
    overlappingReviewDates,
    pickerStartTimes,
    pickerEndTimes,
    pickersLoading: useAppSelector(selectPickersLoading),
    pickersFailed: useAppSelector(selectPickersFailed),
    selectedStartTimeIndex: startIndex,
    selectedEndTimeIndex: endIndex,
    /** Both wheels stand on times that are free. */
    areSelectedTimesFree: !!start && !!end,
    /** Until the change is accepted the space stays booked for the times before it. */
    dayTimesAllowList: getDayTimes(getReviewsDatesAddOnsFromActiveBooking(activeBooking).dates),
    hasDateInPast: hasDayBegun,
    fsvMinimumHours,
    getNewDayTimes,
    onPressAddNew: () => openCalendar(),
    onPressEditADay: (editIndex: number) => openCalendar(editIndex),
    onPressRemoveADay: (index: number) =>
      void dispatch(setReviewDates(reviewDates.filter((_day, place) => place !== index))),
    onTimePickerChange(
      index: number,
      side: TimeSide,
      date: string,
      spaceId: string,
      bookingId: string,
      listingId: string,
    ) {
      const isGuest = view_as === BookingIdentifiers.GUEST
      const isFixed = side === 'end' && isFSV && isGuest
      if (!isFixed && !findFree(side === 'start' ? pickerStartTimes : pickerEndTimes, index)) return
      // What can end the booking depends on its start.
      if (side === 'start') {
        getNewDayTimes(date, spaceId, bookingId, index, listingId, { endTime: end?.time })
      }
      const rules = { isFSV, fsvMinimumHours, isGuest }
      dispatch(setSelectedTimeIndex(turnWheel(side, index, { startIndex, endIndex }, rules)))
    },
    onSubmitDateAndTime(date: string, editIndex?: number) {
      if (!start || !end) return
      const day = { date, startTime: start.time, endTime: end.time }
      dispatch(setReviewDates(placeReviewDate(reviewDates, day, editIndex)))
      GoBack()
    },
  }
}
