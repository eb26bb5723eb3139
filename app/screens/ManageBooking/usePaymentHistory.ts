/*
 * Loads a booking's payments on focus and splits them into scheduled ones and the rest. The
 * request is dispatched to the store, and its result or error comes back through
 * `useManagedBooking`. Payments of a category other than 'booking' are left out.
 */
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { PaymentStatus } from 'app/records/bookings/payments'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { getPaymentHistory } from './manageBookingSlice'
import { formatAndSortHistory } from './paymentHistoryEntries'
import { useManagedBooking } from './useManagedBooking'

/** The past and the upcoming payments of a booking, sorted by date. */
export function usePaymentHistory(bookingId: string) {
  const dispatch = useDispatch()
  const { paymentHistory, paymentHistoryError } = useManagedBooking(bookingId)
  const hasFailed = !!paymentHistoryError

  // Stays the same function for the same booking, as two hooks below receive it.
  const load = useCallback(
    () => void dispatch(getPaymentHistory({ bookingId })),
    [dispatch, bookingId],
  )
  useOnScreenFocus(load)
  // Gets the plain error flag, which is set even while older payments keep `hasFailed` below
  // false.
  useRetryOnReconnect(hasFailed, load)

  const entries = formatAndSortHistory(
    paymentHistory.filter(({ category }) => category === 'booking'),
  )
  const isUpcoming = ({ status }: (typeof entries)[number]) => status === PaymentStatus.Scheduled
  const upcomingHistory = entries.filter(isUpcoming)
  // A failure counts for the screen while no payments are held; otherwise the older ones stay
  // visible.
  return {
    history: entries.filter((entry) => !isUpcoming(entry)),
    upcomingHistory,
    showScheduledSection: upcomingHistory.length > 0,
    hasFailed: hasFailed && paymentHistory.length === 0,
    load,
  }
}
