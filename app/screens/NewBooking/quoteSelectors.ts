import { createSelector } from '@reduxjs/toolkit'
import { stripePublicKeyNames } from 'app/screens/NewBooking/checkout/paymentConstants'
import { selectCancellationPolicies, selectStripePublicKeys } from 'app/session/envSelectors'
import { selectTotalCredits } from 'app/session/profileSelectors'
import type { StripeKeyName } from 'app/session/envConfig'
import type { RootState } from 'app/session/rootState'
import { SpaceTypeVariant } from 'app/records/prices/bookingInformation'
import { selectApplyCreditsStatus, selectReviewPricingDates } from './newBookingSelectors'
import { SplitPaymentVariant } from './splitPaymentVariant'

export const selectAddOns = (state: RootState) => state.createBooking.addOns.data
export const selectAddOnsFilters = (state: RootState) => state.createBooking.addOns.filters

export const selectVisibleAddOns = createSelector([selectAddOns], (addOns) =>
  addOns.filter(({ visible }) => visible),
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

export const selectBookingInformation = (state: RootState) =>
  state.createBooking.reviewPricing.bookingInformation
export const selectReviewPricingError = (state: RootState) =>
  state.createBooking.reviewPricing.message
export const selectReviewPricingLoading = (state: RootState) =>
  state.createBooking.reviewPricing.isLoading
/** The last price belongs to the booking as it stands now. */
export const selectHasCurrentPrice = (state: RootState) =>
  !selectReviewPricingLoading(state) && !selectReviewPricingError(state)
/**
 * The price of the chosen days is known or on its way. When it can't be told, the one that the listing
 * had before is still true.
 */
export const selectIsQuoted = (state: RootState) =>
  selectReviewPricingDates(state).length > 0 && !selectReviewPricingError(state)
export const selectBookingUSD = (state: RootState) => state.createBooking.reviewPricing.usd
export const selectSplitPaymentPermitted = (state: RootState) =>
  selectBookingInformation(state).split_payment_permitted ?? false

/** A choice to pay in parts that the quote doesn't allow counts as paying at once. */
export const selectSplitPaymentVariant = (state: RootState) =>
  selectBookingInformation(state).split_payment_permitted === false
    ? SplitPaymentVariant.PayFull
    : (state.createBooking.checkout.splitPaymentVariant ?? SplitPaymentVariant.PayFull)

/** What the guest has to pay, after credits when the quote counts them. */
export function selectBookingTotalPrice(state: RootState) {
  const { guest_payment_method_details: details, master } = selectBookingInformation(state)
  return details?.subtotal_remaining ?? master?.calculations?.guest?.payment ?? 0
}

export const selectSpaceRentalContract = (state: RootState) =>
  selectBookingInformation(state).children?.find(({ type }) => type === SpaceTypeVariant.Rental)
export const selectSpaceRentalBooking = (state: RootState) =>
  selectSpaceRentalContract(state)?.meta?.booking ?? null
/** The guest has to agree to the host's policy on social events. */
export const selectIsGuestSEPRequired = (state: RootState) =>
  selectSpaceRentalContract(state)?.meta?.risk?.guest_social_events_policy_agreement_required ??
  false

export function selectBookingCancellationPolicy(state: RootState) {
  const id = selectSpaceRentalBooking(state)?.cancellation_policy?.id
  return (id && selectCancellationPolicies(state).find((policy) => policy.id === id)) || null
}

export const selectCheckoutCreditsState = createSelector(
  [
    selectApplyCreditsStatus,
    selectTotalCredits,
    selectBookingInformation,
    (state: RootState) => state.createBooking.checkout.loadingCVCredits,
  ],
  (applyCredits, balance = 0, { guest_payment_method_details: details }, cvCreditsLoading) => {
    const processedCredits = details?.subtotal_cv_credit
    const suggested = details?.suggested?.subtotal_cv_credit ?? 0
    return {
      /** What the guest could use, and once applied what the quote takes off. */
      cvCredits: applyCredits ? Math.max(processedCredits ?? 0, suggested) : balance,
      applyCredits,
      isProcessedWithFullCreditAmount: details?.subtotal_remaining === 0,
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

/** Each country has its own account at the payment service. */
export const getPublicKeyNameByCountry = (country: string) =>
  keyNames[country] ?? stripePublicKeyNames.StripePublicKey

/** What opens the account of the country where the space lies that is paid for. */
export const selectStripePublicKey = (state: RootState, country = '') =>
  selectStripePublicKeys(state)?.[getPublicKeyNameByCountry(country)]
