import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { selectActiveBookingId } from 'app/records/bookings/bookingsSelectors'
import { selectPaymentHistory, selectPaymentHistoryError } from './manageBookingSelectors'
import { getPaymentHistory } from './manageBookingSlice'
import { PaymentStatus } from 'app/records/bookings/payments'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { formatAndSortHistory } from './receipt/paymentHistoryEntries'

/** What the guest of the open booking has paid and is yet to pay, in the order of the days. */
export function usePaymentHistory() {
  const dispatch = useDispatch()
  const bookingId = useAppSelector(selectActiveBookingId)
  const records = useAppSelector(selectPaymentHistory)
  const hasFailed = !!useAppSelector(selectPaymentHistoryError)

  const load = () => void dispatch(getPaymentHistory())
  useEffect(() => void dispatch(getPaymentHistory()), [dispatch, bookingId])
  useRetryOnReconnect(hasFailed, load)

  const entries = formatAndSortHistory(records.filter(({ category }) => category === 'booking'))
  const isUpcoming = ({ status }: (typeof entries)[number]) => status === PaymentStatus.Scheduled
  const upcomingHistory = entries.filter(isUpcoming)
  return {
    history: entries.filter((entry) => !isUpcoming(entry)),
    upcomingHistory,
    showScheduledSection: upcomingHistory.length > 0,
    isMissing: hasFailed && records.length === 0,
    load,
  }
}
