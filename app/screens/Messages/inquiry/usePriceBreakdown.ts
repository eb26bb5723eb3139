/*
 * Turns the last quote of a listing into labelled price lines and a total. `getPriceBreakdown`
 * does the calculation from plain arguments, taking each figure from the quote or the rental first
 * and for several of them from a flat-rate estimate next. `usePriceBreakdown` collects those
 * arguments from the store and decides whether the listing's own hourly estimate is shown instead.
 */
import { shiftDecimal } from 'app/basics/shiftDecimal'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import type { PriceSummaryLine } from 'app/components/text/PriceSummary'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { formatHours } from 'app/i18n/localizedCount'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  selectBookingInformation,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getCleaningFeeFromSpaceRentalBooking } from 'app/records/bookings/activeBookingTerms'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { getChargeLines } from 'app/records/bookings/charges'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectPriceEstimate } from 'app/records/listings/listingSelectors'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import {
  getDiscountLabel,
  getSpaceRentalTotalLabel,
  isByTheHour,
} from 'app/records/prices/spaceRental'
import { useEstimatedLineItems } from 'app/screens/Listing/useEstimatedLineItems'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { useAppSelector } from 'app/session/useAppSelector'

const ids = testIDs.screens.messageHost.priceBreakdownBottomSheet

type BreakdownInput = {
  listing: Pick<ListingDetails, 'full_service' | 'prices'>
  quote: BookingInformation
  rental: SpaceRentalBooking | null
  /** The fallback until there is a quote, for a booking with full service. */
  estimate: PriceEstimate | null
  locale?: string | null
}

/** @internal */
export function getPriceBreakdown({ listing, quote, rental, estimate, locale }: BreakdownInput) {
  // The default lets a missing amount be formatted as 0. All amounts are shown in the listing's
  // currency.
  const money = (amount = 0) =>
    localizedCurrencyNative(amount, getCurrencyFromListing(listing), locale)
  // An estimate that is not flat-rate adds nothing here; the hook below deals with it by replacing
  // the whole result.
  const flat = estimate?.isFlatRate ? estimate : undefined
  const isFSV = listing.full_service?.active ?? false
  // Undefined until there is a quote, which is why every read from `sums` or `guest` is optional.
  const sums = quote.master?.calculations
  const guest = sums?.guest

  const line = (label: string, amount: number, id?: string): PriceSummaryLine => ({
    label,
    value: money(amount),
    itemContainerTestId: id && resolveTestID(id),
  })
  /** No line without an amount. */
  const charge = (label: string, amount = 0, id?: string) =>
    amount > 0 ? [line(label, amount, id)] : []

  // With `??`, a quoted subtotal of 0 stands and does not fall through to the estimate: 0 against
  // an estimate of 900 gives 0.
  const spaceRentalTotal = rental?.subtotal_amount ?? flat?.flatRateBookingSubtotal ?? 0
  const hours = formatHours(rental?.duration ?? 0)
  // An hourly rental at a rate of 100 for 4 hours reads as the formatted rate, "x", then the
  // formatted hours. Other rentals outside full service show the hours alone.
  const spaceLabel = isFSV
    ? getSpaceRentalTotalLabel({ isFSV, spaceRentalTotal })
    : `${isByTheHour(rental) ? `${money(rental?.rate_details?.rate)} x ` : ''}${hours}`
  // The quote has a fraction and the label needs a percentage, so 0.2 becomes 20; the estimate
  // already has a percentage. A quoted rate of 0 also falls back to the estimate, but a quoted
  // amount of 0 then drops the line anyway.
  const gratuityPercent = guest?.gratuity_rate
    ? shiftDecimal(guest.gratuity_rate, 2)
    : (flat?.flatRateGratuityPercent ?? 0)

  // The space and the processing fee use `line` and appear even at 0, whereas entries built with
  // `charge` vanish unless their amount is positive. Discounts are mapped directly because they
  // are negated, 50 becoming -50, and `charge` would drop them.
  const breakdown: PriceSummaryLine[] = [
    line(spaceLabel, spaceRentalTotal, ids.payoutSpaceTotalContainer),
    ...(isFSV
      ? [
          ...charge(
            localized('components.price_details.prepaid_menu.subtitle'),
            sums?.included_items_guest ?? flat?.flatRateFandbAmount,
            ids.payoutPrepaidMenuContainer,
          ),
          ...charge(
            localizedWithArgs('list_item.price_details.flat_rate.staff_gratuity', gratuityPercent),
            guest?.gratuity_amount ?? flat?.flatRateGratuityAmount,
            ids.payoutGratuityContainer,
          ),
        ]
      : []),
    ...(quote.children?.[0]?.meta?.booking?.discounts ?? []).map((discount) => ({
      label: getDiscountLabel(discount),
      value: money(-(discount.discount_amount ?? 0)),
      highlighted: true,
    })),
    ...charge(
      localized('components.space_rental.subtitle.cleaning'),
      getCleaningFeeFromSpaceRentalBooking(rental),
      ids.payoutCleaningContainer,
    ),
    ...getChargeLines(sums).flatMap(({ label, price }) => charge(label, price)),
    ...charge(
      localized('components.space_rental.subtitle.add_ons'),
      sums?.add_ons_guest,
      ids.payoutAddOnsTotalContainer,
    ),
    line(
      localized('components.space_rental.subtitle.processing'),
      guest?.fee ?? flat?.guestProcessingFee ?? 0,
      ids.payoutProcessingContainer,
    ),
    ...charge(
      localized('manage_booking.booking_details.taxes'),
      guest?.total_tax_amount,
      ids.payoutSalesTaxContainer,
    ),
  ]
  // Taken from the quote or the estimate and not summed from the lines above, so adding a line
  // there does not change it.
  const total = line(
    localized('screens.message_host.price_breakdown.total'),
    guest?.payment ?? flat?.total ?? 0,
    ids.payoutTotal,
  )
  return { breakdown, total }
}

/** The price breakdown of a listing's last quote. */
export function usePriceBreakdown(listing: ListingDetails) {
  const listingId = listing._id
  const quote = useAppSelector((state) => selectBookingInformation(state, listingId))
  const estimate = useAppSelector((state) => selectPriceEstimate(state, listingId))
  const { lineItems, totalLineItem } = useEstimatedLineItems(listing)
  // Two hooks are called inside this argument. The call has to stay unconditional, even when its
  // result is not used, or the order of hooks would change between renders.
  const priced = getPriceBreakdown({
    listing,
    quote,
    rental: useAppSelector((state) => selectSpaceRentalBooking(state, listingId)),
    estimate,
    locale: useUserLocale(),
  })
  // Until there is a quote, an hourly listing shows the estimate of its own page.
  const isEstimated = !quote.master && estimate?.isFlatRate === false
  // The strict comparison with `false` leaves out a missing estimate: with neither quote nor
  // estimate, `priced` is returned with its zero amounts. It is also the fallback when the
  // estimated lines have no total.
  return isEstimated && totalLineItem ? { breakdown: lineItems, total: totalLineItem } : priced
}
