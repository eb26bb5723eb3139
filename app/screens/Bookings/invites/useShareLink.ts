/*
 * Makes a link to a booking's invitation and opens sharing for it, with analytics before and
 * after; a missing link ends in a toast and a failed share in a report.
 */
import { TrackBookingAction, TrackBookingShare } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers } from 'app/records/bookings/bookingStates'
import { createRSVPLink, openSharing } from 'app/services/links/shareLinks'

/** Shares the link to the invitation of a booking. */
export function useShareLink({ details = {} }: BookingBundle) {
  const { booking_id: bookingId, listing, pid = '' } = details
  // Any other `view_as`, even a missing one, counts as the host.
  const isGuest = details.view_as === BookingIdentifiers.GUEST

  async function onShareInvite() {
    TrackBookingAction('share', !isGuest, false, bookingId)
    const { listing_id: listingId = '', cover_img_id: imageId = '' } = listing ?? {}
    // An empty `pid` short-circuits to '' and requests no link, so the check below covers both a
    // missing id and an empty result.
    const url = pid && (await createRSVPLink(isGuest, listingId, pid, imageId))
    if (!url) {
      const message = 'common.profiles.exceptions.invalid_invite_guest_link_generated'
      NotifyUser(localized(message), 'danger', 3000, null)
      return
    }
    try {
      // `activityType` is known only once sharing has resolved, so the share event follows it and
      // is not sent when sharing throws.
      const { activityType } = await openSharing({ title: localized('bookings.rsvp.title'), url })
      TrackBookingShare({
        bookingId,
        isHost: !isGuest,
        listingId,
        metro: details.metro ?? '',
        instantBook: details.is_instant_booking ?? '',
        useType: listing?.use_type ?? '',
        action: activityType,
        location: 'share',
      })
    } catch (error) {
      reportFailure('useShareLink', error)
    }
  }

  return { onShareInvite }
}
