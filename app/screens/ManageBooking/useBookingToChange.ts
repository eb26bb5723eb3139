import { useBooking } from 'app/records/bookings/useBooking'

/** The booking for a form that changes it. Without its listing there is no price, so that counts as a failed load. */
export function useBookingToChange(bookingId: string) {
  const { booking, isLoading, hasFailed, load } = useBooking(bookingId)
  const isComplete = Boolean(booking?.details?.listing?.listing_id)
  return {
    booking: isComplete ? booking : null,
    hasFailed: hasFailed || (booking !== null && !isComplete && !isLoading),
    load,
  }
}
