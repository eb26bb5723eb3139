import { useBooking } from 'app/records/bookings/useBooking'

/** The booking for a form that changes it: without its listing nothing has a price, and its load has failed. */
export function useBookingToChange(bookingId: string) {
  const { booking, isLoading, hasFailed, load } = useBooking(bookingId)
  const isWhole = Boolean(booking?.details?.listing?.listing_id)
  return {
    booking: isWhole ? booking : null,
    hasFailed: hasFailed || (booking !== null && !isWhole && !isLoading),
    load,
  }
}
