import { MINIMUM_BOOKING_DURATION } from 'app/basics/constants'
import { isEqual } from 'app/basics/isEqual'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { getAllOverlappingTimeRanges } from 'app/i18n/timeRanges'
import { SLOTS_PER_HOUR, timeSlotTable } from 'app/i18n/timeSlots'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { type ChosenHours, toChosenHours } from './selectedDate'

/** `isFSV`: the booking comes with full service, and always takes the minimum. */
export type Length = { isFSV?: boolean; minimumHours: number }

/**
 * The hours that belong to a selected start. The end that was chosen stays, even if it is taken: nobody books hours
 * that they haven't chosen. Only if less than the minimum would be left, the booking takes the minimum, or as much of
 * it as is free.
 */
export function getNewSelectedTimes(
  startIndex: number,
  chosen: ChosenHours | null,
  endTimes: PickerTime[],
  { isFSV = false, minimumHours }: Length,
): ChosenHours {
  if (isFSV && minimumHours) {
    return { startIndex, endIndex: startIndex + minimumHours * SLOTS_PER_HOUR }
  }
  const getEnd = (hours: number) =>
    Math.min(startIndex + hours * SLOTS_PER_HOUR, timeSlotTable.length - 1)
  const shortestEnd = getEnd(MINIMUM_BOOKING_DURATION)
  const minimumEnd = Math.max(getEnd(Math.ceil(minimumHours)), shortestEnd)
  // Guests may choose less than the minimum, but nothing is booked for less than an hour.
  const isChosen = chosen?.startIndex === startIndex && !chosen.isPreselected
  const earliest = isChosen ? shortestEnd : minimumEnd
  if (chosen && chosen.endIndex >= earliest) return { startIndex, endIndex: chosen.endIndex }
  const free = endTimes.findLast(
    ({ available, time_index: index }) => available && startIndex < index && index <= minimumEnd,
  )
  return { startIndex, endIndex: free?.time_index ?? minimumEnd }
}

/** Whether a booking takes fewer hours than its host asks for. Guests may still request it. */
export const isBelowMinimum = (
  hours: ChosenHours | null,
  { isFSV = false, minimumHours }: Length,
) => !isFSV && !!hours && hours.endIndex - hours.startIndex < minimumHours * SLOTS_PER_HOUR

/** The day as the guest has chosen it; null while a time is missing or taken. */
export function getChosenDay(
  date: string | null,
  hours: ChosenHours | null,
  startTimes: PickerTime[],
  endTimes: PickerTime[],
): ReviewDates | null {
  const findFree = (slots: PickerTime[], index?: number) =>
    slots.find((slot) => slot.available && slot.time_index === index)
  const start = findFree(startTimes, hours?.startIndex)
  const end = findFree(endTimes, hours?.endIndex)
  return date && start && end ? { date, startTime: start.time, endTime: end.time } : null
}

/** The hours of the first day, which another day can have, too. */
export const getSuggestedHours = (days: ReviewDates[], date: string) =>
  toChosenHours(days.some((day) => day.date === date) ? null : days.at(0))

/** Where the day at `index` of a former list is in the current one. It may have been moved, or be gone. */
export function findReviewDate(reviewDates: ReviewDates[], former: ReviewDates[], index: number) {
  const day = former[index]
  // Of two equal days, the one that was pressed.
  if (isEqual(reviewDates[index], day)) return index
  const unchanged = reviewDates.findIndex((other) => isEqual(other, day))
  if (unchanged >= 0) return unchanged
  if (reviewDates.length === former.length) return index
  const sameDate = reviewDates.findIndex(({ date }) => date === day?.date)
  return sameDate < 0 ? undefined : sameDate
}

/** Replaces the day that is being edited, or else appends the new one. */
export function placeReviewDate(
  reviewDates: ReviewDates[],
  day: ReviewDates,
  editIndex?: number | null,
) {
  const index = editIndex ?? reviewDates.length
  return [...reviewDates.slice(0, index), day, ...reviewDates.slice(index + 1)]
}

/** The other days whose times the placed day would overlap, or which overlap among themselves. */
export const getOverlappingReviewDates = (
  reviewDates: ReviewDates[],
  day: ReviewDates,
  editIndex?: number | null,
) =>
  getAllOverlappingTimeRanges(placeReviewDate(reviewDates, day, editIndex)).filter(
    (other) => other !== day,
  )
