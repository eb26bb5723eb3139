/*
 * Shows a scrollable list of months and keeps the active month in the store in step with it.
 * Scrolling sets the active month after a short pause, the active month and the space determine
 * which entries are requested, and the loaded entries come back as marked dates. A day passed in
 * the route's params is selected and scrolled to. Pressing a day stores it and opens its list of
 * events.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useDeferredValue, useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { CalendarDay } from 'app/components/calendar/monthDays'
import { MonthList, type MonthListHandle } from 'app/components/calendar/MonthList'
import { useToday } from 'app/components/calendar/useToday'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { getFirstDayOfWeek } from 'app/i18n/calendarLocales'
import { toDate } from 'app/i18n/dates'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { Navigate } from 'app/navigation/navigationService'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import type { HostCalendarParams } from 'app/screens/HostCalendar/hostCalendarParams'
import {
  selectChosenSpace,
  selectGetCalendarEventStatus,
  selectHostCalendarActiveMonth,
  selectHostCalendarActiveYear,
  selectHasMonthFailed,
  selectMarkedDates,
  selectChosenSpaceTimeZone,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import {
  updateToday,
  getCalendarEventsRequest,
  handleHostCalDateSelected,
  setActiveMonthYear,
} from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'

const MONTHS_AHEAD = 14
/** After a fling, only the month at which it ends is loaded. */
const SCROLL_DEBOUNCE = 200
/** The list has to be rendered before it can scroll to a day. */
const RENDER_DELAY = 100

/** The months of the chosen space, with a dot for each kind of entry of a day. */
export function HostCalendarList() {
  const dispatch = useDispatch()
  const { params } = useRoute<RouteProp<Partial<HostCalendarParams>, 'HostCalendarScreen'>>()
  const openedDay = params?.initialSelectedDate
  // The current day is that of the space's time zone, so the first day of the list can differ from
  // the device's date.
  const today = useToday(useAppSelector(selectChosenSpaceTimeZone))
  const list = useRef<MonthListHandle>(null)
  const debounce = useRef<ReturnType<typeof setTimeout>>(undefined)
  const spaceId = useAppSelector(selectChosenSpace)
  const month = useAppSelector(selectHostCalendarActiveMonth)
  const year = useAppSelector(selectHostCalendarActiveYear)
  // Rendering the dots of a month that has just loaded doesn't block scrolling.
  const markedDates = useDeferredValue(useAppSelector(selectMarkedDates))
  const hasFailed = useAppSelector(selectHasMonthFailed({ month, year }))
  const isLoading = useAppSelector(selectGetCalendarEventStatus)
  const firstDay = getFirstDayOfWeek(useUserLocale())

  useEffect(() => {
    dispatch(updateToday(toDate(today)))
  }, [dispatch, today])

  // As an effect event this reads the latest `today` without depending on it, so a new day at
  // midnight doesn't move the host back to the current month. The split keeps the first two parts,
  // and `Number` turns a month of "04" into 4.
  const resetToToday = useEffectEvent(() => {
    const [year, month] = today.split('-').map(Number)
    dispatch(setActiveMonthYear({ month, year }))
  })
  useEffect(() => {
    // The store still has the month of the previous visit, which would be loaded instead.
    resetToToday()
  }, [])

  const load = useCallback(() => {
    if (spaceId) dispatch(getCalendarEventsRequest({ month, year, preload: true }))
  }, [dispatch, spaceId, month, year])
  useOnScreenFocus(load)
  useEffect(() => () => clearTimeout(debounce.current), [])

  useEffect(() => {
    if (!openedDay) return
    // This effect comes after the reset to today. React runs effects in order, so on mount the
    // month of the opened day wins.
    dispatch(handleHostCalDateSelected(openedDay))
    dispatch(setActiveMonthYear({ month: openedDay.month, year: openedDay.year }))
    const timer = setTimeout(() => list.current?.scrollToDay(openedDay.dateString), RENDER_DELAY)
    return () => clearTimeout(timer)
  }, [dispatch, openedDay])

  const changeMonth = (months: CalendarDay[]) => {
    // The old timer is cancelled before the length is checked. Between two months both are
    // visible, so no new timer starts, and the month just left must not become active either. When
    // one month remains, it becomes active 200 ms later.
    clearTimeout(debounce.current)
    if (months.length !== 1) return
    const [shown] = months
    debounce.current = setTimeout(
      () => dispatch(setActiveMonthYear({ month: shown.month, year: shown.year })),
      SCROLL_DEBOUNCE,
    )
  }

  return (
    <>
      {hasFailed && <LoadFailure onRetry={load} isRetrying={isLoading} />}
      <MonthList
        ref={list}
        minDate={today}
        futureScrollRange={MONTHS_AHEAD}
        firstDay={firstDay}
        markedDates={markedDates}
        onVisibleMonthsChange={changeMonth}
        onDayPress={(day) => {
          // The navigation carries no params, so the day has to be in the store first.
          dispatch(handleHostCalDateSelected(day))
          Navigate('EventListScreen')
        }}
        contentContainerStyle={belowLegend}
        testID={testIDs.screens.hostCalendar.calendarList}
      />
    </>
  )
}

/** Lets the last weeks scroll out from under the legend. */
const belowLegend = { paddingBottom: 72 }
