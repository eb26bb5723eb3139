import {
  TrackEmailDisintermediationShown,
  TrackEmailDisintermediationSupportLinkTap,
  TrackPhoneWarningDismissTap,
  TrackPhoneWarningShown,
} from 'app/analytics/chatEvents'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The events around contact details in messages, for a booking and the user. */
export function useDisintermediationAnalytics(bookingId: string) {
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
