import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { BookingObjectStates } from 'app/records/bookings/bookingStates'

type Name = TextUnder<'host_calendar.text'>

const kindOf = (state: string): { label: Name; from: Name } | undefined => {
  if (state === BookingObjectStates.Inquired) return { label: 'inquiry', from: 'inquiry_from' }
  if (state === BookingObjectStates.Active) return { label: 'accepted', from: 'booking_from' }
  if (state.includes(BookingObjectStates.Offer)) return { label: 'offer', from: 'offer_from' }
  if (state.includes(BookingObjectStates.Requested)) {
    return { label: 'requested', from: 'request_from' }
  }
  return undefined
}

/** A booking's state and title in the calendar; empty for one that no longer takes any time. */
export function getBookingStateDetails(state = '', guestName = '') {
  const kind = kindOf(state)
  return {
    bookingState: kind ? localized(`host_calendar.text.${kind.label}`) : '',
    title: kind ? localizedWithArgs(`host_calendar.text.${kind.from}`, guestName) : '',
  }
}
