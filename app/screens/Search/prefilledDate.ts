/*
 * Turns the queried range of the first hit into the day, times and slot indexes that the booking
 * calendar opens with. Other hits are ignored, and a range that can't be shown in full gives
 * undefined.
 */
import { isValid, toDate, formatDateAs } from 'app/i18n/dates'
import { get12HourTimeFrom24HourTime, getTimePickerIndexFromTimeMap } from 'app/i18n/timeSlots'
import type { PrefilledDate } from 'app/records/search/searchSlice'
import type { AvailabilityHitModel } from 'app/services/listings/convertListingItemProps'

/** Date-times such as "2025-06-14T10:00:00", in the space's time zone. */
type QueriedRange = { start?: string | null; end?: string | null }

const rangeOf = (hit?: AvailabilityHitModel) => hit?.queriedRange as QueriedRange | null | undefined

function hasDataForPrefilledDate(hits: AvailabilityHitModel[]) {
  const range = rangeOf(hits[0])
  // Also false for an empty list, where `hits[0]` is undefined.
  return Boolean(range?.start && range.end)
}

/** The initial day and times of the booking calendar. Undefined if the range doesn't fit its half-hour slots. */
function getPrefilledDateFromListingQueriedRange(
  range?: QueriedRange | null,
): Omit<PrefilledDate, 'listingId'> | undefined {
  // "2025-06-14T10:00:00" gives "2025-06-14" and "10:00:00"; without a "T" there is no time.
  const [day, start] = range?.start?.split('T') ?? []
  // The end's day is dropped: an end after midnight is expressed by its slot index alone.
  const [, end] = range?.end?.split('T') ?? []
  const date = toDate(day)
  const startTime = get12HourTimeFrom24HourTime(start)
  const endTime = get12HourTimeFrom24HourTime(end)
  const startTimeIndex = getTimePickerIndexFromTimeMap(startTime)
  const endTimeIndex = getTimePickerIndexFromTimeMap(endTime)
  if (!isValid(date) || !startTime || !endTime) return undefined
  // Compared with undefined because a plain truth test would also reject index 0.
  if (startTimeIndex === undefined || endTimeIndex === undefined) return undefined
  return {
    date: date.toISOString(),
    dateString: formatDateAs(date, 'YYYY-MM-DD'),
    startTime,
    endTime,
    startTimeIndex,
    endTimeIndex,
  }
}

export const getPrefilledDate = (hits: AvailabilityHitModel[]) =>
  hasDataForPrefilledDate(hits)
    ? getPrefilledDateFromListingQueriedRange(rangeOf(hits[0]))
    : undefined
