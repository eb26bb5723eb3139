import { useLoadedRecord, type LoadOptions } from 'app/records/useLoadedRecord'
import type { RootState } from 'app/session/rootState'
import { getActiveBookingRequest } from './bookingsSlice'

const bookings = {
  key: 'bookingId' as const,
  select: (state: RootState) => state.bookingRecords,
  read: (bookingId: string, isQuiet?: boolean) => getActiveBookingRequest({ bookingId, isQuiet }),
}

/** The booking that a screen was opened for. */
export function useBooking(bookingId: string, options?: LoadOptions) {
  const { value: booking, ...load } = useLoadedRecord(bookings, bookingId, options)
  return { booking, ...load }
}
