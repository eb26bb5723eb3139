import { localized, localizedWithArgs } from 'app/i18n/localized'
import { formatHours } from 'app/i18n/localizedCount'
import { minutesFromLabel, plainLabel } from 'app/i18n/timeSlots'
import { formatTimeBetween } from './formatTimeBetween'

/** Time ranges by day key, with 12-hour labels such as "9:00 am". */
export type DayRanges = Record<string, string[][] | undefined>

/** Compares without the mark of an end after midnight, which only the server sets. */
const isSameRange = (one: string[], other: string[]) =>
  one.map(plainLabel).join() === other.map(plainLabel).join()

/** A day's booked ranges without those of the booking that is being changed. */
export function getBookedRanges(day = '', bookedTimes: DayRanges, allowList: DayRanges) {
  const allowed = allowList[day] ?? []
  return (bookedTimes[day] ?? []).filter((range) => !allowed.some((own) => isSameRange(own, range)))
}

/** In minutes since midnight. An end that isn't after its start is on the following day. */
function toMinutes(range: string[]) {
  const [start = NaN, end = NaN] = range.map(minutesFromLabel)
  return { start, end: end > start ? end : end + 24 * 60 }
}

/** The booked ranges that contain a booking's own times: the calendar lists a booking with the buffers around it. */
export const getRangesWithBuffers = (booked: string[][] = [], own: string[][] = []) =>
  booked.filter((range) => {
    const { start, end } = toMinutes(range)
    return own.map(toMinutes).some((times) => start <= times.start && times.end <= end)
  })

export type Availability = {
  locale?: string | null
  bookedRanges: string[][]
  /** No start time is left to select, for example late in the evening of today. */
  isOver?: boolean
  /** The duration of the booking in hours, if it is fixed. */
  fixedHours?: number
}

export function getAvailabilityText({ locale, bookedRanges, isOver, fixedHours }: Availability) {
  if (bookedRanges.length > 0) return formatTimeBetween(locale, bookedRanges)
  if (isOver) return localized('screens.booking_calendar.space_unavailable')
  if (fixedHours === undefined) return localized('screens.booking_calendar.space_is_available')
  const duration =
    fixedHours > 0
      ? formatHours(fixedHours)
      : `${fixedHours} ${localized('common.labels.hour_abbreviation')}`
  return localizedWithArgs('screens.booking_calendar.booking_includes', duration)
}
