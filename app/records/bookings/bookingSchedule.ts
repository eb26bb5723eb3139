import { addDays, type DateInput, isValid, toDate, formatDateAs } from 'app/i18n/dates'
import { LAST_HOUR_OF_NIGHT } from 'app/i18n/timeSlots'
import {
  type BookingSchedule,
  type ReviewDates,
  type ScheduleDate,
  type ScheduleTime,
  TimeUtils,
} from 'app/i18n/timeUtils'
import type { ChosenHours } from './selectedDate'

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
  /** Hours. */
  minDuration?: number
  /** Hours of another day, which are selected only if they are free. */
  suggestedHours?: ChosenHours | null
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
