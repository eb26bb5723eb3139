import {
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'

type Kind = { isCustomOffer: boolean; isUpdateRequested: boolean }
type DeclineValues = { bookingId: string; key: string; reason: string }

/** Declines what is pending: an offer, a change, or the request itself. */
export function declineRequest(
  { isCustomOffer, isUpdateRequested }: Kind,
  { bookingId, key, reason }: DeclineValues,
) {
  if (isCustomOffer) return declineOfferRequest({ bookingId, reason })
  return isUpdateRequested
    ? hostDeclineUpdateRequest({ bookingId, reason })
    : hostDeclineBookingRequest({ bookingId, key, reason })
}
