/*
 * Builds the action for a decline and leaves dispatching to the caller; the reason's key goes only
 * into the action for a request.
 */
import {
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
  type Decline,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'

type Kind = { isCustomOffer: boolean; isUpdateRequested: boolean }

/** Declines what is pending: an offer, a change, or the request itself. */
export function declineRequest(
  { isCustomOffer, isUpdateRequested }: Kind,
  { key, ...decline }: Decline & { key: string },
) {
  // Tested first, so an offer wins if both flags are set.
  if (isCustomOffer) return declineOfferRequest(decline)
  return isUpdateRequested
    ? hostDeclineUpdateRequest(decline)
    : hostDeclineBookingRequest({ ...decline, key })
}
