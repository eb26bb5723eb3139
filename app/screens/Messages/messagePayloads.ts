import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import type { BookingItemInfo } from 'app/records/bookings/bookingPayloads'
import { BookingIdentifiers, ContractTypes } from 'app/records/bookings/bookingStates'
import type { LegacyThread } from './legacyThread'

type Message = {
  activeBooking?: BookingBundle | null
  activeThread?: LegacyThread['thread'] | null
  body?: string
  /** The sender's. */
  ssoId: string
}

/** The request body of a message about a booking. In the live chat it is the message's metadata. */
export function combinePostMessageData({ activeBooking, activeThread, body = '', ssoId }: Message) {
  const { details = {} } = activeBooking ?? {}
  const { metro = '', listing, booking_id = '', obj_state = '' } = details
  // The server sends only the other party: the guest to the host, and the host to the guest.
  const theirId = details.guest?.sso_id ?? details.host?.sso_id ?? ''
  const isGuest = (details.view_as ?? BookingIdentifiers.GUEST) === BookingIdentifiers.GUEST
  return {
    mtype: 'msg',
    metro,
    is_read: false,
    is_archived: false,
    thread_id: activeThread?.thread_id ?? '',
    body,
    subject: activeThread?.msgs?.[0]?.subject ?? '',
    from: { ssoid: ssoId },
    to: { ssoid: theirId },
    listing_id: listing?.listing_id ?? '',
    bkg: {
      id: booking_id,
      state: obj_state,
      guest: isGuest ? ssoId : theirId,
      host: isGuest ? theirId : ssoId,
    },
    prefs: '[push]',
  }
}

type Inquiry = {
  hostId: string
  ssoId: string
  listingId: string
  schedule: BookingItemInfo['schedule']
  numOfGuests: number
  isFlexible: boolean
  listingUseType: string
  introMessage: string
  gaClientId: string
  activity: string
  alcoholConsumed: boolean
}

/** The request body of a guest's inquiry, and of the quote for it. */
export function combineInquiryData(inquiry: Inquiry) {
  const info: BookingItemInfo = {
    guest_id: inquiry.ssoId,
    host_id: inquiry.hostId,
    listing_id: inquiry.listingId,
    schedule: inquiry.schedule,
    number_of_guests: inquiry.numOfGuests,
    flexible_date_time: inquiry.isFlexible,
    granular_use_type: inquiry.listingUseType,
    inquiry_message: inquiry.introMessage,
    ga_client_id: inquiry.gaClientId,
    alcohol_consumed: inquiry.alcoholConsumed,
    tags: { activity: inquiry.activity },
  }
  return {
    host_sso_id: inquiry.hostId,
    guest_sso_id: inquiry.ssoId,
    type: 'INQUIRY',
    items: [{ type: ContractTypes.Booking, info }],
  }
}

export type InquiryBody = ReturnType<typeof combineInquiryData>
