import { type HoldOptions, useHeldRecord } from 'app/records/useHeldRecord'
import type { RootState } from 'app/session/rootState'
import { dropBooking, getActiveBookingRequest, holdBooking } from './bookingsSlice'

const bookings = {
  select: (state: RootState) => state.bookings.records,
  hold: holdBooking,
  drop: dropBooking,
  read: (bookingId: string) => getActiveBookingRequest({ bookingId }),
}

/** The booking that a screen was opened for. */
export function useBooking(bookingId: string, options?: HoldOptions) {
  const { value: booking, ...load } = useHeldRecord(bookings, bookingId, options)
  return { booking, ...load }
}
