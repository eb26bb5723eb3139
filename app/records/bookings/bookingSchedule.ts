import { sortValidTimes } from 'app/components/calendar/slotChecks'
import { addDays, type DateInput, isValid, toDate, formatDateAs } from 'app/i18n/dates'
import { findTime, formPickerTimeValues, type PickerTime } from 'app/i18n/pickerTimes'
import { LAST_HOUR_OF_NIGHT, SLOTS_PER_HOUR } from 'app/i18n/timeSlots'
import {
  type BookingSchedule,
  type ReviewDates,
  type ScheduleDate,
  type ScheduleTime,
  TimeUtils,
} from 'app/i18n/timeUtils'
import { type SelectedDate, toEndFields, toStartFields } from './selectedDate'

/** A selected day in the server's format, together with the same date and times as text (see `ReviewDates`). */
export type InquiryDate = BookingSchedule & { dateKey: string; startTime: string; endTime: string }

/** Converts the chosen days to the server's format. */
export const convertReviewDatesToSchedule = (days: ReviewDates[]): InquiryDate[] =>
  days.map(({ date, startTime, endTime }) => {
    const { start, end } = TimeUtils.reviewToScheduleDates({ date, startTime, endTime })
    // An end in the early morning is on the next day, even if the booking starts in the early morning as well.
    if (end.time.h <= LAST_HOUR_OF_NIGHT) {
      end.date = TimeUtils.parseDate(addDays(toDate(date), 1))
    }
    return { dateKey: date, startTime, endTime, start, end }
  })

const getPart = ({ date, time }: { date: ScheduleDate; time: ScheduleTime }) => ({
  date: { y: date.y, m: date.m, d: date.d },
  time: { h: time.h, m: time.m },
})

/** Only the fields that the server knows. */
export const getSchedule = (schedule: BookingSchedule[]): BookingSchedule[] =>
  schedule.map(({ start, end }) => ({ start: getPart(start), end: getPart(end) }))

/** The parts of a day, each with a leading zero, and the keys made of them. */
function getDateProps(date: DateInput | null | undefined) {
  const [year, month, day] = ['YYYY', 'MM', 'DD'].map((part) => formatDateAs(date, part))
  return {
    month,
    year,
    day,
    dateKey: `${month}-${year}`,
    dateKeyDay: `${day}-${month}-${year}`,
    dateKeyYear: `${year}-${month}-${day}`,
    date,
  }
}

/** The parameters with which the free times of a day are requested. */
export type DayQuery = {
  day: string
  month: string
  year: string
  /** "DD-MM-YYYY". */
  date: string
  spaceId: string
  listingId: string
  timeRange: 'start' | 'end'
  /** The slot of the chosen start. */
  timeIndex?: number | null
  requestEndTimesNext: boolean
  /** Whole hours. */
  minDuration?: number
}

type DayChoice = Pick<DayQuery, 'spaceId' | 'listingId' | 'timeIndex'> &
  Partial<Pick<DayQuery, 'timeRange' | 'requestEndTimesNext'>>

export function handleStartTimeSelected(
  date: DateInput | null | undefined,
  { spaceId, listingId, timeIndex, timeRange = 'end', requestEndTimesNext = false }: DayChoice,
) {
  if (!isValid(toDate(date))) return undefined
  const { day, month, year, dateKeyDay, dateKeyYear } = getDateProps(date)
  const bookingRequestData: DayQuery = {
    day,
    month,
    year,
    date: dateKeyDay,
    spaceId,
    timeRange,
    timeIndex,
    requestEndTimesNext,
    listingId,
  }
  return { dateKeyDay, dateKeyYear, bookingRequestData }
}

type PreferredTimes = {
  /** Hours. */
  minDuration?: number
  /** The times of the search. They are used only if both are set, and then even if they are taken. */
  preferredStart?: string | null
  preferredEnd?: string | null
}

const getSelectedTimes = (start?: PickerTime, end?: PickerTime) => ({
  ...toStartFields(start),
  ...toEndFields(end),
})

/**
 * Preselects the preferred times, or else a start and an end among the available times of a day. These stay empty if
 * none is available.
 * @internal
 */
export function checkValidTimes(
  starts: PickerTime[],
  ends: PickerTime[],
  { minDuration = 0, preferredStart, preferredEnd }: PreferredTimes = {},
) {
  if (preferredStart && preferredEnd) {
    const { allTimes } = formPickerTimeValues()
    return getSelectedTimes(findTime(allTimes, preferredStart), findTime(allTimes, preferredEnd))
  }

  const start = starts.at(0)
  if (!start) return getSelectedTimes()
  const earliest = start.time_index
  const latest = earliest + minDuration * SLOTS_PER_HOUR
  const candidates = ends.filter(({ time_index: index }) => earliest <= index && index <= latest)
  const longest = candidates.reduce<PickerTime | undefined>(
    (best, slot) => (best && best.time_index >= slot.time_index ? best : slot),
    undefined,
  )
  return getSelectedTimes(start, longest)
}

/**
 * The times to select once the available slots of the day have loaded. A day without times gets the preselected ones.
 * Otherwise the selected start stays, and only the end is returned: the selected one or, if that is taken, the last
 * available one before it (else the first). Nothing replaces a start that is taken: the user would book hours that
 * nobody has chosen. Neither are the times of the search shortened. `now` is the local time of the space.
 */
export function getNewSelectedTimes(
  selected: Pick<SelectedDate, 'date' | 'startTimeIndex' | 'endTimeIndex'>,
  startSlots: PickerTime[],
  endSlots: PickerTime[],
  now: Date,
  preferences?: PreferredTimes,
): Partial<SelectedDate> {
  const [starts, ends] = [startSlots, endSlots].map((slots) =>
    sortValidTimes(slots, selected.date, +now),
  )
  const { startTimeIndex, endTimeIndex } = selected
  const preselected = checkValidTimes(starts, ends, preferences)
  const isPreselected =
    startTimeIndex === preselected.startTimeIndex && endTimeIndex === preselected.endTimeIndex
  if (startTimeIndex === null || (isPreselected && endTimeIndex !== null)) return preselected
  if (!starts.some((start) => start.time_index === startTimeIndex)) return {}
  const chosenEnd = endTimeIndex ?? 0
  return toEndFields(ends.findLast((end) => end.time_index <= chosenEnd) ?? ends.at(0))
}
