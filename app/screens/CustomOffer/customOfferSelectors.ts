import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import type { RootState } from 'app/session/rootState'
import { initialOffer } from './customOfferSlice'

/** The host's offer for a booking, and the guest's answer to it. */
export const selectCustomOffer = (state: RootState, bookingId: string) =>
  state.customOffer[bookingId] ?? initialOffer

/** The guest's answer for the offer, by default the one for the booking. */
export const selectOfferAlcoholConsumed = (state: RootState, bookingId: string) =>
  selectCustomOffer(state, bookingId).alcoholConsumed ??
  selectBooking(state, bookingId)?.details?.alcohol_consumed ??
  false

/** Whether the quote is the price of the host's latest input, and not stale. */
export const isOfferPriced = ({
  customOfferQuote,
  isQuoteLoading,
  hasQuoteFailed,
}: typeof initialOffer) => !!customOfferQuote.master && !isQuoteLoading && !hasQuoteFailed
