import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { sortValidTimes } from 'app/components/calendar/slotChecks'
import { useQuarterHour } from 'app/components/calendar/useQuarterHour'
import { formStartEndPickerTimeValues, type PickerTime } from 'app/i18n/pickerTimes'
import { getTimePickerIndexForHM } from 'app/i18n/timeSlots'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  selectDefaultTimesForActivity,
  selectDefaultTimesLoaded,
  selectFilterEndIndex,
  selectFilterStartIndex,
} from 'app/records/search/searchSelectors'
import { getDefaultTimesByActivityRequest, type DefaultTimes } from 'app/records/search/searchSlice'
import { selectSearchedTimeZone } from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** 6:00 am to 9:00 am. */
const FALLBACK = { start: 0, end: 6 }

const findTime = (slots: PickerTime[], index: number) =>
  slots.find(({ time_index }) => time_index === index)?.time

/** The selected slot or, if that has already passed today, the first one that the wheel still offers. */
const getShownIndex = (slots: PickerTime[], selected: number, fallback: number) =>
  slots.some(({ time_index }) => time_index === selected)
    ? selected
    : (slots.at(0)?.time_index ?? fallback)

/** The server's default times for the activity, or the fallback if they are invalid. */
function getDefaultIndices({ start, end }: DefaultTimes) {
  const indices = {
    start: getTimePickerIndexForHM(start ?? {}),
    end: getTimePickerIndexForHM(end ?? {}),
  }
  if (indices.start === undefined || indices.end === undefined) return FALLBACK
  return indices.start < indices.end ? { start: indices.start, end: indices.end } : FALLBACK
}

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
  const [indices, setIndices] = useState(FALLBACK)
  const [appliedTimes, setAppliedTimes] = useState<DefaultTimes>()
  /** The guest has turned the wheels while the default times were loading. */
  const [isTurned, setIsTurned] = useState(false)
  const hasStoredTime = storedStart !== null && storedEnd !== null

  const now = useQuarterHour(useAppSelector(selectSearchedTimeZone))
  const day = isForTodayOnly ? now : null
  const { startTimes } = formStartEndPickerTimeValues(0, locale)
  // A booking that begins after midnight is one for tomorrow.
  const pickerStartTimes = sortValidTimes(startTimes, day, now).filter(
    ({ overnight }) => !isForTodayOnly || !overnight,
  )

  const hasTimeLeft = pickerStartTimes.length > 0
  const firstStart = pickerStartTimes.at(0)?.time_index ?? 0

  const getPickerIndices = (times: DefaultTimes) =>
    isForTodayOnly ? { start: firstStart, end: firstStart + 1 } : getDefaultIndices(times)
  const resetTimePickers = (times: DefaultTimes) =>
    setIndices(hasStoredTime ? { start: storedStart, end: storedEnd } : getPickerIndices(times))

  // Each response sets the wheels once, unless the guest was quicker.
  const latest = areLoaded ? defaultTimes : undefined
  if (latest !== appliedTimes) {
    setAppliedTimes(latest)
    if (latest?.start && latest.end && !isTurned) resetTimePickers(latest)
  }

  const start = getShownIndex(pickerStartTimes, indices.start, indices.start)
  const { endTimes } = formStartEndPickerTimeValues(start, locale)
  const pickerEndTimes = hasTimeLeft ? sortValidTimes(endTimes, day, now) : []
  const end = getShownIndex(pickerEndTimes, indices.end, start + 1)

  const turn = (turned: Partial<typeof indices>) => {
    setIndices((old) => ({ ...old, ...turned }))
    if (!areLoaded) setIsTurned(true)
  }

  return {
    startTime: findTime(startTimes, start),
    endTime: findTime(endTimes, end),
    selectedStartTimeIndex: start,
    selectedEndTimeIndex: end,
    setSelectedStartIndex: (index: number) => turn({ start: index }),
    setSelectedEndIndex: (index: number) => turn({ end: index }),
    pickerStartTimes,
    pickerEndTimes,
    /** False in the last half hour of today, if only today is selected. */
    hasTimeLeft,
    getUpdatedDefaultTimes() {
      if (hasStoredTime && areLoaded) return
      setIsTurned(false)
      dispatch(getDefaultTimesByActivityRequest(defaultTimesRequestPayload))
    },
  }
}
