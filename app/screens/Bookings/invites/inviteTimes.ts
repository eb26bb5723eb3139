import { toDate } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'

export type TimeChoice = { start: number; end: number }

/** The form values of an invitation. */
export type InvitationValues = {
  eventName: string
  eventDescription: string
  /** The changed times, by the index of the day. */
  picks: Record<number, TimeChoice | undefined>
}

const isFree = (slots: PickerTime[], index: number) =>
  slots.some((slot) => slot.time_index === index && slot.available)

/** Selects a start, and a later end if necessary. A slot outside the booked time changes nothing. */
export function moveStart(choice: TimeChoice, start: number, startTimes: PickerTime[]) {
  if (!isFree(startTimes, start)) return choice
  return { start, end: Math.max(choice.end, start + 1) }
}

/** Selects an end, and an earlier start if necessary. */
export function moveEnd(choice: TimeChoice, end: number, endTimes: PickerTime[]) {
  if (!isFree(endTimes, end)) return choice
  return { start: Math.min(choice.start, end - 1), end }
}

/** Converts the event times to the server's format. */
export const getInviteSchedule = (days: ReviewDates[]) =>
  convertReviewDatesToSchedule(days).map((day) => ({
    ...day,
    dateKey: toDate(day.dateKey).toISOString(),
    // Bookings start at 6 am at the earliest, so an event at midnight is on the following day.
    start: day.start.time.h === 0 ? { ...day.start, date: day.end.date } : day.start,
  }))
