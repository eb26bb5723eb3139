/*
 * Reads the quote, listing, credits and the guest's choices from the store into one plain object.
 * `bookAndPay` takes it before it queues for the payment lock, then hands the same object to the
 * duplicate check, the agreement check, the payment and the final screen. The two `fetch` fields
 * come from workers that are given the listing's id, while the other fields hold values read or
 * derived here. The exported type follows from the object itself.
 */
import { select } from 'typed-redux-saga'
import {
  selectAcceptAgreement,
  selectAcceptedRules,
  selectAlcoholConsumed,
  selectBookingUseMessage,
  selectChosenPaymentMethod,
  selectPreviousAgreement,
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { paymentMethods } from 'app/records/bookingInProgress/payment/paymentMethods'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectPaysPartNow,
  selectSelectedAddOns,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import { selectBillingSaves } from 'app/records/fees/feesSelectors'
import { describeRules } from 'app/records/listings/hostRules'
import { selectListing } from 'app/records/listings/listingSelectors'
import { prepareListing } from 'app/records/listings/listingsWorkers'
import { prepareQuote } from 'app/screens/NewBooking/price/quoteWorkers'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getTerms } from './checkAgreement'
import { selectStripePaymentAnalytic } from './paymentSelectors'

/** Copies everything that a payment needs out of the store, so that later edits don't affect it. */
export function* takeCheckoutSnapshot(listingId: string) {
  // The same `quote` goes into the result and into `getTerms`, so the terms describe exactly the
  // price that is being paid.
  const quote = yield* select(selectBookingInformation, listingId)
  const credits = yield* select(selectCheckoutCreditsState, listingId)
  const listing = yield* select(selectListing, listingId)
  // Without accepted rules in the store, the listing's own description of its rules takes their
  // place in the terms.
  const rules = (yield* select(selectAcceptedRules, listingId)) || describeRules(listing)
  // With `applyCredits` off, `credits` is 0 whatever the balance. With it on, `processedCredits`
  // wins even if it is 0, and `cvCredits` counts only while the former is null or undefined. A
  // guest count that isn't a number becomes 0 instead of `NaN`.
  return {
    quote,
    terms: getTerms(quote, rules),
    fetchQuote: yield* prepareQuote(listingId),
    fetchListing: yield* prepareListing(listingId),
    start: (yield* select(selectSpaceRentalBooking, listingId))?.dts_start,
    ssoId: (yield* select(ssoIdSelector)) ?? '',
    listing,
    // The credits that the displayed price includes.
    credits: credits.applyCredits ? (credits.processedCredits ?? credits.cvCredits) : 0,
    paysPartNow: yield* select(selectPaysPartNow, listingId),
    paymentMethodType:
      paymentMethods[yield* select(selectChosenPaymentMethod, listingId)].paymentMethodType,
    paymentMethod: yield* select(selectStripePaymentAnalytic, listingId),
    schedule: yield* select(selectInquiryDates, listingId),
    guests: Number(yield* select(selectNumOfGuests, listingId)) || 0,
    hasAlcohol: yield* select(selectAlcoholConsumed, listingId),
    activity: yield* select(selectPlanning, listingId),
    message: yield* select(selectBookingUseMessage, listingId),
    addOns: yield* select(selectSelectedAddOns, listingId),
    hasAgreed: yield* select(selectAcceptAgreement, listingId),
    billingSaves: yield* select(selectBillingSaves),
    previousAgreement: yield* select(selectPreviousAgreement, listingId),
  }
}

/**
 * Infers what the generator returns, not what it yields, so a field added to the object above
 * reaches each user of the type without a second declaration.
 */
export type CheckoutSnapshot =
  ReturnType<typeof takeCheckoutSnapshot> extends Generator<unknown, infer Result> ? Result : never
