import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import type { RootState } from 'app/session/rootState'
import { initialOffer } from './customOfferSlice'

/** What is offered for a booking, and what the guest answers. */
export const selectCustomOffer = (state: RootState, bookingId: string) =>
  state.customOffer[bookingId] ?? initialOffer

/** The guest's answer for an offer, which begins as that for the booking. */
export const selectOfferAlcoholConsumed = (state: RootState, bookingId: string) =>
  selectCustomOffer(state, bookingId).alcoholConsumed ??
  selectBooking(state, bookingId)?.details?.alcohol_consumed ??
  false

/** Whether the quote is the price of what the host has written last. */
export const isOfferPriced = ({
  customOfferQuote,
  isQuoteLoading,
  hasQuoteFailed,
}: typeof initialOffer) => !!customOfferQuote.master && !isQuoteLoading && !hasQuoteFailed
