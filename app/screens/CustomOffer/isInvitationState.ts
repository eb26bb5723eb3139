import { BookingStatus } from 'app/records/bookings/bookingStates'

const { Active, Inquired, OfferWithdrawn, OfferDeclined, OfferExpired, OfferSubmitted, Requested } =
  BookingStatus
const invitationStates: string[] = [
  Inquired,
  OfferWithdrawn,
  OfferDeclined,
  OfferExpired,
  OfferSubmitted,
  Requested,
]

/** Whether a host's offer is sent as an invitation to book. In other states it is sent as a change. */
export const isInvitationState = (state = '') => invitationStates.includes(state)

/** Whether the offer changes a booking. After a decline there is none, though the offer is sent as a change. */
export const hasBookingToChange = (state?: string) => state === Active
