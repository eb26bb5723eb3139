import type { ListingDetails } from 'app/records/listings/listingDetails'

/** The route parameters of the booking calendar for a listing. Full service has a minimum duration of its own. */
export function getCalendarParams({
  _id,
  parentSpaceId,
  full_service,
  minimum_duration,
}: ListingDetails) {
  const isFSV = full_service?.active ?? false
  const minimum = isFSV ? full_service?.min_booking_duration_hours : minimum_duration
  return { _id, parentSpaceId, isFSV, minimum_duration: minimum ?? 0 }
}
