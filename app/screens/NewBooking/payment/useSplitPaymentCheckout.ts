/*
 * Prepares the texts for choosing between one payment and two. The quote goes through
 * `getAmountDue` twice, once for each way to pay, so both sets of amounts are there whichever the
 * guest has chosen. Credits then correct the full total only, and everything is formatted in the
 * listing's currency and the user's locale.
 */
import { useToday } from 'app/components/calendar/useToday'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectChosenPaymentMethod } from 'app/records/bookingInProgress/newBookingSelectors'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import { paymentMethods } from 'app/records/bookingInProgress/payment/paymentMethods'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
} from 'app/records/bookingInProgress/quoteSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** The formatted amounts and dates of paying in full or in two parts, and the hint about the charge. */
export function useSplitPaymentCheckout(listingId: string) {
  const locale = useUserLocale()
  const { ownerFirstName = '' } = useAppSelector((state) => selectListing(state, listingId))
  const quote = useAppSelector((state) => selectBookingInformation(state, listingId))
  const paymentMethod = useAppSelector((state) => selectChosenPaymentMethod(state, listingId))
  const credits = useAppSelector((state) => selectCheckoutCreditsState(state, listingId))
  const today = useToday()
  // `true` asks for the amounts of a split payment, regardless of the guest's current choice.
  const { now, later, fee } = getAmountDue(quote, true)
  // Paying at once uses the applied credits, even if the quote is without them while two payments are chosen.
  const unquotedCredits = credits.wantsCredits
    ? credits.cvCredits - (credits.processedCredits ?? 0)
    : 0
  const meta = quote.children?.[0]?.meta
  const currency = meta?.listing?.prices?.[0]?.currency ?? 'USD'
  // The default turns a missing amount into a formatted zero.
  const format = (amount = 0) => localizedCurrencyNative(amount, currency, locale)
  // The default in the destructuring above covers undefined only; this one also covers null.
  const host = ownerFirstName ?? ''
  // With 50 in `cvCredits` and 20 of them processed, 30 are still unquoted, so a total of 200 is
  // displayed as 170. Once all are processed, nothing more is subtracted. The hint for instant
  // booking takes precedence over the one for full credits, and the payment method decides only if
  // neither applies. Without a charge date in the quote, today's date is displayed.
  return {
    formattedTotal: format(getAmountDue(quote).total - unquotedCredits),
    formattedFirstSumWithFee: format(now),
    formattedFee: format(fee),
    formattedSecondSum: format(later),
    formattedToday: localizeCommonDateString(today, locale),
    formattedSplitPaymentChargeDate: localizeCommonDateString(
      quote.master?.split_payment_charge_date ?? today,
      locale,
    ),
    hintLabel: meta?.is_instant_booking
      ? localized('screens.checkout.split_payment.hint.instant_booking')
      : credits.isProcessedWithFullCreditAmount
        ? localizedWithArgs('screens.checkout.split_payment.hint.request_to_book_for_credits', host)
        : localizedWithArgs(paymentMethods[paymentMethod].requestHint, host, host),
  }
}
