import { useToday } from 'app/components/calendar/useToday'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { selectListing } from 'app/records/listings/listingSelectors'
import { selectChosenWayToPay } from 'app/screens/NewBooking/newBookingSelectors'
import { selectBookingInformation } from 'app/screens/NewBooking/quoteSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { waysToPay } from './waysToPay'

/** What paying at once or in two parts means, in words. */
export function useSplitPaymentCheckout(listingId: string) {
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const locale = useUserLocale()
  const { ownerFirstName = '' } = useAppSelector((state) => selectListing(state, listingId))
  const {
    master,
    children,
    guest_payment_method_details: details,
  } = useAppSelector((state) => selectBookingInformation(state, listingId))
  const wayToPay = useAppSelector((state) => selectChosenWayToPay(state, listingId))
  const today = useToday()
  const split = master?.calculations?.tenant?.summary?.[ssoId]?.customer?.split_payment
  const meta = children?.[0]?.meta
  const currency = meta?.listing?.prices?.[0]?.currency ?? 'USD'
  const format = (amount = 0) => localizedCurrencyNative(amount, currency, locale)
  const host = ownerFirstName ?? ''
  return {
    // Applied credits are paid already.
    formattedTotal: format(details?.subtotal_remaining ?? details?.total),
    formattedFirstSumWithFee: format(split?.parts?.[0]),
    formattedFee: format(split?.fee),
    formattedSecondSum: format(split?.parts?.[1]),
    formattedToday: localizeCommonDateString(today, locale),
    formattedSplitPaymentChargeDate: localizeCommonDateString(
      master?.split_payment_charge_date ?? today,
      locale,
    ),
    hintLabel: meta?.is_instant_booking
      ? localized('screens.checkout.split_payment.hint.instant_booking')
      : localizedWithArgs(waysToPay[wayToPay].requestHint, host, host),
  }
}
