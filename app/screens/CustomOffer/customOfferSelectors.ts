import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'

const selectOffer = (state: RootState) => state.customOffer

export const selectPrepaidMenuAddons = (state: RootState) => selectOffer(state).prepaidMenuAddOns
export const selectOfferAlcoholConsumed = (state: RootState) => selectOffer(state).alcoholConsumed
export const selectOfferHostRulesAcceptance = (state: RootState) =>
  selectOffer(state).hostRulesAccepted
export const selectOfferHostRulesAcceptanceError = (state: RootState) =>
  selectOffer(state).hostRulesAcceptanceError
export const selectWithdrawOfferReason = (state: RootState) =>
  selectOffer(state).offerWithdrawReason
export const selectWithdrawOtherText = (state: RootState) =>
  selectOffer(state).offerWithdrawOtherText
export const selectCustomOfferQuote = (state: RootState) => selectOffer(state).customOfferQuote
export const selectCustomOfferQuoteError = (state: RootState) =>
  selectOffer(state).customOfferQuoteError
/** The quote is the price of what the host has written last. */
export const selectIsOfferPriced = (state: RootState) => {
  const { customOfferQuote, isQuoteLoading, hasQuoteFailed } = selectOffer(state)
  return !!customOfferQuote.master && !isQuoteLoading && !hasQuoteFailed
}
export const selectHasOfferQuoteFailed = (state: RootState) => selectOffer(state).hasQuoteFailed

export const selectSendOfferError = (state: RootState) => selectOffer(state).sendOfferError

export const selectWithdrawOfferProcesses = createSelector(
  [
    (state: RootState) => selectOffer(state).withdrawComplete,
    (state: RootState) => selectOffer(state).withdrawProcessing,
    (state: RootState) => selectOffer(state).withdrawHasError,
  ],
  (isCompleted, isProcessing, hasError) => ({ isCompleted, isProcessing, hasError }),
)

export const selectOfferCreditsState = createSelector(
  [
    (state: RootState) => selectOffer(state).suggestedCredits,
    (state: RootState) => selectOffer(state).creditsLoading,
    (state: RootState) => selectOffer(state).applyCreditsToOffer,
  ],
  (suggestedCredits, creditsLoading, applyCredits) => ({
    suggestedCredits,
    creditsLoading,
    applyCredits,
  }),
)

export const selectCustomOfferAmounts = createSelector(
  [
    (state: RootState) => selectOffer(state).customSubtotal,
    (state: RootState) => selectOffer(state).customCleaningTotal,
    (state: RootState) => selectOffer(state).customGratuityPercent,
  ],
  (customSubtotal, customCleaningTotal, customGratuityPercent) => ({
    customSubtotal,
    customCleaningTotal,
    customGratuityPercent,
  }),
)

export const selectSendCustomOfferStatus = createSelector(
  [
    (state: RootState) => selectOffer(state).sendOfferLoading,
    (state: RootState) => selectOffer(state).sendOfferSuccess,
    (state: RootState) => selectOffer(state).sendOfferFailed,
  ],
  (customOfferLoading, customofferSuccess, customOfferFailed) => ({
    customOfferLoading,
    customofferSuccess,
    customOfferFailed,
  }),
)
