import { useClock } from 'app/components/calendar/useClock'
import {
  selectActiveBooking,
  selectActiveBookingStatus,
} from 'app/records/bookings/bookingsSelectors'
import { BookingIdentifiers, BookingStatus } from 'app/records/bookings/bookingStates'
import { selectTransactProblem } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBookingActions } from './bookingActions'

const { Requested, Cancelled, GuestUpdateRequested, HostUpdateRequested } = BookingStatus
const { HOST, GUEST } = BookingIdentifiers
const MINUTE = 60_000

/** What the open booking allows. */
export function useManageBookingState() {
  const activeBooking = useAppSelector(selectActiveBooking)
  const status = useAppSelector(selectActiveBookingStatus)
  const transactProblem = useAppSelector(selectTransactProblem)
  // The time to change a booking can end while it is open.
  const now = useClock(() => Math.floor(Date.now() / MINUTE) * MINUTE)
  const { view_as, cancelled_by } = activeBooking?.details ?? {}
  const isGuest = view_as === GUEST

  return {
    activeBooking,
    status,
    ...getBookingActions(activeBooking, transactProblem, now),
    /** What the guest withdraws is a change, not the request itself. */
    canWithdrawUpdate: isGuest && status === GuestUpdateRequested,
    showExpiration: isGuest
      ? status === HostUpdateRequested
      : status === Requested || status === GuestUpdateRequested,
    showLearnMore: !isGuest && status === Cancelled && cancelled_by === HOST,
  }
}
