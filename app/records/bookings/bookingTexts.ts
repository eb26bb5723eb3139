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
  /** What is still to be paid, as money; empty until that is known. */
  balanceText: string
  /** The other party's first name. */
  otherName: string
}

/** The keys of a title and, for some states, of what stands below it. */
type GuestKeys = TextUnder<'manage_booking.guest_status'>[]
type HostKeys = TextUnder<'manage_booking.host_status'>[]

const offer = (state: 'request' | 'declined' | 'expired' | 'withdrawn') => [
  `invite_to_book.${state}.title` as const,
  `invite_to_book.${state}.subtitle` as const,
]

const guestKeys: Partial<Record<string, GuestKeys>> = {
  [Status.Requested]: ['requested_heading', 'requested_content'],
  [Status.Active]: ['accepted_heading'],
  [Status.GuestCanceled]: ['cancelled_guest_heading', 'cancelled_guest_content_1'],
  [Status.HostCanceled]: ['cancelled_host_heading', 'cancelled_host_cancellations'],
  [Status.Withdrawn]: ['withdrawn_heading', 'withdrawn_content'],
  [Status.Expired]: ['expired_heading', 'expired_content'],
  [Status.Declined]: ['declined_heading', 'declined_content'],
  [Status.GuestReview]: ['executed_heading', 'executed_content'],
  [Status.GuestUpdateRequested]: [
    'update_requested_guest_heading',
    'update_requested_guest_content',
  ],
  [Status.SettleBalanceRequired]: ['overdue_heading', 'overdue_content'],
  [Status.OfferSubmitted]: offer('request'),
  [Status.OfferDeclined]: offer('declined'),
  [Status.OfferExpired]: offer('expired'),
  [Status.OfferWithdrawn]: offer('withdrawn'),
  [Status.Inquired]: ['inquired_inquiry', 'inquiry_content'],
}

const hostKeys: Partial<Record<string, HostKeys>> = {
  [Status.Requested]: ['requested_heading'],
  [Status.Active]: ['accepted_heading'],
  [Status.GuestCanceled]: ['cancelled_guest_heading'],
  [Status.Withdrawn]: ['withdrawn_heading', 'withdrawn_content'],
  [Status.Expired]: ['expired_heading', 'expired_content'],
  [Status.Executed]: ['executed_completed_heading'],
  [Status.Declined]: ['declined_heading', 'declined_content'],
  [Status.GuestUpdateRequested]: [
    'update_requested_guest_heading',
    'update_requested_guest_content',
  ],
  [Status.HostUpdateRequested]: ['update_requested_host_heading', 'offer_requested_host_content'],
  [Status.OfferSubmitted]: offer('request'),
  [Status.OfferDeclined]: offer('declined'),
  [Status.OfferExpired]: offer('expired'),
  [Status.OfferWithdrawn]: offer('withdrawn'),
  [Status.Inquired]: ['inquired_heading'],
  [Status.SettleBalanceRequired]: ['overdue_heading', 'overdue_content'],
}

const guest = (key: GuestKeys[number]): TextKey => `manage_booking.guest_status.${key}`
const host = (key: HostKeys[number]): TextKey => `manage_booking.host_status.${key}`

function findKeys({ state, isGuest, cancelledBy, isInstantBooking, reviewPending }: Facts) {
  const cancelled = cancelledBy === 'HOST' ? Status.HostCanceled : Status.GuestCanceled
  const key = state === Status.Cancelled ? cancelled : state
  if (isGuest) {
    if (key === Status.HostUpdateRequested) {
      return [host('update_requested_guest_heading'), guest('offer_requested_guest_content')]
    }
    if (key === Status.Executed && !reviewPending) return [host('executed_completed_heading')]
    return guestKeys[key === Status.Executed ? Status.GuestReview : key]?.map(guest)
  }
  if (key === Status.HostCanceled) {
    const content = `cancelled_host_content_${isInstantBooking ? 1 : 3}` as const
    return [host('cancelled_host_heading'), host(content)]
  }
  return hostKeys[key]?.map(host)
}

/** What a booking's state means to the user; nothing for a state that is managed on the web. */
export function bookingTexts(facts: Facts) {
  const keys = findKeys(facts)
  if (!keys) return undefined
  const [title, subtitle] = keys
  const isOwing = facts.isGuest && facts.state === Status.SettleBalanceRequired
  const named = isOwing ? facts.balanceText : facts.otherName
  return {
    title: localizedWithArgs(title, facts.otherName),
    subtitle: subtitle && (named || !isOwing) ? localizedWithArgs(subtitle, named) : '',
  }
}

/** What the booking itself says for these texts. */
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
export function writeBookingState(booking: BookingBundle) {
  const facts = readFacts(booking)
  const texts = bookingTexts({ ...facts, reviewPending: false, balanceText: '' })
  return texts?.title ?? decodeBookingState(facts.state).bookingState
}

const nativeStates: string[] = Object.values(Status)

/** Whether a booking in this state is managed on a web page, as no booking at all is. */
export const mustUseWeb = (state = '') => !nativeStates.includes(state)
