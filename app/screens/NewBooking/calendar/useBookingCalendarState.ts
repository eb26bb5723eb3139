/*
 * Turns presses in the calendar into store updates and requests for one listing. Choosing a day
 * makes sure that its month is there, opens the time sheet, settles which hours to begin with and
 * requests the day's times. A new start requests the times again with its index, while a new end
 * is only stored. Values that belong to the rendered selection come from selectors, whereas the
 * months, the searched day and the booking's days are read from the store at the moment of the
 * press.
 */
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
  selectReviewPricingDates,
  selectSelectedDate,
  selectStartTimes,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { getFirstHours, selectSearchedDay } from 'app/records/bookingInProgress/searchedDay'
import { selectCalendar } from 'app/records/bookings/bookingsSelectors'
import { getBookingData, getBookingsListForMonthRequest } from 'app/records/bookings/bookingsSlice'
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

  // Months are stored under a key without a leading zero, such as "6-2030" for June 2030, and the
  // same key goes out with the request. A month that is present isn't requested again, so this may
  // be called on every scroll.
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
    // Splitting "2030-06-04" and converting the parts gives the year 2030 and the month 6, which
    // matches the key built in onSelectMonth.
    onSelectMonth({ year, month }, parentSpaceId)
    const request = { minimum_duration, parentSpaceId, listingId }
    const open = () => openBottomSheet(BottomSheetNames.SelectBookingTime, true)
    if (isPrefilled) setTimeout(open, PREFILLED_DELAY)
    else open()
    // A day that is tapped again keeps its times. Only the available ones are refetched.
    if (dateString === selectedDate.date && selectedDate.startTimeIndex !== null) {
      // Index 0 is a valid start, which is why the condition compares with null. The kept start
      // goes along as selectedTimeIndex, and no hours are suggested because the day has its own.
      dispatch(setTimersLoading({ listingId, isLoading: true }))
      dispatch(getBookingData({ ...request, selectedTimeIndex: selectedDate.startTimeIndex }))
      return
    }
    // Chosen hours are stored right away, and their start goes into the request. Suggested hours
    // travel only with the request. For example, preselected hours from 8:30 pm to 10:00 pm that
    // move to another day are suggested as 29 to 32 if the minimum is 1 hour, but dropped if it is
    // 2. Hours that the guest chose count as chosen even then.
    const { chosenHours, suggestedHours } = getFirstHours(dateString, {
      replaced,
      searched: selectSearchedDay(getState(), listingId),
      days: selectReviewPricingDates(getState(), listingId),
      minimumHours: minimum_duration,
    })
    dispatch(setSelectedDay({ listingId, day: dateString, chosenHours }))
    const selectedTimeIndex = chosenHours?.startIndex
    dispatch(getBookingData({ ...request, selectedTimeIndex, suggestedHours }))
  }

  function onSelectTime(
    index: number,
    side: TimeSide,
    minimum_duration: number,
    parentSpaceId: string,
    isFSV: boolean,
  ) {
    PricingCalcTimeFieldAnalytics()
    const { date, startTimeIndex: startIndex } = selectedDate
    // A wheel can stop at a time that isn't available, and such an index is ignored below. What is
    // still ahead is judged by the clock of the listing's time zone, not by that of the device.
    const slots = sortValidTimes(side === 'start' ? startTimes : endTimes, date, +nowIn(timeZone))
    if (!slots.some(({ time_index }) => time_index === index)) return
    if (side === 'start') {
      // The loading flag goes first, so the wheels already count as loading when the new start
      // arrives. Only the start is stored here, because the end has to suit the times that the
      // request brings.
      dispatch(setTimersLoading({ listingId, isLoading: true }))
      dispatch(setDateSelected({ listingId, selected: { startTimeIndex: index } }))
      dispatch(
        getBookingData({ minimum_duration, selectedTimeIndex: index, parentSpaceId, listingId }),
      )
    } else if (startIndex !== null && !isFSV) {
      // An end is stored only together with a start, so it has no effect while none is chosen.
      // With isFSV it is ignored altogether.
      const chosenHours = { startIndex, endIndex: index }
      dispatch(setDateSelected({ listingId, selected: { chosenHours } }))
    }
  }

  return { onSelectMonth, onSelectDate, onSelectTime }
}
