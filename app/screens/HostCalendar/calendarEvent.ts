import type { Space } from 'app/services/profile/profile'

/**
 * An entry of the host's calendar: a booking if it has a `booking_id`, otherwise a time that the host has
 * blocked, or the buffer around a booking.
 */
export type HostCalendarEvent = {
  _id: string
  /** Entries are deleted by their group. */
  group_id: string
  summary?: string
  all_day?: boolean
  start: string | number
  end: string | number
  /** The zone in which start and end are shown. */
  tzid?: string
  /** "buffer" for the time kept free around a booking. */
  type?: string
  booking_id?: string
  booking_obj_state?: string
}

export type CalendarDayRecord = { events?: HostCalendarEvent[]; is_fully_booked?: boolean }

export type CalendarMonth = { month: number; year: number }

/** As in "3-2025". */
export const monthKey = ({ month, year }: CalendarMonth) => `${month}-${year}`

export function parseMonthKey(key: string): CalendarMonth {
  const [month, year] = key.split('-').map(Number)
  return { month, year }
}

/** Days by their date, as in "2025-03-05". */
export type CalendarDays = Record<string, CalendarDayRecord>

/** The dates on which a group of entries is listed: a long block has an entry for each day. */
export const getDaysOfGroup = (groupId: string | undefined, days: CalendarDays) =>
  Object.keys(days)
    .filter((date) => days[date].events?.some(({ group_id }) => group_id === groupId))
    .sort()

/** One of the host's spaces. */
export type HostSpace = Pick<Space, '_id' | 'title' | 'street' | 'country' | 'state'> & {
  status?: string
  /** The one with `sort_order` 1 is the main image. */
  images?: { sort_order?: number; url?: string }[]
  latitude?: number
  longitude?: number
  metro?: string
  ownerId?: string
}
