import { localizedWithArgs } from 'app/i18n/localized'
import type { TextKey, TextUnder } from 'app/i18n/textKeys'
import { type BookingBundle, type BookingSide } from './bookingBundle'
import { BookingIdentifiers, BookingStatus as Status } from './bookingStates'
import { decodeBookingState } from './decodeBookingState'

type Facts = {
  state: string
  isGuest: boolean
  cancelledBy?: BookingSide
  isInstantBooking: boolean
  reviewPending: boolean
  /** The outstanding amount, formatted; empty until it is known. */
  balanceText: string
  /** The other party's first name. */
  otherName: string
}

const guest = (...keys: TextUnder<'manage_booking.guest_status'>[]) =>
  keys.map((key): TextKey => `manage_booking.guest_status.${key}`)
const host = (...keys: TextUnder<'manage_booking.host_status'>[]) =>
  keys.map((key): TextKey => `manage_booking.host_status.${key}`)

const offer = (state: 'request' | 'declined' | 'expired' | 'withdrawn') =>
  [`invite_to_book.${state}.title`, `invite_to_book.${state}.subtitle`] as const

/** The keys of a title and, for some states, of a subtitle. */
type Keys = TextKey[] | null

const guestKeys: Partial<Record<string, Keys>> = {
  [Status.Requested]: guest('requested_heading', 'requested_content'),
  [Status.Active]: guest('accepted_heading'),
  // By the marketplace. `toStatus` replaces it by one of the next two if the guest or the host has cancelled.
  [Status.Cancelled]: ['booking_statuses.cancelled', ...guest('cancelled_guest_content_1')],
  [Status.GuestCanceled]: guest('cancelled_guest_heading', 'cancelled_guest_content_1'),
  [Status.HostCanceled]: guest('cancelled_host_heading', 'cancelled_host_cancellations'),
  [Status.Withdrawn]: guest('withdrawn_heading', 'withdrawn_content'),
  [Status.Expired]: guest('expired_heading', 'expired_content'),
  [Status.Declined]: guest('declined_heading', 'declined_content'),
  [Status.Executed]: host('executed_completed_heading'),
  [Status.GuestReview]: guest('executed_heading', 'executed_content'),
  [Status.GuestUpdateRequested]: guest(
    'update_requested_guest_heading',
    'update_requested_guest_content',
  ),
  [Status.HostUpdateRequested]: [
    ...host('update_requested_guest_heading'),
    ...guest('offer_requested_guest_content'),
  ],
  [Status.SettleBalanceRequired]: guest('overdue_heading', 'overdue_content'),
  [Status.OfferSubmitted]: guest(...offer('request')),
  [Status.OfferDeclined]: guest(...offer('declined')),
  [Status.OfferExpired]: guest(...offer('expired')),
  [Status.OfferWithdrawn]: guest(...offer('withdrawn')),
  [Status.Inquired]: guest('inquired_inquiry', 'inquiry_content'),
} satisfies Record<Status, Keys>

const hostKeys: Partial<Record<string, Keys>> = {
  [Status.Requested]: host('requested_heading'),
  [Status.Active]: host('accepted_heading'),
  [Status.Cancelled]: ['booking_statuses.cancelled'],
  [Status.GuestCanceled]: host('cancelled_guest_heading'),
  [Status.HostCanceled]: host('cancelled_host_heading', 'cancelled_host_content_3'),
  [Status.Withdrawn]: host('withdrawn_heading', 'withdrawn_content'),
  [Status.Expired]: host('expired_heading', 'expired_content'),
  [Status.Declined]: host('declined_heading', 'declined_content'),
  [Status.Executed]: host('executed_completed_heading'),
  // Only guests are asked for a review here.
  [Status.GuestReview]: null,
  [Status.GuestUpdateRequested]: host(
    'update_requested_guest_heading',
    'update_requested_guest_content',
  ),
  [Status.HostUpdateRequested]: host(
    'update_requested_host_heading',
    'offer_requested_host_content',
  ),
  [Status.SettleBalanceRequired]: host('overdue_heading', 'overdue_content'),
  [Status.OfferSubmitted]: host(...offer('request')),
  [Status.OfferDeclined]: host(...offer('declined')),
  [Status.OfferExpired]: host(...offer('expired')),
  [Status.OfferWithdrawn]: host(...offer('withdrawn')),
  [Status.Inquired]: host('inquired_heading'),
} satisfies Record<Status, Keys>

/** Replaces a server state by one of the app's own if its texts depend on who has cancelled, or on a review. */
function toStatus({ state, isGuest, cancelledBy, reviewPending }: Facts) {
  if (state === Status.Cancelled) {
    if (cancelledBy === 'HOST') return Status.HostCanceled
    if (cancelledBy === 'GUEST') return Status.GuestCanceled
  }
  return isGuest && reviewPending && state === Status.Executed ? Status.GuestReview : state
}

function findKeys(facts: Facts) {
  const status = toStatus(facts)
  if (facts.isGuest) return guestKeys[status]
  return status === Status.HostCanceled && facts.isInstantBooking
    ? host('cancelled_host_heading', 'cancelled_host_content_1')
    : hostKeys[status]
}

/** Title and subtitle for the state of a booking; undefined if the state is managed on the web. */
export function bookingTexts(facts: Facts) {
  const keys = findKeys(facts)
  if (!keys) return undefined
  const [title, subtitle] = keys
  const isOwing = facts.isGuest && facts.state === Status.SettleBalanceRequired
  const argument = isOwing ? facts.balanceText : facts.otherName
  return {
    title: localizedWithArgs(title, facts.otherName),
    subtitle: subtitle && (argument || !isOwing) ? localizedWithArgs(subtitle, argument) : '',
  }
}

/** Reads from the booking what these texts depend on. */
export function readFacts({ details = {} }: BookingBundle) {
  const isGuest = details.view_as === BookingIdentifiers.GUEST
  return {
    state: details.obj_state ?? '',
    isGuest,
    cancelledBy: details.cancelled_by,
    isInstantBooking: details.is_instant_booking ?? false,
    otherName: (isGuest ? details.host : details.guest)?.name?.first ?? '',
  }
}

/** The state of a booking in one sentence. */
export function formatBookingState(booking: BookingBundle) {
  const facts = readFacts(booking)
  const texts = bookingTexts({ ...facts, reviewPending: false, balanceText: '' })
  const side = facts.isGuest ? BookingIdentifiers.GUEST : BookingIdentifiers.HOST
  return texts?.title ?? decodeBookingState(facts.state, side).bookingState
}

const nativeStates: string[] = Object.values(Status)

/** Whether a booking in this state is managed on a web page. True also without a state. */
export const mustUseWeb = (state = '') => !nativeStates.includes(state)
