import { MINIMUM_BOOKING_DURATION } from 'app/basics/constants'
import { plainLabel, SLOTS_PER_HOUR, timeSlotTable } from 'app/i18n/timeSlots'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { getFittingStart } from 'app/records/bookings/fixedLength'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { getNewSelectedTimes } from 'app/records/bookings/reviewDates'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { PrefilledDate } from 'app/records/search/searchSlice'

/**
 * The searched day with hours that this listing offers: full service always takes as long, and nothing takes less than
 * an hour.
 */
export function fitSearchedDay(searched: PrefilledDate, listing: ListingDetails): ReviewDates {
  const { isFSV, minimum_duration: minimumHours } = getCalendarParams(listing)
  const { startTimeIndex, endTimeIndex: endIndex } = searched
  const startIndex = isFSV ? getFittingStart(startTimeIndex, minimumHours) : startTimeIndex
  const isOffered = endIndex - startIndex >= MINIMUM_BOOKING_DURATION * SLOTS_PER_HOUR
  const chosen = isOffered ? { startIndex, endIndex } : null
  const hours = getNewSelectedTimes(startIndex, chosen, [], { isFSV, minimumHours })
  const [startTime, endTime] = [hours.startIndex, hours.endIndex].map((index) =>
    plainLabel(timeSlotTable[index].time),
  )
  return { date: searched.dateString, startTime, endTime }
}
