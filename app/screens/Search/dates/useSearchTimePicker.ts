import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { MINIMUM_BOOKING_DURATION } from 'app/basics/constants'
import { sortValidTimes } from 'app/components/calendar/slotChecks'
import { useQuarterHour } from 'app/components/calendar/useQuarterHour'
import { formStartEndPickerTimeValues, type PickerTime } from 'app/i18n/pickerTimes'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { getNewSelectedTimes } from 'app/records/bookings/reviewDates'
import type { ChosenHours } from 'app/records/bookings/selectedDate'
import {
  filterSelector,
  selectDefaultTimesForActivity,
  selectDefaultTimesLoaded,
  selectFilterEndIndex,
  selectFilterStartIndex,
} from 'app/records/search/searchSelectors'
import { getDefaultTimesByActivityRequest, type DefaultTimes } from 'app/records/search/searchSlice'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { FALLBACK_HOURS, getDefaultHours, SHORTEST_SLOTS } from './defaultHours'

/** No space can be booked for less than an hour. */
const LENGTH = { minimumHours: MINIMUM_BOOKING_DURATION }

const findSlot = (slots: PickerTime[], index: number | null) =>
  slots.find(({ time_index }) => time_index === index)

type Options = {
  /** Only future slots are offered. */
  isForTodayOnly: boolean
  /** Weekdays, 1 for Monday. */
  defaultTimesRequestPayload: number[]
}

/** The state of the time picker's two wheels. */
export function useSearchTimePicker({ isForTodayOnly, defaultTimesRequestPayload }: Options) {
  const dispatch = useDispatch()
  const locale = useUserLocale()
  const areLoaded = useAppSelector(selectDefaultTimesLoaded)
  const defaultTimes = useAppSelector(selectDefaultTimesForActivity)
  const storedStart = useAppSelector(selectFilterStartIndex)
  const storedEnd = useAppSelector(selectFilterEndIndex)
  const isStoredPreselected = useAppSelector(
    (state) => filterSelector(state).calendar.isPreselected,
  )
  /** Where the start wheel stands; null for the first start that is left today. */
  const [turnedStart, setTurnedStart] = useState<number | null>(FALLBACK_HOURS.startIndex)
  /** The hours that were chosen or preselected last, however far the start has been turned since. */
  const [chosenHours, setChosenHours] = useState<ChosenHours | null>(FALLBACK_HOURS)
  const [appliedTimes, setAppliedTimes] = useState<DefaultTimes>()
  /** The guest has turned the wheels. */
  const [isTurned, setIsTurned] = useState(false)
  // Other days have default times of their own.
  const hasStoredTime = storedStart !== null && storedEnd !== null && !isStoredPreselected

  const now = useQuarterHour(useAppSelector(selectSearchedTimeZone))
  const day = isForTodayOnly ? now : null
  const { startTimes } = formStartEndPickerTimeValues(0, locale)
  // A booking that begins after midnight is one for tomorrow.
  const pickerStartTimes = sortValidTimes(startTimes, day, now).filter(
    ({ overnight }) => !overnight,
  )
  const hasTimeLeft = pickerStartTimes.length > 0

  const selectHours = (hours: ChosenHours | null) => {
    setTurnedStart(hours?.startIndex ?? null)
    setChosenHours(hours)
  }
  function getPickerIndices(times: DefaultTimes) {
    const hours = getDefaultHours(times)
    // Today they may have begun already.
    return findSlot(pickerStartTimes, hours.startIndex) ? hours : null
  }
  const resetTimePickers = (times: DefaultTimes) =>
    selectHours(
      hasStoredTime ? { startIndex: storedStart, endIndex: storedEnd } : getPickerIndices(times),
    )

  // Each response sets the wheels once, unless the guest was quicker.
  const latest = areLoaded ? defaultTimes : undefined
  if (latest !== appliedTimes) {
    setAppliedTimes(latest)
    if (latest?.start && latest.end && !isTurned) resetTimePickers(latest)
  }

  // A start that has already passed today isn't offered any more.
  const start =
    findSlot(pickerStartTimes, turnedStart)?.time_index ?? pickerStartTimes.at(0)?.time_index ?? 0
  const { endTimes } = formStartEndPickerTimeValues(start, locale)
  const { endIndex: end } = getNewSelectedTimes(start, chosenHours, endTimes, LENGTH)

  return {
    startTime: findSlot(startTimes, start)?.time,
    endTime: findSlot(endTimes, end)?.time,
    selectedStartTimeIndex: start,
    selectedEndTimeIndex: end,
    setSelectedStartIndex(index: number) {
      setTurnedStart(index)
      setIsTurned(true)
    },
    setSelectedEndIndex(index: number) {
      selectHours({ startIndex: start, endIndex: index })
      setIsTurned(true)
    },
    pickerStartTimes,
    pickerEndTimes: hasTimeLeft ? endTimes.slice(SHORTEST_SLOTS - 1) : [],
    /** Nobody has turned the wheels to these hours, now or before. */
    isPreselected: !isTurned && !(hasStoredTime && start === storedStart),
    /** False in the last half hour of today, if only today is selected. */
    hasTimeLeft,
    getUpdatedDefaultTimes() {
      if (hasStoredTime && areLoaded) return
      setIsTurned(false)
      dispatch(getDefaultTimesByActivityRequest(defaultTimesRequestPayload))
    },
  }
}
