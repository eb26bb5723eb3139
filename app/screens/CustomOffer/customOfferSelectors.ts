import type { RootState } from 'app/session/rootState'
import { noOfferYet } from './customOfferSlice'

/** What is offered for a booking, and what the guest answers. */
export const selectCustomOffer = (state: RootState, bookingId: string) =>
  state.customOffer[bookingId] ?? noOfferYet

/** Whether the quote is the price of what the host has written last. */
export const isOfferPriced = ({
  customOfferQuote,
  isQuoteLoading,
  hasQuoteFailed,
}: typeof noOfferYet) => !!customOfferQuote.master && !isQuoteLoading && !hasQuoteFailed
