/*
 * Renders the calendar step in which one day with its start and end time is picked for a booking
 * or an inquiry. The selection lives in the store: a press on the calendar or the time wheels goes
 * through the handlers, and its result comes back through selectors that feed both the pickers and
 * the validation. The validation decides about the warning, the submit button and whether a submit
 * has any effect. The year's availability is requested on mount and for each new space, and a
 * prefilled day has to wait for it. Unmounting clears the loaded months and the calendar state.
 */
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { formatTimeUseCountry } from 'app/i18n/dates'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { TimeUtils, type ReviewDates } from 'app/i18n/timeUtils'
import { Navigate } from 'app/navigation/navigationService'
import { showDialog } from 'app/platform/views/dialog'
import {
  clearBookingDatesForTheMonth,
  getBookingsListForYearRequest,
} from 'app/screens/Bookings/bookingsSlice'
import { resetCalendarState } from 'app/screens/NewBooking/bookingCalendarSlice'
import type { NewBookingParams } from 'app/screens/NewBooking/newBookingParams'
import {
  bookingListForDayError,
  selectBookedTimes,
  selectBookingListForMonth,
  selectDisabledMonthDays,
  selectEndTimes,
  selectIsLoadingState,
  selectPrefilledDate,
  selectSelectedDate,
  selectStartTimes,
  selectTimersLoading,
} from 'app/screens/NewBooking/newBookingSelectors'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { CalendarHeader } from './CalendarHeader'
import { getAllEndTimes, getFittingStarts } from './fixedLength'
import { useBookingCalendarState } from './useBookingCalendarState'
import { useBookingReviewDates } from './useBookingReviewDates'

/**
 * Two overlapping days give the warning, then the date and hours of the first, then those of the
 * second, all joined by single spaces. Without an overlap the text is empty, so the result can be
 * passed on unconditionally.
 */
function getOverlapWarning(days: ReviewDates[], locale?: string | null) {
  if (!days.length) return ''
  const labels = days.map(({ date, startTime, endTime }) => {
    const [start, end] = [startTime, endTime].map((time) => formatTimeUseCountry(locale, time))
    return `${localizeCommonDateString(date, locale)} ${start} - ${end}`
  })
  return [localized('screens.booking_calendar.times_overlap_warning'), ...labels].join(' ')
}

