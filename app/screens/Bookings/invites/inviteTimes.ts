import { toDate } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'

export type TimeChoice = { start: number; end: number }

/** What a guest writes into an invitation. */
export type InvitationValues = {
  eventName: string
  eventDescription: string
  /** The times of the days that were changed. */
  picks: Record<number, TimeChoice | undefined>
}

const isFree = (slots: PickerTime[], index: number) =>
  slots.some((slot) => slot.time_index === index && slot.available)

/** A start that reaches the end pushes it on. A slot outside of the booked time changes nothing. */
export function moveStart(choice: TimeChoice, start: number, startTimes: PickerTime[]) {
  if (!isFree(startTimes, start)) return choice
  return { start, end: Math.max(choice.end, start + 1) }
}

/** An end that reaches the start pulls it back. */
export function moveEnd(choice: TimeChoice, end: number, endTimes: PickerTime[]) {
  if (!isFree(endTimes, end)) return choice
  return { start: Math.min(choice.start, end - 1), end }
}

/** The times that guests are told, as the server takes them. */
export const getInviteSchedule = (days: ReviewDates[]) =>
  convertReviewDatesToSchedule(days).map((day) => ({
    ...day,
    dateKey: toDate(day.dateKey).toISOString(),
    // Bookings begin at 6 am: guests who come at midnight come after the booked evening.
    start: day.start.time.h === 0 ? { ...day.start, date: day.end.date } : day.start,
  }))
