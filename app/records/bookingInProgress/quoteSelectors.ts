import { createSelector } from '@reduxjs/toolkit'
import { selectTotalCredits } from 'app/records/cards/cardsSlice'
import { selectListing, selectListingAddOns } from 'app/records/listings/listingSelectors'
import { SpaceTypeVariant } from 'app/records/prices/bookingInformation'
import type { StripeKeyName } from 'app/session/envConfig'
import { selectCancellationPolicies, selectStripePublicKeys } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import {
  ofNewBooking,
  selectApplyCreditsStatus,
  selectNewBooking,
  selectReviewPricingDates,
} from './newBookingSelectors'
import { getAmountDue } from './payment/amountDue'
import { stripePublicKeyNames } from './payment/paymentConstants'
import { SplitPaymentVariant } from './payment/splitPaymentVariant'

/** The add-ons of the listing, with how many of each the guest has chosen. */
export const selectAddOns = createSelector(
  [selectListingAddOns, ofNewBooking(({ addOns }) => addOns.counts)],
  (addOns, counts) =>
    addOns.map((addOn) => ({
      ...addOn,
      count: Math.min(counts[addOn._id ?? ''] ?? 0, addOn.maxCount),
    })),
)

export const selectVisibleAddOns = createSelector([selectAddOns], (addOns) =>
  addOns.filter(({ visible }) => visible),
)

/** A filter for each category, in the order in which visible add-ons name them. */
export const selectAddOnsFilters = createSelector(
  [selectVisibleAddOns, ofNewBooking(({ addOns }) => addOns.categories)],
  (addOns, chosen) => {
    const titles = new Map(addOns.map(({ category_id: id, category }) => [id, category]))
    return [...titles].map(([id, title]) => ({ id, title, highlighted: chosen.includes(id) }))
  },
)

/** The add-ons of the highlighted categories; all of them when none is highlighted. */
export const selectFilteredAddons = createSelector(
  [selectVisibleAddOns, selectAddOnsFilters],
  (addOns, filters) => {
    const chosen = filters.filter(({ highlighted }) => highlighted).map(({ id }) => id)
    return chosen.length ? addOns.filter((addOn) => chosen.includes(addOn.category_id)) : addOns
  },
)

export const selectSelectedAddOns = createSelector([selectAddOns], (addOns) =>
  addOns.filter(({ count }) => count > 0),
)

export const selectBookingInformation = ofNewBooking(
  ({ reviewPricing }) => reviewPricing.bookingInformation,
)
/** Whether the quote lacks the taxes, which are then added at the checkout. Outside the US, every quote includes them. */
export const selectIsBeforeTaxes = (state: RootState, listingId: string) =>
  selectListing(state, listingId).country === 'US' &&
  !!selectBookingInformation(state, listingId).isBeforeTaxes
export const selectReviewPricingError = ofNewBooking(({ reviewPricing }) => reviewPricing.message)
export const selectReviewPricingLoading = ofNewBooking(
  ({ reviewPricing }) => reviewPricing.isLoading,
)
/** Whether a quote for other choices than the last one is loading: other days, guests or add-ons. */
export const selectIsQuoteChanging = ofNewBooking(
  ({ reviewPricing: { isLoading, requestedFor, bookingInformation } }) =>
    isLoading && bookingInformation.quotedFor !== requestedFor,
)
/** Whether the last quote is up to date with the guest's choices. */
export const selectHasCurrentPrice = (state: RootState, listingId: string) =>
  !selectReviewPricingLoading(state, listingId) && !selectReviewPricingError(state, listingId)
/**
 * Whether the price of the chosen days is loaded or loading. If it has failed to load, the price that the listing had
 * before still applies.
 */
export const selectIsQuoted = (state: RootState, listingId: string) =>
  selectReviewPricingDates(state, listingId).length > 0 &&
  !selectReviewPricingError(state, listingId)
export const selectSplitPaymentPermitted = (state: RootState, listingId: string) =>
  selectBookingInformation(state, listingId).split_payment_permitted ?? false

