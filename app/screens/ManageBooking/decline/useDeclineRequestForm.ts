/*
 * Gives a component one function that dispatches the decline, choosing the action by the flags
 * passed to the hook at its latest render.
 */
import { useDispatch } from 'react-redux'
import {
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { declineOfferRequest } from 'app/screens/ManageBooking/reviewActions'

type Options = { bookingId: string; isCustomOffer: boolean; isUpdateRequested: boolean }

/** Declines what the open booking waits for: an offer, a change, or the request itself. */
export function useDeclineRequestForm({ bookingId, isCustomOffer, isUpdateRequested }: Options) {
  const dispatch = useDispatch()
  return {
    declineRequest({ key, reason }: { key: string; reason: string }) {
      // The offer is tested before the change and wins if both flags are set; the key goes along
      // only in the last case.
      if (isCustomOffer) dispatch(declineOfferRequest({ bookingId, reason }))
      else if (isUpdateRequested) dispatch(hostDeclineUpdateRequest({ reason }))
      else dispatch(hostDeclineBookingRequest({ key, reason }))
    },
  }
}
