/*
 * Turns a listing's price estimate into the rows of a price summary and a separate total row. A
 * flat-rate and an hourly estimate each have their own builder of rows; the processing fee and the
 * total are then added in the same way for both. Rows that do not apply are left as undefined by
 * the builders and removed at the end. The hook only supplies the estimate from the store and the
 * user's locale to the plain function.
 */
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectPriceEstimate } from 'app/records/listings/listingSelectors'
import {
  openGratuitySheet,
  openPrepaidMenuSheet,
  openProcessingFeeSheet,
} from 'app/records/prices/explainingSheets'
import type {
  FlatRateEstimate,
  HourlyEstimate,
  PriceEstimate,
} from 'app/services/listings/convertPriceEstimateDto'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  getCleaningFeeLineItem,
  getHourlyDiscountLineItem,
  getHourlyPriceLineItem,
  getSpaceRentalLabel,
} from './priceLineItems'
import { getEstimateTotal } from './pricing/totalPriceTexts'

const ids = testIDs.components.checkoutPriceDetails
type LineName =
  | 'checkoutSpaceRental'
  | 'checkoutPrepaidItems'
  | 'checkoutGratuity'
  | 'checkoutProcessingFee'
  | 'checkoutTotalAmount'

/** The line items of a listing's estimated price. @internal */
export function getEstimatedLineItems(
  estimate: PriceEstimate | null,
  listing: Pick<ListingDetails, 'country' | 'prices'>,
  locale: string,
) {
  const currency = getCurrencyFromListing(listing)

  // The name selects the test IDs: 'checkoutGratuity' reads checkoutGratuityLabel and
  // checkoutGratuityValueLabel. A new LineName therefore needs both keys in `ids`.
  const line = (name: LineName, label: string, amount: number): PriceSummaryLine => ({
    label,
    value: localizedCurrencyNative(amount, currency, locale),
    labelTestID: resolveTestID(ids[`${name}Label`]),
    valueTestID: resolveTestID(ids[`${name}ValueLabel`]),
  })

  // The three helpers read the same price object, each taking its own part of it. Without a
  // minimum duration there are no hours to multiply the rate by, so the hourly row is left out.
  const hourlyLines = (hourly: HourlyEstimate) => {
    const price = {
      showTotal: true,
      currency,
      hourlyPrice: hourly.bookingRate,
      numHours: hourly.minDurationHours,
      subtotal: hourly.minDurationPrice,
      cleaningFee: hourly.cleaningFee,
      hourlyDiscount: hourly.discount,
      hourlyDiscountPercentage: hourly.discountPercent,
    }
    return [
      hourly.minDurationHours ? getHourlyPriceLineItem(price, locale) : undefined,
      getCleaningFeeLineItem(price, locale),
      getHourlyDiscountLineItem(price, locale),
    ]
  }

  /** A tap on the line explains the charge. */
  const explained = (item: PriceSummaryLine, onPress: () => void) => ({ ...item, onPress })

  // The rental row is present even for an amount of 0, whereas the prepaid items and the gratuity
  // need an amount above 0. With a rental of 500, prepaid items of 0 and a gratuity of 90, two
  // rows remain.
  const flatRateLines = (flat: FlatRateEstimate) => [
    line(
      'checkoutSpaceRental',
      getSpaceRentalLabel(flat.flatRateBookingSubtotal),
      flat.flatRateBookingSubtotal,
    ),
    flat.flatRateFandbAmount > 0
      ? explained(
          line(
            'checkoutPrepaidItems',
            localized('components.price_details.prepaid_menu.subtitle'),
            flat.flatRateFandbAmount,
          ),
          openPrepaidMenuSheet,
        )
      : undefined,
    flat.flatRateGratuityAmount > 0
      ? explained(
          line(
            'checkoutGratuity',
            localizedWithArgs(
              'list_item.price_details.flat_rate.staff_gratuity',
              flat.flatRateGratuityPercent,
            ),
            flat.flatRateGratuityAmount,
          ),
          openGratuitySheet,
        )
      : undefined,
  ]

  // Without an estimate the result has no totalLineItem at all, so callers must allow for its
  // absence.
  if (!estimate) return { lineItems: [] }
  // The two kinds of estimate keep the fee under different names; isFlatRate tells the types
  // apart.
  const fee = estimate.isFlatRate ? estimate.guestProcessingFee : estimate.minDurationFees
  // The fee row has no condition and appears even when the fee is 0. The filter keeps the order of
  // the rows. Only the label of the total depends on the country: 'US' gets the subtotal text, any
  // other value the one that mentions tax.
  return {
    lineItems: [
      ...(estimate.isFlatRate ? flatRateLines(estimate) : hourlyLines(estimate)),
      explained(
        line(
          'checkoutProcessingFee',
          localized('list_item.price_details.total.processing_fee'),
          fee,
        ),
        openProcessingFeeSheet,
      ),
    ].filter((item) => item !== undefined),
    totalLineItem: line(
      'checkoutTotalAmount',
      localized(
        listing.country === 'US'
          ? 'list_item.price_details.total.subtotal'
          : 'components.price_details.total_including_tax',
      ),
      getEstimateTotal(estimate),
    ),
  }
}

export function useEstimatedLineItems(listing: ListingDetails) {
  const estimate = useAppSelector((state) => selectPriceEstimate(state, listing._id))
  return getEstimatedLineItems(estimate, listing, useUserLocale())
}
