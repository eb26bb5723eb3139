/*
 * Reads the chosen day, start slot and hours of one listing from the store, derives the valid
 * hours and the warnings from them, and hands everything to the calendar with its time wheels.
 * Presses go to the handlers of useBookingCalendarState, and the changed store state comes back
 * through the selectors. Submitting passes the day to useBookingReviewDates, then opens the next
 * route or goes back. The calendar state is reset when the screen unmounts.
 */
import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { isEqual } from 'app/basics/isEqual'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { OpenRoute } from 'app/navigation/navigationService'
import { resetCalendarState } from 'app/records/bookingInProgress/bookingCalendarSlice'
import {
  bookingListForDayError,
  selectEndTimes,
  selectSelectedDate,
  selectStartTimes,
  selectTimersLoading,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { selectProposedDay } from 'app/records/bookingInProgress/searchedDay'
import { useBookingStep } from 'app/records/bookingInProgress/useNewBooking'
import { getAllEndTimes } from 'app/records/bookings/fixedLength'
import { getOverlapWarning } from 'app/records/bookings/getOverlapWarning'
import { getTimesWarning } from 'app/records/bookings/getTimesWarning'
import { getNewSelectedTimes } from 'app/records/bookings/reviewDates'
import { useBookedDays, useTimesFailure } from 'app/records/bookings/useBookedDays'
import { selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { CalendarHeader } from './calendar/CalendarHeader'
import { useBookingCalendarState } from './calendar/useBookingCalendarState'
import { useBookingReviewDates } from './calendar/useBookingReviewDates'
import type { NewBookingParams } from './newBookingParams'

/** Selects a day with its times, and adds it to the days of a booking or an inquiry, or replaces one. */
export function BookingCalendarScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<NewBookingParams, 'BookingCalendarScreen'>>()
  const { parentSpaceId, minimum_duration, isFSV = false, editIndex, nextRoute } = params
  const listingId = params._id
  const locale = useUserLocale()
  const { date, startTimeIndex, chosenHours } = useAppSelector((state) =>
    selectSelectedDate(state, listingId),
  )
  const startTimes = useAppSelector((state) => selectStartTimes(state, listingId))
  const endTimes = useAppSelector((state) => selectEndTimes(state, listingId))
  const isLoadingTimes = useAppSelector((state) => selectTimersLoading(state, listingId))
  const { isLoading, disabledMonthDays, bookedTimes, hasMonths, isDayLoaded, failure } =
    useBookedDays(parentSpaceId, listingId, date)
  const proposedDay = useAppSelector((state) => selectProposedDay(state, listingId))
  useBookingStep(listingId)
  useTimesFailure(!!useAppSelector(bookingListForDayError))
  const { closeBottomSheet } = useBottomSheet()
  const { onSelectMonth, onSelectDate, onSelectTime } = useBookingCalendarState(listingId)
  // Used both to work out the hours and to word the warning, so the two judge by the same minimum.
  // With isFSV the end wheel is also disabled and gets its list from getAllEndTimes, not from the
  // loaded times.
  const length = { isFSV, minimumHours: minimum_duration }
  // Null as long as no start slot is chosen. The check is against null because slot 0 is a valid
  // start and would fail a test for truthiness.
  const hours =
    startTimeIndex === null
      ? null
      : getNewSelectedTimes(startTimeIndex, chosenHours, endTimes, length)
  // The wheels stay where they are until the times of another day have loaded.
  const [shownHours, setShownHours] = useState(hours)
  // Missing hours count as an answer only once a day is chosen and its times have loaded; then the
  // wheels are cleared. Before that, null just means "not known yet", and the old hours stay.
  const isKnown = !!hours || (!!date && !isLoadingTimes)
  // Setting state during the render makes React render again before the outdated hours reach the
  // screen. The comparison ends the cycle: once shownHours equals hours, nothing more is set.
  if (isKnown && !isEqual(hours, shownHours)) setShownHours(hours)
  // Takes the current hours, not shownHours, so the checks and the submitted day don't rest on
  // hours that the wheels still show from the previous day.
  const days = useBookingReviewDates(listingId, date, hours, startTimes, endTimes, editIndex)
  const hasOverlap = days.overlappingReviewDayTimes.length > 0
  // Held back during loading, so the guest isn't told that times are taken before the times of the
  // new day are there.
  const areTimesTaken = days.areTimesTaken && !isLoadingTimes

  // The cleanup also runs if listingId changes, and then resets the listing that is being left,
  // since it closes over the old ID.
  useEffect(() => () => void dispatch(resetCalendarState({ listingId })), [dispatch, listingId])

  // Reports the screen each time it gains focus, so also on the way back from the next route.
  // Without useCallback the effect would run again after each render.
  useFocusEffect(useCallback(() => ScreenAnalytics('Booking Availability'), []))

  // A day that replaces another one keeps its times.
  const replaced = editIndex === undefined ? undefined : days.reviewPricingDates.at(editIndex)
  // Shared by taps and by the proposed day; isPrefilled tells the handler which of the two it was.
  const selectDay = (dateString: string, isPrefilled = false) =>
    onSelectDate({ dateString }, minimum_duration, parentSpaceId, { isPrefilled, replaced })

  // An effect event sees the latest values without being a dependency, so choosing a day doesn't
  // run the effect below again. The proposed day is used only for a first day: not with
  // extendADay, not if the booking already has days, and not over a date that is already chosen.
  const choosePrefilledDay = useEffectEvent(() => {
    const isFirst = !params.extendADay && !days.reviewPricingDates.length && !date
    if (proposedDay && isFirst) selectDay(proposedDay.date, true)
  })
  // Waits until the months are there, then tries the proposed day. Later changes of the date don't
  // bring it back.
  useEffect(() => {
    if (hasMonths) choosePrefilledDay()
  }, [hasMonths])

  // Only one message is shown, and the order sets the priority: a start in the past hides an
  // overlap, and an overlap hides any problem with the times themselves.
  function getWarning() {
    if (days.hasStartPassed) return localized('components.date_and_time.error.start_time_in_past')
    if (hasOverlap) return getOverlapWarning(days.overlappingReviewDayTimes, locale)
    return getTimesWarning(areTimesTaken, hours, length)
  }

  // Checks the overlap and the validity itself, so an invalid day isn't added even if the call
  // doesn't come from an enabled button.
  function submit() {
    if (hasOverlap || !days.isSelectedDateTimeValid) return
    days.submitSelectedDate()
    if (nextRoute) {
      // The calendar stays in the stack: the guest can go back and select another day.
      closeBottomSheet(BottomSheetNames.SelectBookingTime, () => OpenRoute(nextRoute))
    } else {
      // Only the way back resets the state here. With a nextRoute the screen stays mounted, so the
      // chosen day is still selected when the guest returns.
      dispatch(resetCalendarState({ listingId }))
      navigation.goBack()
    }
  }

  return (
    <ScreenContainer edges={['top', 'left', 'right']}>
      <CalendarHeader listingId={listingId} />
      {failure && <LoadFailure {...failure} />}
      <CalendarDateAndTime
        calendarSelectedDay={date ?? ''}
        disabledMonthDays={disabledMonthDays}
        bookedTimes={bookedTimes}
        pickerStartTimes={startTimes}
        pickerEndTimes={isFSV ? getAllEndTimes(locale) : endTimes}
        selectedStartTimeIndex={shownHours?.startIndex}
        selectedEndTimeIndex={shownHours?.endIndex}
        pickersLoading={isLoadingTimes}
        isLoading={isLoading}
        // Hours outside the opening hours aren't among the booked ones.
        hideAvailability={
          !isDayLoaded ||
          (areTimesTaken &&
            !bookedTimes[date ?? '']?.length &&
            startTimes.some(({ available }) => available))
        }
        warningMessage={getWarning()}
        selectTimeDisabled={!days.isSelectedDateTimeValid || hasOverlap || isLoadingTimes}
        disableEndTimes={isFSV}
        minBookingDuration={minimum_duration}
        timeZone={useAppSelector((state) => selectListingTimeZone(state, listingId))}
        onCalendarDayPress={({ dateString }) => selectDay(dateString)}
        onVisibleMonthsChange={([month]) => {
          // The list of visible months may be empty; otherwise only its first month is reported.
          if (month) onSelectMonth(month, parentSpaceId)
        }}
        onTimePickerChange={(index, side) =>
          onSelectTime(index, side, minimum_duration, parentSpaceId, isFSV)
        }
        onSubmitDateAndTime={submit}
      />
    </ScreenContainer>
  )
}
