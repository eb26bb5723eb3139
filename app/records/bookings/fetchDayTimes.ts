import { call, select } from 'typed-redux-saga'
import { sortValidTimes } from 'app/components/calendar/slotChecks'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { RootState } from 'app/session/rootState'
import { bookingsApi, type DaySlotsQuery } from './bookingsRequests'
import { getFittingStarts } from './fixedLength'
import type { Length } from './reviewDates'
import type { ChosenHours } from './selectedDate'

type Day = Omit<DaySlotsQuery, 'timeRange'>

type Options = Length & {
  /** Hours of another day, which are selected only if they are free. */
  suggestedHours?: ChosenHours | null
  /** The local time of the space. */
  now: number
}

/**
 * The free times of a day for a selected start. Without one, the first free start is selected. Nothing replaces a start
 * that is taken: the user would book hours that nobody has chosen.
 */
export async function fetchDayTimes(
  day: Day,
  { isFSV, minimumHours, suggestedHours: suggested, now }: Options,
) {
  const fetchEnds = async (timeIndex?: number) => {
    const { data } = await bookingsApi.getBookingsDayAvailabilityApi({
      ...day,
      timeRange: 'end',
      timeIndex,
    })
    return data.end_availability ?? []
  }
  const { data } = await bookingsApi.getBookingsDayAvailabilityApi({ ...day, timeRange: 'start' })
  const slots = data.start_availability ?? []
  const startTimes = isFSV ? getFittingStarts(slots, minimumHours) : slots
  const free = sortValidTimes(startTimes, [day.year, day.month, day.day].join('-'), now)
  const has = (times: PickerTime[], index: number) =>
    times.some((slot) => slot.available && slot.time_index === index)

  if (suggested && has(free, suggested.startIndex)) {
    const endTimes = await fetchEnds(suggested.startIndex)
    if (has(endTimes, suggested.endIndex)) {
      const { startIndex } = suggested
      return { startTimes, endTimes, startIndex, chosenHours: suggested }
    }
  }
  const startIndex = day.timeIndex ?? free.at(0)?.time_index ?? null
  return { startTimes, endTimes: await fetchEnds(startIndex ?? undefined), startIndex }
}

/** Like `fetchDayTimes`, but if the user turns the end wheel meanwhile, both wheels stay where they are. */
export function* fetchSelectedDayTimes(
  day: Day,
  options: Options,
  selectChosenHours: (state: RootState) => ChosenHours | null,
) {
  const before = yield* select(selectChosenHours)
  const times = yield* call(fetchDayTimes, day, options)
  const chosenHours = yield* select(selectChosenHours)
  if (!chosenHours || chosenHours === before) return times
  const { startIndex: timeIndex } = chosenHours
  if (timeIndex === times.startIndex) return { ...times, chosenHours }
  return yield* call(fetchDayTimes, { ...day, timeIndex }, { ...options, suggestedHours: null })
}
