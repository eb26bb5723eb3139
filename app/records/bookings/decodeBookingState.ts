import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import type { BookingSide } from './bookingBundle'
import {
  BookingObjectStates as States,
  type BookingObjectState,
  unpaidStates,
} from './bookingStates'

const labelKeys: Partial<Record<string, TextKey | null>> = {
  [States.Executed]: 'booking_statuses.completed',
  [States.Settled]: 'booking_statuses.completed',
  [States.Completed]: 'booking_statuses.completed',
  [States.UnderReview]: 'booking_statuses.cancel',
  [States.SettleBalanceRequired]: 'booking_statuses.outstanding_balance',
  [States.Active]: 'booking_statuses.confirmed',
  [States.ReviewNeeded]: 'booking_statuses.review_needed',
  [States.GuestClientActionNeeded]: 'booking_statuses.authorize_payment',
  [States.OfferSubmitted]: 'manage_booking.guest_status.offer_submitted_mobile_heading',
  [States.OfferClosed]: 'manage_booking.guest_status.offer_declined',
  [States.OfferDeclined]: 'manage_booking.guest_status.offer_declined',
  [States.OfferExpired]: 'manage_booking.guest_status.offer_expired',
  [States.OfferWithdrawn]: 'manage_booking.guest_status.offer_withdrawn',
  [States.NoAuth]: 'booking_statuses.fix_credit_card',
  [States.OfferNoCapture]: 'booking_statuses.fix_credit_card',
  [States.HostUpdateNoAuth]: 'booking_statuses.fix_credit_card',
  [States.GuestUpdateNoAuth]: 'booking_statuses.fix_credit_card',
  [States.GuestSettleBalanceNoAuth]: 'booking_statuses.fix_credit_card',
  [States.GuestUpdateRequested]: 'booking_statuses.reviewed',
  [States.HostUpdateRequested]: 'booking_statuses.reviewed',
  [States.Inquired]: 'booking_statuses.inquired',
  [States.Requested]: 'booking_statuses.new_request',
  [States.Expired]: 'booking_statuses.expired',
  [States.Cancelled]: 'booking_statuses.cancelled',
  [States.Declined]: 'booking_statuses.declined',
  [States.Withdrawn]: 'booking_statuses.withdrawn',
  // Shown as the server sends them.
  [States.HostUpdateSubmitted]: null,
  [States.Offer]: null,
} satisfies Record<BookingObjectState, TextKey | null>

/** A state without a text of its own is shown as the server sends it, with only the first letter in upper case. */
const formatState = (state: string) =>
  state.length > 2 ? state[0].toUpperCase() + state.slice(1).toLowerCase() : ''

const calledOff: string[] = [
  States.Cancelled,
  States.Declined,
  States.Expired,
  States.Withdrawn,
  States.OfferClosed,
  States.OfferDeclined,
  States.OfferExpired,
  States.OfferWithdrawn,
]

/** The label for the state of a booking, as its guest or its host sees it. */
export function decodeBookingState(state = '', side: BookingSide = 'GUEST') {
  const isGuestsTask = side === 'HOST' && unpaidStates.includes(state)
  const key = isGuestsTask ? 'booking_statuses.payment_pending' : labelKeys[state]
  return { bookingState: key ? localized(key) : formatState(state) }
}

/** Why the event doesn't take place; empty if it does. */
export const getCalledOffText = (state = '') =>
  calledOff.includes(state) ? decodeBookingState(state).bookingState : ''

/** The label of a booking for which the guest owes money, or whose cancellation is pending; empty for all others. */
export const getAlertText = (state = '', side?: BookingSide) =>
  [States.SettleBalanceRequired, States.UnderReview, ...unpaidStates].includes(state)
    ? decodeBookingState(state, side).bookingState
    : ''
