import { useDispatch } from 'react-redux'
import { declineOfferRequest } from 'app/screens/CustomOffer/customOfferSlice'
import {
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
} from 'app/screens/ManageBooking/manageBookingSlice'

type Options = { isCustomOffer: boolean; isUpdateRequested: boolean }

/** Declines what the open booking waits for: an offer, a change, or the request itself. */
export function useDeclineRequestForm({ isCustomOffer, isUpdateRequested }: Options) {
  const dispatch = useDispatch()
  return {
    declineRequest({ key, reason }: { key: string; reason: string }) {
      if (isCustomOffer) dispatch(declineOfferRequest({ reason }))
      else if (isUpdateRequested) dispatch(hostDeclineUpdateRequest({ reason }))
      else dispatch(hostDeclineBookingRequest({ key, reason }))
    },
  }
}
