import { toDate } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { LAST_HOUR_OF_NIGHT } from 'app/i18n/timeSlots'
import type { BookingSchedule, ReviewDates } from 'app/i18n/timeUtils'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'

type TimeChoice = { start: number; end: number }

/** The form values of an invitation. */
export type InvitationValues = {
  eventName: string
  eventDescription: string
  /** The times that the user has chosen, the latest first. */
  picks: BookingSchedule[]
}

const isFree = (slots: PickerTime[], index: number) =>
  slots.some((slot) => slot.time_index === index && slot.available)

/** `chosenEnd`: where the wheel was turned to, even if the end has had to give way to a later start since. */
type WheelTimes = TimeChoice & { chosenEnd?: number }

/** Selects a start, and a later end while necessary. A slot outside the booked time changes nothing. */
export function moveStart(times: WheelTimes, start: number, startTimes: PickerTime[]): WheelTimes {
  if (!isFree(startTimes, start)) return times
  const { chosenEnd = times.end } = times
  return { start, end: Math.max(chosenEnd, start + 1), chosenEnd }
}

/** Selects an end, and an earlier start if necessary. */
export function moveEnd(times: WheelTimes, end: number, endTimes: PickerTime[]): WheelTimes {
  if (!isFree(endTimes, end)) return times
  return { start: Math.min(times.start, end - 1), end }
}

/** Converts the event times to the server's format. */
export const getInviteSchedule = (days: ReviewDates[]) =>
  convertReviewDatesToSchedule(days).map((day) => ({
    ...day,
    dateKey: toDate(day.dateKey).toISOString(),
    // Bookings start at 6 am at the earliest, so an event at midnight is on the following day.
    start: day.start.time.h === 0 ? { ...day.start, date: day.end.date } : day.start,
    // An end in the early morning counts as the next day's, but an event that starts at six ends on its own day.
    end:
      day.start.time.h === LAST_HOUR_OF_NIGHT && day.end.time.h === LAST_HOUR_OF_NIGHT
        ? { ...day.end, date: day.start.date }
        : day.end,
  }))
