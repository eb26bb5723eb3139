import { useStore } from 'react-redux'
import { PricingCalcTimeFieldAnalytics } from 'app/analytics/bookingEvents'
import type { CalendarDay } from 'app/components/calendar/monthDays'
import { sortValidTimes } from 'app/components/calendar/slotChecks'
import type { TimeSide } from 'app/components/calendar/TimeWheels'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { nowIn } from 'app/i18n/dates'
import type { ReviewDates } from 'app/i18n/timeUtils'
import {
  setDateSelected,
  setSelectedDay,
  setTimersLoading,
} from 'app/records/bookingInProgress/bookingCalendarSlice'
import {
  selectEndTimes,
  selectSelectedDate,
  selectStartTimes,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { selectCalendar } from 'app/records/bookings/bookingsSelectors'
import { getBookingData, getBookingsListForMonthRequest } from 'app/records/bookings/bookingsSlice'
import { getEndIndex } from 'app/records/bookings/reviewDates'
import { toEndFields, toStartFields, toTimeFields } from 'app/records/bookings/selectedDate'
import { selectListingTimeZone } from 'app/records/listings/listingSelectors'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** Milliseconds before the sheet opens automatically, so that the calendar has rendered. */
const PREFILLED_DELAY = 100

/** The event handlers of the calendar: for its months, its days and the time wheels. */
export function useBookingCalendarState(listingId: string) {
  const { dispatch, getState } = useStore<RootState>()
  const { openBottomSheet } = useBottomSheet()
  const selectedDate = useAppSelector((state) => selectSelectedDate(state, listingId))
  const startTimes = useAppSelector((state) => selectStartTimes(state, listingId))
  const endTimes = useAppSelector((state) => selectEndTimes(state, listingId))
  const timeZone = useAppSelector((state) => selectListingTimeZone(state, listingId))

  function onSelectMonth({ month, year }: Pick<CalendarDay, 'month' | 'year'>, spaceId: string) {
    const date = `${month}-${year}`
    const { months } = selectCalendar(getState(), spaceId)
    if (months[date]) return
    dispatch(getBookingsListForMonthRequest({ spaceId, listingId, date, month, year }))
  }

  function onSelectDate(
    { dateString }: Pick<CalendarDay, 'dateString'>,
    minimum_duration: number,
    parentSpaceId: string,
    { isPrefilled = false, replaced }: { isPrefilled?: boolean; replaced?: ReviewDates } = {},
  ) {
    // Only a month that has failed to load is missing, or the last one, if it isn't over yet where the space is.
    const [year, month] = dateString.split('-').map(Number)
    onSelectMonth({ year, month }, parentSpaceId)
    // A day that is tapped again keeps its times. Only the available ones are refetched.
    let chosenStart = dateString === selectedDate.date ? selectedDate.startTimeIndex : null
    if (chosenStart === null) {
      dispatch(setSelectedDay({ listingId, day: dateString }))
      if (replaced) {
        const selected = toTimeFields(replaced)
        dispatch(setDateSelected({ listingId, selected }))
        chosenStart = selected.startTimeIndex
      }
    } else {
      dispatch(setTimersLoading({ listingId, isLoading: true }))
    }
    const open = () => openBottomSheet(BottomSheetNames.SelectBookingTime, true)
    if (isPrefilled) setTimeout(open, PREFILLED_DELAY)
    else open()
    dispatch(
      getBookingData({
        minimum_duration,
        selectedTimeIndex: chosenStart,
        parentSpaceId,
        listingId,
      }),
    )
  }

  function onSelectTime(
    index: number,
    side: TimeSide,
    minimum_duration: number,
    parentSpaceId: string,
    isFSV: boolean,
  ) {
    dispatch(setTimersLoading({ listingId, isLoading: true }))
    PricingCalcTimeFieldAnalytics()
    const { date, endTimeIndex } = selectedDate
    const now = +nowIn(timeZone)
    const slots = sortValidTimes(side === 'start' ? startTimes : endTimes, date, now)
    const slot = slots.find(({ time_index }) => time_index === index)
    if (!slot || (side === 'end' && isFSV)) {
      dispatch(setTimersLoading({ listingId, isLoading: false }))
    } else if (side === 'end') {
      dispatch(setDateSelected({ listingId, selected: toEndFields(slot) }))
      dispatch(setTimersLoading({ listingId, isLoading: false }))
    } else {
      const chosen = { startIndex: index, endIndex: endTimeIndex }
      const endIndex = getEndIndex(chosen, { isFSV, minimumHours: minimum_duration })
      const end = sortValidTimes(endTimes, date, now).find(
        ({ time_index }) => time_index === endIndex,
      )
      dispatch(
        getBookingData({ minimum_duration, selectedTimeIndex: index, parentSpaceId, listingId }),
      )
      // If the text of the end isn't known yet, it follows with the available times for the new start.
      const selected = { ...toStartFields(slot), ...toEndFields(end), endTimeIndex: endIndex }
      dispatch(setDateSelected({ listingId, selected }))
    }
  }

  return { onSelectMonth, onSelectDate, onSelectTime }
}
