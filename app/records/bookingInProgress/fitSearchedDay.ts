import type { PickerTime } from 'app/i18n/pickerTimes'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { getFittingStart } from 'app/records/bookings/fixedLength'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { getNewSelectedTimes } from 'app/records/bookings/reviewDates'
import { toReviewDates } from 'app/records/bookings/selectedDate'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { PrefilledDate } from 'app/records/search/searchSlice'

/**
 * The searched day with hours that this listing offers: full service always takes as long, and nothing takes less than
 * an hour. Hours that nobody has turned take the minimum, or as much of it as is free, once `endTimes` are known.
 */
export function fitSearchedDay(
  searched: PrefilledDate,
  listing: ListingDetails,
  endTimes: PickerTime[] = [],
): ReviewDates {
  const { isFSV, minimum_duration: minimumHours } = getCalendarParams(listing)
  const { startTimeIndex, endTimeIndex: endIndex, isPreselected } = searched
  const startIndex = isFSV ? getFittingStart(startTimeIndex, minimumHours) : startTimeIndex
  const hours = getNewSelectedTimes(startIndex, { startIndex, endIndex, isPreselected }, endTimes, {
    isFSV,
    minimumHours,
  })
  return toReviewDates(searched.dateString, { ...hours, isPreselected })
}
