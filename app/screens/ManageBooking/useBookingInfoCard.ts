/*
 * Builds the data and handlers of a booking's card, as seen from the side of the current user. The
 * terms come from one of three places: a draft, a pending contract or the booking's details, in
 * that order of precedence. The rest, such as the name, address and status, comes from the booking
 * whatever the terms are. The handlers report the press to analytics first, and then open the
 * conversation, the calendar or the maps.
 */
import { TrackBookingAction } from 'app/analytics/bookingEvents'
import { joinNames } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { type BookingBundle, getBookingChannelId } from 'app/records/bookings/bookingBundle'
import {
  BookingIdentifiers,
  BookingStatus,
  ContractTypes,
} from 'app/records/bookings/bookingStates'
import { getCalledOffText } from 'app/records/bookings/decodeBookingState'
import { addToCalendar } from 'app/screens/Bookings/addToCalendar'
import { useNavigateToMessageThread } from 'app/screens/Bookings/useNavigateToMessageThread'
import { useLinking } from 'app/services/links/useLinking'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'

const { Executed, Expired, Declined, Withdrawn, OfferSubmitted } = BookingStatus
/**
 * Typed as strings so that `includes` accepts any `obj_state`, also the empty one of a booking
 * without details.
 */
const completedStates: string[] = [Executed, Expired, Declined, Withdrawn]

/** The terms of an offer that a host is writing. */
export type DraftedOffer = {
  schedule: BookingSchedule[]
  timezone?: string
  attendees: number
  /**
   * Entries with a count of 0 may be in here; the card drops them.
   */
  addOns: (Partial<AddOnModel> & { count: number })[]
}

/**
 * The contents of a booking's card. With `showUpdateRequest` it has the terms of a pending change, with `draft` those
 * of the offer that the host is writing.
 */
export function useBookingInfoCard(
  booking: BookingBundle,
  showUpdateRequest = false,
  draft?: DraftedOffer,
) {
  const { openMapsURL } = useLinking()
  const { details = {}, pending_contracts } = booking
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
  // For a submitted offer the pending contracts aren't consulted, so its terms come from the
  // details even with `showUpdateRequest`.
  const pending =
    showUpdateRequest && !isOffer
      ? findContract(pending_contracts, ContractTypes.SpaceRental)?.meta?.booking
      : undefined

  const track = (type: string) => TrackBookingAction(type, !isGuest, false, bookingId)
  const title = (kind: '' | '_pending' | '.offer_submitted') =>
    localized(`manage_booking.booking_info_card.booking_details${kind}`)

  // The fallback works field by field: a pending change with 30 guests and no schedule shows 30
  // and the booking's own schedule. Since `??` skips just null and undefined, 0 guests or `false`
  // for alcohol are kept. A draft takes nothing from a pending change, borrows the booking's time
  // zone if it has none, and leaves alcohol null.
  const terms = draft
    ? {
        title: title('_pending'),
        schedule: draft.schedule,
        timezone: draft.timezone ?? details.timezone?.name ?? '',
        attendees: draft.attendees,
        alcoholConsumed: null,
        addedAddOns: draft.addOns.filter(({ count }) => count > 0),
      }
    : {
        title: isOffer ? title('.offer_submitted') : title(showUpdateRequest ? '_pending' : ''),
        schedule: pending?.schedule ?? details.schedule ?? [],
        timezone: pending?.start?.timezone?.name ?? details.timezone?.name ?? '',
        attendees: pending?.number_of_guests ?? details.attendees ?? 0,
        alcoholConsumed: pending?.alcohol_consumed ?? details.alcohol_consumed ?? false,
        addedAddOns: [],
      }

  // `bookingView` names the other side, whose name, avatar and phone are shown, while `userStatus`
  // names the user's own: a guest with an expired booking gets 'host' and 'completed_guest'.
  return {
    ...terms,
    listingImgId: listing?.cover_img_id ?? '',
    listingTitle: listing?.title ?? '',
    isGuest,
    bookingView: isGuest ? 'host' : 'guest',
    userStatus: `${completed ? 'completed' : 'upcoming'}_${isGuest ? 'guest' : 'host'}`,
    completed,
    isCalledOff: !!getCalledOffText(obj_state),
    name: joinNames(other?.name?.first, other?.name?.last).trim(),
    avatarId: other?.avatar_id ?? '',
    phoneNumber: other?.phone ?? null,
    address,
    showAddressPanel: isGuest && !!address,
    activity: details.tags?.activity ?? '',
    onShowMessagesPress() {
      track('messages')
      openConversation()
    },
    addToCalendar() {
      track('calendar')
      return addToCalendar({
        title: listing?.title,
        address: address ?? '',
        schedule: terms.schedule,
        timeZone: details.timezone?.id,
      })
    },
    getDirections() {
      track('directions')
      void openMapsURL(address ?? '')
    },
  }
}
