/*
 * Connects `useLoadedRecord` to the bookings in the store: `bookings` says where the records are
 * and which action loads one, and `useBooking` returns the loaded value as `booking`.
 */
import { useLoadedRecord, type LoadOptions } from 'app/records/useLoadedRecord'
import type { RootState } from 'app/session/rootState'
import { getActiveBookingRequest } from './bookingsSlice'

/**
 * Created once, outside the hook, so each render passes the same object.
 */
const bookings = {
  key: 'bookingId' as const,
  select: (state: RootState) => state.bookingRecords,
  loadAction: (bookingId: string, inBackground?: boolean) =>
    getActiveBookingRequest({ bookingId, inBackground }),
}

/** The booking that a screen was opened for. */
export function useBooking(bookingId: string, options?: LoadOptions) {
  const { value: booking, ...load } = useLoadedRecord(bookings, bookingId, options)
  return { booking, ...load }
}
