import { createSelector } from '@reduxjs/toolkit'
import { selectTotalCredits } from 'app/records/cards/cardsSlice'
import { selectListingAddOns } from 'app/records/listings/listingSelectors'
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

/** What can be ordered with the space, and how much of it the guest has chosen. */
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
export const selectReviewPricingError = ofNewBooking(({ reviewPricing }) => reviewPricing.message)
export const selectReviewPricingLoading = ofNewBooking(
  ({ reviewPricing }) => reviewPricing.isLoading,
)
/** The last price belongs to the booking as it stands now. */
export const selectHasCurrentPrice = (state: RootState, listingId: string) =>
  !selectReviewPricingLoading(state, listingId) && !selectReviewPricingError(state, listingId)
/**
 * The price of the chosen days is known or on its way. When it can't be told, the one that the listing
 * had before is still true.
 */
export const selectIsQuoted = (state: RootState, listingId: string) =>
  selectReviewPricingDates(state, listingId).length > 0 &&
  !selectReviewPricingError(state, listingId)
export const selectSplitPaymentPermitted = (state: RootState, listingId: string) =>
  selectBookingInformation(state, listingId).split_payment_permitted ?? false

/** A choice to pay in parts that the quote doesn't allow counts as paying at once. */
export const selectSplitPaymentVariant = (state: RootState, listingId: string) =>
  selectBookingInformation(state, listingId).split_payment_permitted === false
    ? SplitPaymentVariant.PayFull
    : (selectNewBooking(state, listingId).checkout.splitPaymentVariant ??
      SplitPaymentVariant.PayFull)

export const selectPaysPartNow = (state: RootState, listingId: string) =>
  selectSplitPaymentVariant(state, listingId) === SplitPaymentVariant.PayPart

/** What the guest has to pay, after credits when the quote counts them. */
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
    selectTotalCredits,
    selectBookingInformation,
    ofNewBooking(({ checkout }) => checkout.loadingCVCredits),
  ],
  (applyCredits, balance = 0, { guest_payment_method_details: details }, cvCreditsLoading) => {
    const processedCredits = details?.subtotal_cv_credit
    const suggested = details?.suggested?.subtotal_cv_credit ?? 0
    return {
      /** What the guest could use, and once applied what the quote takes off. */
      cvCredits: applyCredits ? Math.max(processedCredits ?? 0, suggested) : balance,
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

/** What opens the account of the country where the space lies that is paid for. */
export const selectStripePublicKey = (state: RootState, country = '') =>
  selectStripePublicKeys(state)?.[getPublicKeyNameByCountry(country)]
