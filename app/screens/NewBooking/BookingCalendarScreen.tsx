import { useFocusEffect, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import CalendarDateAndTime from 'app/components/calendar/CalendarDateAndTime'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { OpenRoute } from 'app/navigation/navigationService'
import { resetCalendarState } from './bookingCalendarSlice'
import { getOverlapWarning } from './getOverlapWarning'
import type { NewBookingParams } from './newBookingParams'
import {
  bookingListForDayError,
  selectEndTimes,
  selectPrefilledDate,
  selectSelectedDate,
  selectStartTimes,
  selectTimersLoading,
} from './newBookingSelectors'
import { useBookedDays, useTimesFailure } from './useBookedDays'
import { selectDraftTimeZone } from './bookingDrafts'
import { useDraftStep } from './useDraft'
import { useAppSelector } from 'app/session/useAppSelector'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { CalendarHeader } from './calendar/CalendarHeader'
import { getAllEndTimes, getFittingStarts } from './fixedLength'
import { useBookingCalendarState } from './calendar/useBookingCalendarState'
import { useBookingReviewDates } from './calendar/useBookingReviewDates'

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
  const { isLoading, disabledMonthDays, bookedTimes, hasMonths } = useBookedDays(parentSpaceId, _id)
  const prefilledDate = useAppSelector(selectPrefilledDate)
  useDraftStep(_id)
  useTimesFailure(!!useAppSelector(bookingListForDayError))
  const { closeBottomSheet } = useBottomSheet()
  const { onSelectMonth, onSelectDate, onSelectTime } = useBookingCalendarState()
  const days = useBookingReviewDates(selectedDate, startTimes, endTimes, {
    editIndex,
    isFSV,
    minimumHours: minimum_duration,
  })
  const hasOverlap = days.overlappingReviewDayTimes.length > 0

  useEffect(() => () => void dispatch(resetCalendarState()), [dispatch])

  useFocusEffect(useCallback(() => ScreenAnalytics('Booking Availability'), []))

  const selectDay = (dateString: string, isPrefilled = false) =>
    onSelectDate({ dateString }, minimum_duration, parentSpaceId, isPrefilled, _id)

  const choosePrefilledDay = useEffectEvent(() => {
    const isFirst = !params.extendADay && !days.reviewPricingDates.length && !selectedDate.date
    if (prefilledDate && isFirst) selectDay(prefilledDate.dateString, true)
  })
  useEffect(() => {
    if (hasMonths) choosePrefilledDay()
  }, [hasMonths])

  function submit() {
    if (hasOverlap || !days.isSelectedDateTimeValid) return
    days.submitSelectedDate()
    if (nextRoute) {
      // The way back leads to the calendar, where another day can be pressed.
      closeBottomSheet(BottomSheetNames.SelectBookingTime, () => OpenRoute(nextRoute))
    } else {
      dispatch(resetCalendarState())
      navigation.goBack()
    }
  }

  return (
    <ScreenContainer edges={['top', 'left', 'right']}>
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
        isLoading={isLoading}
        warningMessage={getOverlapWarning(days.overlappingReviewDayTimes, locale)}
        selectTimeDisabled={!days.isSelectedDateTimeValid || hasOverlap || isLoadingTimes}
        disableEndTimes={isFSV}
        minBookingDuration={minimum_duration}
        timeZone={useAppSelector(selectDraftTimeZone)}
        onCalendarDayPress={({ dateString }) => selectDay(dateString)}
        onVisibleMonthsChange={([month]) => {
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
