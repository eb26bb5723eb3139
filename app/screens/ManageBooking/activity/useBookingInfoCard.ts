/*
 * Gathers what the booking card shows from the active booking in the store, and supplies its three
 * actions: messages, calendar and directions. The booking is read from the viewer's side, so the
 * name, picture and phone number are those of the other party. When a pending update is asked for,
 * its terms replace the agreed ones field by field. Each action is tracked before it runs.
 */
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { localized } from 'app/i18n/localized'
import { findContract } from 'app/screens/Bookings/activeBookingTerms'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import { getBookingChannelId } from 'app/screens/Bookings/bookingBundle'
import {
  selectActiveBooking,
  selectActiveBookingAddOnsWithData,
} from 'app/screens/Bookings/bookingsSelectors'
import {
  BookingIdentifiers,
  BookingStatus,
  ContractTypes,
} from 'app/screens/Bookings/bookingStates'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'

const { Executed, Expired, Declined, Withdrawn, OfferSubmitted } = BookingStatus
/**
 * Typed as plain strings so that `includes` accepts any `obj_state`. A state outside this list
 * counts as upcoming, as does the empty default.
 */
const completedStates: string[] = [Executed, Expired, Declined, Withdrawn]

/** The open booking as its card tells it; on request with the terms that wait for an answer. */
export function useBookingInfoCard(showUpdateRequest = false) {
  // The empty object lets the hooks and defaults below run before there is a booking; hooks can't
  // be skipped by an early return.
  const booking = useAppSelector(selectActiveBooking) ?? {}
  const addOns = useAppSelector(selectActiveBookingAddOnsWithData)
  const { openMapsURL } = useLinking()
  const { details = {}, dts_start, dts_end, pending_contracts } = booking
  const { booking_id: bookingId = '', obj_state = '', listing } = details
  const openConversation = useNavigateToMessageThread(
    bookingId,
    getBookingChannelId(booking) ?? undefined,
  )
  const isGuest = details.view_as === BookingIdentifiers.GUEST
  const other = isGuest ? details.host : details.guest
  const completed = completedStates.includes(obj_state)
  const address = details.space?.address ?? null
  const isOffer = obj_state === OfferSubmitted
  // An offer is left out, so its card shows `details` even with `showUpdateRequest`. The `??`
  // chains below fall back on null or undefined alone: a pending `alcohol_consumed` of `false`
  // still replaces an agreed `true`.
  const pending =
    showUpdateRequest && !isOffer
      ? findContract(pending_contracts, ContractTypes.SpaceRental)?.meta?.booking
      : undefined

  const track = (type: string) => TrackBookingAction(type, !isGuest, false, bookingId)
  // The suffix completes the translation key, so its first character matters: `_pending` gives
  // `booking_details_pending`, while `.offer_submitted` looks one level below `booking_details`.
  const title = (kind: string) =>
    localized(`manage_booking.booking_info_card.booking_details${kind}`)

  return {
    title: isOffer ? title('.offer_submitted') : title(showUpdateRequest ? '_pending' : ''),
    listingImgId: listing?.cover_img_id ?? '',
    listingTitle: listing?.title ?? '',
    isGuest,
    bookingView: isGuest ? 'host' : 'guest',
    userStatus: `${completed ? 'completed' : 'upcoming'}_${isGuest ? 'guest' : 'host'}`,
    completed,
    name: [other?.name?.first, other?.name?.last].filter(Boolean).join(' '),
    avatarId: other?.avatar_id ?? '',
    phoneNumber: other?.phone ?? null,
    schedule: pending?.schedule ?? details.schedule ?? [],
    timezone: pending?.start?.timezone?.name ?? details.timezone?.name ?? '',
    attendees: pending?.number_of_guests ?? details.attendees ?? 0,
    alcoholConsumed: pending?.alcohol_consumed ?? details.alcohol_consumed ?? false,
    address,
    showAddressPanel: isGuest && !!address,
    activity: details.tags?.activity ?? '',
    addedAddOns: addOns.filter(({ count }) => count > 0),
    onShowMessagesPress() {
      track('messages')
      openConversation()
    },
    addToCalendar() {
      track('calendar')
      return addToCalendar({ title: listing?.title, dts_start, dts_end, address: address ?? '' })
    },
    // The address panel is hidden when there is no address, but this function itself doesn't check
    // and would pass an empty string.
    getDirections() {
      track('directions')
      void openMapsURL(address ?? '')
    },
  }
}
