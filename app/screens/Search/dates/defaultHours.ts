import { MINIMUM_BOOKING_DURATION } from 'app/basics/constants'
import { getTimePickerIndexForHM, SLOTS_PER_HOUR } from 'app/i18n/timeSlots'
import type { DefaultTimes } from 'app/records/search/searchSlice'

/** No space can be booked for fewer slots. */
export const SHORTEST_SLOTS = MINIMUM_BOOKING_DURATION * SLOTS_PER_HOUR

/** 6:00 am to 9:00 am. */
export const FALLBACK_HOURS = { startIndex: 0, endIndex: 6 }

/** The server's default times for the activity, or the fallback if they are invalid. */
export function getDefaultHours({ start, end }: DefaultTimes) {
  const startIndex = getTimePickerIndexForHM(start ?? {})
  const endIndex = getTimePickerIndexForHM(end ?? {})
  if (startIndex === undefined || endIndex === undefined) return FALLBACK_HOURS
  return startIndex + SHORTEST_SLOTS <= endIndex ? { startIndex, endIndex } : FALLBACK_HOURS
}
