/*
 * Turns a quote into the labelled, formatted lines of a price summary and a separate total.
 * `getQuoteLineItems` is a plain function of the options, the listing and the locale, and the hook
 * only adds the last two from the app's state. Inside, small helpers build a line, leave it out
 * when its amount is 0, or attach a sheet that explains it. The amount due is worked out once and
 * supplies both the total and the fee for paying in parts.
 */
import type { ReactNode } from 'react'
import { shiftDecimal } from 'app/basics/shiftDecimal'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import { getCleaningFeeFromSpaceRentalBooking } from 'app/records/bookings/activeBookingTerms'
import { getChargeLines } from 'app/records/bookings/charges'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectListing } from 'app/records/listings/listingSelectors'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import {
  openExplainingSheet,
  openGratuitySheet,
  openPrepaidMenuSheet,
  openProcessingFeeSheet,
  SplitPaymentBottomSheet,
} from 'app/records/prices/explainingSheets'
import {
  extractSpaceRentalBooking,
  getDiscountLabel,
  getRentalTotal,
  getSpaceRentalTotalLabel,
} from 'app/records/prices/spaceRental'
import { useAppSelector } from 'app/session/useAppSelector'
import { CheckoutAddOnsBottomSheet } from './price/CheckoutAddOnsBottomSheet'
import { SpaceRentalBottomSheet } from './price/SpaceRentalBottomSheet'

type QuoteLineItem = PriceSummaryLine

export type QuoteLineOptions = {
  /** Without a quote there are no lines. */
  contract: BookingInformation | null
  /** The taxes are not known yet. */
  disableSalesTax?: boolean
  /**
   * Payment in full is assumed if this is left out.
   */
  splitPaymentVariant?: SplitPaymentVariant
  /**
   * A positive amount, which is shown with a minus sign. It has no line when the payment is split.
   */
  processedCredits?: number
  /** The cleaning fee is included in the rental's line. */
  hideCleaningFee?: boolean
}

type Listing = Pick<ListingDetails, '_id' | 'country' | 'prices' | 'full_service'>

const ids = testIDs.components.checkoutPriceDetails
/**
 * Derives the names of lines from the test ids: a key `checkoutTaxesValueLabel` allows the name
 * `checkoutTaxes`. A new line therefore needs its pair of ids, ending in `Label` and `ValueLabel`,
 * before it compiles.
 */
type LineName = keyof typeof ids extends infer Key
  ? Key extends `${infer Name}ValueLabel`
    ? Name
    : never
  : never

