import {
  TrackEmailDisintermediationShown,
  TrackEmailDisintermediationSupportLinkTap,
  TrackPhoneWarningDismissTap,
  TrackPhoneWarningShown,
} from 'app/analytics/chatEvents'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Analytics events about contact details in the messages of a booking. */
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
