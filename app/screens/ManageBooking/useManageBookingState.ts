/*
 * Combines a booking with the user's reviews and the current minute into what can be done with it.
 * Two selectors and a clock supply what the booking doesn't hold, and `getBookingActions` decides
 * on the actions. The hook itself adds two notices that depend on which side is looking.
 */
import { useClock } from 'app/components/calendar/useClock'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers, BookingStatus } from 'app/records/bookings/bookingStates'
import { selectHasPendingReview, selectOwesReview } from 'app/screens/Account/reviewsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { getBookingActions } from './bookingActions'

const { Requested, Cancelled, GuestUpdateRequested, HostUpdateRequested } = BookingStatus
const { HOST, GUEST } = BookingIdentifiers
/**
 * In milliseconds. Rounding down to it turns 125,000 into 120,000, so the time stays equal within
 * a minute.
 */
const MINUTE = 60_000

/** The status of a booking, and the actions and notices that go with it. */
export function useManageBookingState(booking: BookingBundle) {
  const { booking_id: bookingId = '' } = booking.details ?? {}
  const hasPendingReview = useAppSelector(selectHasPendingReview)
  const owesReview = useAppSelector((state) => selectOwesReview(state, bookingId))
  // The actions depend on the time, which passes while the screen is open.
  const now = useClock(() => Math.floor(Date.now() / MINUTE) * MINUTE)
  const { view_as, cancelled_by, obj_state: status = '' } = booking.details ?? {}
  const isGuest = view_as === GUEST

  // The expiry is shown to the side that has to answer: the guest for a host's change, the host
  // for a request or a guest's change.
  return {
    status,
    ...getBookingActions(booking, { hasPendingReview, owesReview }, now),
    showExpiration: isGuest
      ? status === HostUpdateRequested
      : status === Requested || status === GuestUpdateRequested,
    showLearnMore: !isGuest && status === Cancelled && cancelled_by === HOST,
  }
}
