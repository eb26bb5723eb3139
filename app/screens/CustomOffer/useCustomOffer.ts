import { useAppSelector } from 'app/session/useAppSelector'
import { selectCustomOffer } from './customOfferSelectors'

/** What is offered for a booking, and what the guest answers. */
export const useCustomOffer = (bookingId: string) =>
  useAppSelector((state) => selectCustomOffer(state, bookingId))
