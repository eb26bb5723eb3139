import type { PickerTime } from 'app/i18n/pickerTimes'
import { getAllOverlappingTimeRanges } from 'app/i18n/timeRanges'
import { SLOTS_PER_HOUR } from 'app/i18n/timeSlots'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { MINIMUM_BOOKING_DURATION } from 'app/services/values/constants'
import type { SelectedDate } from './selectedDate'

/** The shortest booking in the whole hours by which times are preselected. */
export const getWholeMinimumHours = (hours: number = MINIMUM_BOOKING_DURATION) => Math.ceil(hours)

type ChosenSlots = { startIndex: number; endIndex: number | null }

/** Where a booking ends once its start has moved. */
export function getEndIndex(
  { startIndex, endIndex }: ChosenSlots,
  { isFSV = false, minimumHours }: { isFSV?: boolean; minimumHours: number },
) {
  if (isFSV) return startIndex + minimumHours * SLOTS_PER_HOUR
  if (endIndex !== null && startIndex < endIndex) return endIndex
  return startIndex + SLOTS_PER_HOUR
}

/** The day as the guest has chosen it; null while a time is missing. */
export function getChosenDay(
  { date, startTimeIndex, endTimeIndex }: SelectedDate,
  startTimes: PickerTime[],
  endTimes: PickerTime[],
): ReviewDates | null {
  const free = endTimes.filter(({ available }) => available)
  const start = startTimes.find((slot) => slot.available && slot.time_index === startTimeIndex)
  const end = free.find(({ time_index }) => time_index === endTimeIndex) ?? free.at(0)
  return date && start && end ? { date, startTime: start.time, endTime: end.time } : null
}

/** Puts a day in place of the one being edited, else behind the others. */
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
