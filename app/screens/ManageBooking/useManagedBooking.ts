/*
 * Reads one booking's entry through `selectManagedBooking`, and rerenders when the selected value
 * changes.
 */
import { useAppSelector } from 'app/session/useAppSelector'
import { selectManagedBooking } from './manageBookingSelectors'

export const useManagedBooking = (bookingId: string) =>
  useAppSelector((state) => selectManagedBooking(state, bookingId))