/** The line items of a quote, with formatted amounts. @internal */
export function getQuoteLineItems(
  {
    contract,
    disableSalesTax = false,
    splitPaymentVariant = SplitPaymentVariant.PayFull,
    processedCredits = 0,
    hideCleaningFee = true,
  }: QuoteLineOptions,
  listing: Listing,
  locale?: string | null,
) {
  // The total is absent here too, so callers have to allow for `totalLineItem` being undefined.
  if (!contract) return { lineItems: [] as QuoteLineItem[] }
  const currency = getCurrencyFromListing(listing)
  // A missing amount counts as 0, so an empty quote shows $0.00 and doesn't fail.
  const money = (amount = 0) => localizedCurrencyNative(amount, currency, locale)
  const isFSV = listing.full_service?.active ?? false
  const booking = extractSpaceRentalBooking(contract)
  // Separates the guest's own amounts from the other sums, which also go to `getChargeLines` as a
  // whole. A quote without `master` gives an empty object, and every amount read from it is
  // undefined.
  const { guest, ...sums } = contract.master?.calculations ?? {}
  const cleaning = getCleaningFeeFromSpaceRentalBooking(booking)
  const isInParts = splitPaymentVariant === SplitPaymentVariant.PayPart
  const due = getAmountDue(contract, isInParts)

  // Builds the bare line. Handlers and highlighting are spread over it where they are needed.
  const line = (name: LineName, label: string, value: string): QuoteLineItem => ({
    label,
    value,
    labelTestID: resolveTestID(ids[`${name}Label`]),
    valueTestID: resolveTestID(ids[`${name}ValueLabel`]),
  })
  // Returns a handler, so the sheet opens on a press and not while the lines are being built.
  const sheet = (component: ReactNode, titleKey: TextKey) => () =>
    openExplainingSheet(component, titleKey)
  /** A line, or none if the amount is 0. */
  const charge = (name: LineName, label: string, amount = 0, onPress?: () => void) =>
    amount > 0 ? [{ ...line(name, label, money(amount)), onPress }] : []

  const rentalLabel = getSpaceRentalTotalLabel({
    isFSV,
    spaceRentalTotal: sums.space_rental_guest ?? 0,
  })
  // With full service, the amount is taken from the quote as it is and has no explanation.
  // Otherwise it is computed from the rental, and `hideCleaningFee` decides whether the fee is
  // part of it: with 400, a discount of 40 and a fee of 50, the line shows 410 or 360.
  const rental = isFSV
    ? line('checkoutSpaceRental', rentalLabel, money(sums.space_rental_guest))
    : {
        ...line(
          'checkoutSpaceRental',
          rentalLabel,
          money(getRentalTotal(booking, hideCleaningFee)),
        ),
        onPress: sheet(
          <SpaceRentalBottomSheet contract={contract} currency={currency} />,
          'components.space_rental.total',
        ),
      }

  // Elsewhere prices include the taxes.
  const isBeforeTax = listing.country === 'US' && disableSalesTax
  // Used only if the line for taxes appears below, which takes either a US price before taxes or a
  // tax amount above 0.
  const taxes = isBeforeTax
    ? localized('components.price_details_bottom_sheet.calculated_at_checkout')
    : money(guest?.total_tax_amount)

  // The order here is the order of the result, and optional lines spread an empty array when they
  // don't apply. Discounts are listed only with full service, since the rental's line already
  // contains them otherwise. The processing fee bypasses `charge` and so stays visible even at 0.
  // Moving the decimal point by two places turns a gratuity rate of 0.125 into 12.5. Only lines
  // that lower the price, discounts and credits, are highlighted.
  const lineItems: QuoteLineItem[] = [
    rental,
    ...(isFSV ? (booking?.discounts ?? []) : []).map((discount) => ({
      ...line(
        'checkoutDiscounts',
        getDiscountLabel(discount),
        money(-(discount.discount_amount ?? 0)),
      ),
      highlighted: true,
    })),
    ...getChargeLines(sums).flatMap(({ label, price }) => charge('checkoutCharge', label, price)),
    ...charge(
      'checkoutAddOns',
      localized('components.space_rental.subtitle.add_ons'),
      sums.add_ons_guest,
      sheet(
        <CheckoutAddOnsBottomSheet listingId={listing._id} />,
        'components.price_details.add_ons_bottom_sheet.title',
      ),
    ),
    ...charge(
      'checkoutPrepaidItems',
      localized('components.price_details.prepaid_menu.subtitle'),
      sums.included_items_guest,
      openPrepaidMenuSheet,
    ),
    ...charge(
      'checkoutGratuity',
      localizedWithArgs(
        'list_item.price_details.flat_rate.staff_gratuity',
        shiftDecimal(guest?.gratuity_rate ?? 0, 2),
      ),
      guest?.gratuity_amount,
      openGratuitySheet,
    ),
    ...charge(
      'checkoutCleaningFee',
      localized('list_item.price_details.cleaning_fee'),
      // With full service, the rental's line never includes the cleaning fee.
      hideCleaningFee && !isFSV ? 0 : cleaning,
    ),
    {
      ...line(
        'checkoutProcessingFee',
        localized('list_item.price_details.total.processing_fee'),
        money(guest?.fee),
      ),
      onPress: openProcessingFeeSheet,
    },
    ...charge(
      'checkoutSpFee',
      localized('screens.checkout.label.pay_part_now_line_item'),
      due.fee,
      sheet(<SplitPaymentBottomSheet />, 'components.split_payment_bottom_sheet.title'),
    ),
    ...(isBeforeTax || (guest?.total_tax_amount ?? 0) > 0
      ? [line('checkoutTaxes', localized('manage_booking.booking_details.taxes'), taxes)]
      : []),
    ...(processedCredits > 0 && !isInParts
      ? [
          {
            ...line(
              'checkoutCredits',
              localized('list_item.price_details.credits'),
              money(-processedCredits),
            ),
            highlighted: true,
          },
        ]
      : []),
  ]

  // The amount comes from `getAmountDue` and is not a sum of the lines above, so a change to a
  // line doesn't change the total.
  const totalLineItem = line(
    'checkoutTotalAmount',
    localized(`components.price_details.total_${isBeforeTax ? 'before_tax' : 'including_tax'}`),
    money(due.total),
  )
  return { lineItems, totalLineItem }
}

/** The line items of the booking in progress, in the user's locale. */
export function useQuoteLineItems(listingId: string, options: QuoteLineOptions) {
  // The lines are built anew on each render, so their handlers are new objects each time.
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const locale = useUserLocale()
  return getQuoteLineItems(options, listing, locale)
}
