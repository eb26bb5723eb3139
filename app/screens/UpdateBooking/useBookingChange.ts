/*
 * Subscribes a component to the change being edited for one booking.
 */
import { useAppSelector } from 'app/session/useAppSelector'
import { selectBookingChange } from './updateBookingSelectors'

export const useBookingChange = (bookingId: string) =>
  useAppSelector((state) => selectBookingChange(state, bookingId))
