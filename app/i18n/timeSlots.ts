import { twoDigits } from './twoDigits'

const HOUR = 60
const DAY = 24 * HOUR

/** One of the half hours in which spaces are booked. */
export type TimeSlot = {
  /** A label such as "11:30 pm", or "12:00 am*" on the following day. */
  time: string
  /** The slot's index in the table, which is the same on the server. */
  time_index: number
  h: number
  m: number
  /** Belongs to the day after the booking's date. */
  overnight: boolean
}

/**
 * Parses a label such as "6:30 pm", in upper or lower case, to the minutes since midnight. Returns NaN for any other
 * text, which is neither before nor after any time.
 */
export function minutesFromLabel(label?: string | null) {
  const [, hour, minute, dayPeriod] = label?.match(/^(\d{1,2}):([0-5]\d) ?([ap])m\*?$/i) ?? []
  if (!dayPeriod || Number(hour) > 12) return NaN
  return (Number(hour) % 12) * HOUR + Number(minute) + (/p/i.test(dayPeriod) ? DAY / 2 : 0)
}

/** The 12-hour label of a time of day; an empty string for NaN. */
export function labelFromMinutes(minutes: number) {
  if (Number.isNaN(minutes)) return ''
  const hour = Math.floor(minutes / HOUR) % 24
  return `${hour % 12 || 12}:${twoDigits(minutes % HOUR)} ${hour < 12 ? 'am' : 'pm'}`
}

/** A time of day as "HH:mm". */
export const clockFromMinutes = (minutes: number) =>
  `${twoDigits(Math.floor(minutes / HOUR) % 24)}:${twoDigits(minutes % HOUR)}`

/** The hour of the day, 0 to 23, and the minute of a 12-hour label. */
export function getHoursAndMinutesFromTimeString(label: string) {
  const minutes = minutesFromLabel(label)
  return { h: Math.floor(minutes / HOUR), m: minutes % HOUR }
}

export const SLOTS_PER_HOUR = 2

/** A booking that ends in this hour or earlier ends on the day after its date. */
export const LAST_HOUR_OF_NIGHT = 6

const FIRST_SLOT = 6 * HOUR
const SLOT_COUNT = 38

/** From 6:00 am to half past midnight: the first slot can only begin a booking, the last only end one. */
export const timeSlotTable: readonly TimeSlot[] = Array.from(
  { length: SLOT_COUNT },
  (_, time_index) => {
    const start = FIRST_SLOT + (time_index * HOUR) / SLOTS_PER_HOUR
    const overnight = start >= DAY
    return {
      time: labelFromMinutes(start) + (overnight ? '*' : ''),
      time_index,
      h: Math.floor(start / HOUR) % 24,
      m: start % HOUR,
      overnight,
    }
  },
)

/** A slot's label without the "*" of the following day. */
export const plainLabel = (time: string) => time.replace('*', '')

/** Converts a time of the server, such as "14:30:00", to a 12-hour label. */
export function get12HourTimeFrom24HourTime(time?: string | null) {
  if (!time?.includes(':')) return undefined
  const [hour, minute] = time.split(':').map(Number)
  return labelFromMinutes(hour * HOUR + minute) || undefined
}

export const getTimePickerIndexForHM = ({ h, m }: { h?: number; m?: number }) =>
  timeSlotTable.find((slot) => slot.h === h && slot.m === m)?.time_index

export const getTimePickerIndexFromTimeMap = (label?: string | null) =>
  timeSlotTable.find(({ time }) => plainLabel(time) === label)?.time_index