/** If the quote doesn't allow paying in parts, the guest pays in full, whatever they have chosen. */
export const selectSplitPaymentVariant = (state: RootState, listingId: string) =>
  selectBookingInformation(state, listingId).split_payment_permitted === false
    ? SplitPaymentVariant.PayFull
    : (selectNewBooking(state, listingId).checkout.splitPaymentVariant ??
      SplitPaymentVariant.PayFull)

export const selectPaysPartNow = (state: RootState, listingId: string) =>
  selectSplitPaymentVariant(state, listingId) === SplitPaymentVariant.PayPart

/** Applied credits don't count while the guest pays in parts: the price is quoted without them then. */
export function selectAreCreditsPaused(state: RootState, listingId: string) {
  const { applyCredits, keepsCredits } = selectNewBooking(state, listingId).checkout
  return (applyCredits || keepsCredits) && selectPaysPartNow(state, listingId)
}

/** The total that the guest has to pay, after credits if the quote includes them. */
export const selectBookingTotalPrice = (state: RootState, listingId: string) =>
  getAmountDue(selectBookingInformation(state, listingId)).total

const selectSpaceRentalContract = (state: RootState, listingId: string) =>
  selectBookingInformation(state, listingId).children?.find(
    ({ type }) => type === SpaceTypeVariant.Rental,
  )
export const selectSpaceRentalBooking = (state: RootState, listingId: string) =>
  selectSpaceRentalContract(state, listingId)?.meta?.booking ?? null
/** The guest has to agree to the host's policy on social events. */
export const selectIsGuestSEPRequired = (state: RootState, listingId: string) =>
  selectSpaceRentalContract(state, listingId)?.meta?.risk
    ?.guest_social_events_policy_agreement_required ?? false

export function selectBookingCancellationPolicy(state: RootState, listingId: string) {
  const id = selectSpaceRentalBooking(state, listingId)?.cancellation_policy?.id
  return (id && selectCancellationPolicies(state).find((policy) => policy.id === id)) || null
}

export const selectCheckoutCreditsState = createSelector(
  [
    selectApplyCreditsStatus,
    selectPaysPartNow,
    selectTotalCredits,
    selectBookingInformation,
    ofNewBooking(({ checkout }) => checkout.loadingCVCredits),
  ],
  (
    wantsCredits,
    paysPartNow,
    balance = 0,
    { guest_payment_method_details: details },
    cvCreditsLoading,
  ) => {
    const applyCredits = wantsCredits && !paysPartNow
    const processedCredits = details?.subtotal_cv_credit
    const suggested = details?.suggested?.subtotal_cv_credit ?? 0
    return {
      /** The credits that the guest can use; once applied, those that the quote deducts. */
      cvCredits: wantsCredits ? Math.max(processedCredits ?? 0, suggested) : balance,
      /** The guest has applied credits. They don't count as long as the guest pays in parts. */
      wantsCredits,
      applyCredits,
      /** Nothing is left to pay. */
      isProcessedWithFullCreditAmount: applyCredits && details?.subtotal_remaining === 0,
      cvCreditsLoading,
      processedCredits,
    }
  },
)

const keyNames: Partial<Record<string, StripeKeyName>> = {
  US: stripePublicKeyNames.StripeUSPublicKey,
  CA: stripePublicKeyNames.StripeCaPublicKey,
  AU: stripePublicKeyNames.StripeAuPublicKey,
  GB: stripePublicKeyNames.StripeUkPublicKey,
  DE: stripePublicKeyNames.StripeEuPublicKey,
  ES: stripePublicKeyNames.StripeEuPublicKey,
  FR: stripePublicKeyNames.StripeEuPublicKey,
}

/** Each country has its own account at the payment service. @internal */
export const getPublicKeyNameByCountry = (country: string) =>
  keyNames[country] ?? stripePublicKeyNames.StripePublicKey

/** The public key of the payment service's account for the space's country. */
export const selectStripePublicKey = (state: RootState, country = '') =>
  selectStripePublicKeys(state)?.[getPublicKeyNameByCountry(country)]
