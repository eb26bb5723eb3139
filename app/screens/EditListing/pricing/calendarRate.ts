import { LAST_HOUR_OF_NIGHT } from 'app/i18n/timeSlots'

/** When within a day a rate applies. */
export enum ApplyToTimeVariant {
  AllDay = 'ALL_DAY',
  /** From a start time on. */
  After = 'AFTER',
  CustomTime = 'CUSTOM_TIME',
}

/** The days on which one rate applies. Days count from 1, Monday, to 7, Sunday. */
export type CalendarRateGroup = {
  group_id: string
  name?: string
  hourly_rate?: number
  dows?: number[]
  /** The days by their English names. */
  dow_strings?: string[]
}

export type CalendarClock = { time?: { h?: number; m?: number } }

/** The hours of a group's rate. A group may have several records; the first one counts. */
export type CalendarPriceRecord = {
  group_id: string
  all_day?: boolean
  start?: CalendarClock
  end?: CalendarClock
}

/**
 * A timestamp of which only the hour and the minute count. Its date has no change to daylight saving time: on a date
 * with one there may be no 2:30.
 */
export const timeToTimestamp = (hours: number, minutes = 0) =>
  new Date(2024, 0, 1, hours, minutes).getTime()

/** A rate has to end after it starts, or early the next morning. */
export function validateEndTime(starts: number, ends: number) {
  const [start, end] = [new Date(starts), new Date(ends)]
  const minutes = (time: Date) => time.getHours() * 60 + time.getMinutes()
  return (
    minutes(start) < minutes(end) ||
    (start.getHours() >= LAST_HOUR_OF_NIGHT && end.getHours() <= LAST_HOUR_OF_NIGHT)
  )
}
