import { BookingStatus } from 'app/records/bookings/bookingStates'

const { Inquired, OfferWithdrawn, OfferDeclined, OfferExpired, OfferSubmitted, Requested } =
  BookingStatus
const invitationStates: string[] = [
  Inquired,
  OfferWithdrawn,
  OfferDeclined,
  OfferExpired,
  OfferSubmitted,
  Requested,
]

/** Whether a host's offer invites to a booking. In other states it changes the one that there is. */
export const isInvitationState = (state: string) => invitationStates.includes(state)
