import { useAppSelector } from 'app/session/useAppSelector'
import { selectCustomOffer } from './customOfferSelectors'

/** The host's offer for a booking, and the guest's answer to it. */
export const useCustomOffer = (bookingId: string) =>
  useAppSelector((state) => selectCustomOffer(state, bookingId))
