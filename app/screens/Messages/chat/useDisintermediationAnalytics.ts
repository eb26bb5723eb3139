import {
  TrackEmailDisintermediationShown,
  TrackEmailDisintermediationSupportLinkTap,
  TrackPhoneWarningDismissTap,
  TrackPhoneWarningShown,
} from 'app/analytics/chatEvents'
import { selectActiveBookingId } from 'app/records/bookings/bookingsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The events around contact details in messages, for the open booking and the user. */
export function useDisintermediationAnalytics() {
  const bookingId = useAppSelector(selectActiveBookingId)
  const ssoId = useAppSelector(ssoIdSelector)
  const chat = { bookingId, ssoId }
  return {
    TrackEmailDisintermediationShown: () => TrackEmailDisintermediationShown(chat),
    TrackEmailDisintermediationSupportLinkTap: () =>
      TrackEmailDisintermediationSupportLinkTap(chat),
    TrackPhoneWarningShown: () => TrackPhoneWarningShown(chat),
    TrackPhoneWarningDismissTap: () => TrackPhoneWarningDismissTap(chat),
  }
}
