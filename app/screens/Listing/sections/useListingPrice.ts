/*
 * Chooses between a total before taxes and an hourly "from" price, and returns the amount and its
 * suffix as separate texts, so that the caller can style them differently.
 */
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  selectBookingTotalPrice,
  selectIsQuoted,
} from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectPriceEstimate } from 'app/records/listings/listingSelectors'
import { getEstimateTotal } from 'app/screens/Listing/pricing/totalPriceTexts'
import { useAppSelector } from 'app/session/useAppSelector'

/** The main price: of the selected days, else of the shortest booking, else of an hour. */
export function useListingPrice(listing: ListingDetails, showTotal: boolean) {
  const listingId = listing._id
  const locale = useUserLocale()
  const isQuoted = useAppSelector((state) => selectIsQuoted(state, listingId))
  const quoted = useAppSelector((state) => selectBookingTotalPrice(state, listingId))
  const estimated = getEstimateTotal(
    useAppSelector((state) => selectPriceEstimate(state, listingId)),
  )

  // Once a quote exists, the estimate is no longer considered, even if the quoted total is empty.
  const amount = isQuoted ? quoted : estimated
  // The first price supplies the hourly rate and the currency, which also applies to the totals.
  // Without prices this gives 0 and USD.
  const [{ value = 0, currency = 'USD' } = {}] = listing.prices ?? []
  const format = (money: number) => localizedCurrencyNative(money, currency, locale, true)

  // A missing or zero total falls back to the hourly price, as does `showTotal` being false.
  // Totals are rounded up to whole units: 120.2 becomes 121.
  return amount && showTotal
    ? {
        price: format(Math.ceil(amount)),
        suffix: ` ${localized('list_item.total.before_taxes')}`,
      }
    : {
        price: `${localized('screens.listing.instant_booking.from')} ${format(value)}`,
        suffix: `/${localized('screens.listing.instant_booking.hour_abbreviation')}`,
      }
}
