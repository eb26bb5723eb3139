import { MINIMUM_BOOKING_DURATION } from 'app/basics/constants'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { getAllOverlappingTimeRanges } from 'app/i18n/timeRanges'
import { SLOTS_PER_HOUR, timeSlotTable } from 'app/i18n/timeSlots'
import type { ReviewDates } from 'app/i18n/timeUtils'
import type { SelectedDate, SelectedSlots } from './selectedDate'

/** The minimum duration in whole hours, since times are preselected by the hour. */
export const getWholeMinimumHours = (hours: number = MINIMUM_BOOKING_DURATION) => Math.ceil(hours)

type ChosenSlots = { startIndex: number; endIndex: number | null }

/** `isFSV`: the booking comes with full service, and always takes the minimum. */
export type Length = { isFSV?: boolean; minimumHours: number }

/** The end of a booking after its start has changed: it moves on if the booking would get shorter than its minimum. */
export function getEndIndex(
  { startIndex, endIndex }: ChosenSlots,
  { isFSV = false, minimumHours }: Length,
) {
  if (isFSV) return startIndex + minimumHours * SLOTS_PER_HOUR
  const hours = Math.max(getWholeMinimumHours(minimumHours), MINIMUM_BOOKING_DURATION)
  const earliest = Math.min(startIndex + hours * SLOTS_PER_HOUR, timeSlotTable.length - 1)
  return Math.max(endIndex ?? 0, earliest)
}

/** Whether a booking takes fewer hours than its host asks for. Guests may still request it. */
export const isBelowMinimum = (
  { startTimeIndex: start, endTimeIndex: end }: SelectedSlots,
  { isFSV = false, minimumHours }: Length,
) => !isFSV && start !== null && end !== null && end - start < minimumHours * SLOTS_PER_HOUR

/** The day as the guest has chosen it; null while a time is missing or taken. */
export function getChosenDay(
  { date, startTimeIndex: startIndex, endTimeIndex: endIndex }: SelectedDate,
  startTimes: PickerTime[],
  endTimes: PickerTime[],
  length: Length,
): ReviewDates | null {
  const isFree = (index: number | null) => (slot: PickerTime) =>
    slot.available && slot.time_index === index
  const start = startTimes.find(isFree(startIndex))
  if (!date || !start || startIndex === null) return null
  const fixedEnd = length.isFSV ? getEndIndex({ startIndex, endIndex }, length) : endIndex
  const end = endTimes.find(isFree(fixedEnd))
  return end ? { date, startTime: start.time, endTime: end.time } : null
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