/** Picks a day of a booking or an inquiry with its times, and adds it to the chosen ones. */
export function BookingCalendarScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<NewBookingParams, 'BookingCalendarScreen'>>()
  const { parentSpaceId, minimum_duration, _id, isFSV = false, editIndex, nextRoute } = params
  const locale = useUserLocale()
  const selectedDate = useAppSelector(selectSelectedDate)
  const startTimes = useAppSelector(selectStartTimes)
  const endTimes = useAppSelector(selectEndTimes)
  const isLoadingTimes = useAppSelector(selectTimersLoading)
  const isLoadingYear = useAppSelector(selectIsLoadingState)
  const disabledMonthDays = useAppSelector(selectDisabledMonthDays)
  const bookedTimes = useAppSelector(selectBookedTimes)
  const prefilledDate = useAppSelector(selectPrefilledDate)
  // An empty list means that no month has arrived yet. Both the retry and the prefilled day depend
  // on this.
  const hasMonths = Object.keys(useAppSelector(selectBookingListForMonth)).length > 0
  const hasDayFailed = useAppSelector(bookingListForDayError)
  const { closeBottomSheet } = useBottomSheet()
  const { onSelectMonth, onSelectDate, onSelectTime } = useBookingCalendarState()
  const days = useBookingReviewDates(selectedDate, startTimes, endTimes, {
    editIndex,
    isFSV,
    minimumHours: minimum_duration,
  })
  const hasOverlap = days.overlappingReviewDayTimes.length > 0

  const loadYear = () =>
    void dispatch(
      getBookingsListForYearRequest({
        spaceId: parentSpaceId,
        year: TimeUtils.getCurrentYear(),
      }),
    )
  // Calls the latest loadYear without making it a dependency. loadYear is a new function on each
  // render, so listing it below would reload the year every time.
  const loadFirst = useEffectEvent(loadYear)
  useEffect(() => {
    loadFirst()
    // Runs on unmount and also before the year of another parentSpaceId is requested, so months
    // and a selection of the previous space don't linger.
    return () => {
      dispatch(clearBookingDatesForTheMonth())
      dispatch(resetCalendarState())
    }
  }, [dispatch, parentSpaceId])
  // The condition holds only while no month is there and no request is running, so a year that has
  // loaded isn't fetched again.
  useRetryOnReconnect(!hasMonths && !isLoadingYear, loadYear)

  // useFocusEffect runs its effect again whenever the callback changes. Without useCallback, each
  // render in focus would report the screen once more.
  useFocusEffect(useCallback(() => ScreenAnalytics('Booking Availability'), []))

  const selectDay = (dateString: string, isPrefilled = false) =>
    onSelectDate({ dateString }, minimum_duration, parentSpaceId, isPrefilled, _id)

  // The prefilled day is chosen only on a fresh start. Adding a further day, having days in the
  // booking already, or having a date selected each rule it out, so it can't replace something the
  // guest has picked.
  const choosePrefilledDay = useEffectEvent(() => {
    const isFirst = !params.extendADay && !days.reviewPricingDates.length && !selectedDate.date
    if (prefilledDate && isFirst) selectDay(prefilledDate.dateString, true)
  })
  // Depends on the boolean and not on the list of months, so it runs when the first month arrives
  // and not for each later one.
  useEffect(() => {
    if (hasMonths) choosePrefilledDay()
  }, [hasMonths])

  useEffect(() => {
    if (!hasDayFailed) return
    closeBottomSheet(BottomSheetNames.SelectBookingTime)
    void showDialog('', localized('common.exceptions.something_went_wrong'), [
      { text: localized('common.actions.alerts.ok'), style: 'cancel' },
    ])
  }, [hasDayFailed, closeBottomSheet])

  // Does nothing for an overlapping or invalid day, whatever the state of the button. The day is
  // added first. Then the guest either moves on to nextRoute once the sheet is closed, with the
  // calendar staying below, or goes back with the selection reset.
  function submit() {
    if (hasOverlap || !days.isSelectedDateTimeValid) return
    days.submitSelectedDate()
    if (nextRoute) {
      // The way back leads to the calendar, where another day can be pressed.
      closeBottomSheet(BottomSheetNames.SelectBookingTime, () => Navigate(...nextRoute))
    } else {
      dispatch(resetCalendarState())
      navigation.goBack()
    }
  }

  // With isFSV the guest chooses only the start: the start wheel gets the starts that fit the
  // minimum duration, and the end wheel gets its own full list but is disabled. A missing index
  // falls back to 0, the first row. Submitting is also held back while times are loading, because
  // the lists may be about to change.
  return (
    <ScreenContainer>
      <CalendarHeader />
      <CalendarDateAndTime
        calendarSelectedDay={selectedDate.date ?? ''}
        disabledMonthDays={disabledMonthDays}
        bookedTimes={bookedTimes}
        pickerStartTimes={isFSV ? getFittingStarts(startTimes, minimum_duration) : startTimes}
        pickerEndTimes={isFSV ? getAllEndTimes(locale) : endTimes}
        selectedStartTimeIndex={selectedDate.startTimeIndex ?? 0}
        selectedEndTimeIndex={selectedDate.endTimeIndex ?? 0}
        pickersLoading={isLoadingTimes}
        isLoading={isLoadingYear}
        warningMessage={getOverlapWarning(days.overlappingReviewDayTimes, locale)}
        selectTimeDisabled={!days.isSelectedDateTimeValid || hasOverlap || isLoadingTimes}
        disableEndTimes={isFSV}
        minBookingDuration={minimum_duration}
        onCalendarDayPress={({ dateString }) => selectDay(dateString)}
        onVisibleMonthsChange={([month]) => {
          // The list of visible months can be empty, which leaves month undefined. Only the first
          // visible month is requested.
          if (month) onSelectMonth(month, parentSpaceId)
        }}
        onTimePickerChange={(index, side) =>
          onSelectTime(index, side, minimum_duration, parentSpaceId, _id, isFSV)
        }
        onSubmitDateAndTime={submit}
      />
    </ScreenContainer>
  )
}
