import { useAppSelector } from 'app/session/useAppSelector'
import { selectBookingChange } from './updateBookingSelectors'

/** What is being changed of a booking. */
export const useBookingChange = (bookingId: string) =>
  useAppSelector((state) => selectBookingChange(state, bookingId))
