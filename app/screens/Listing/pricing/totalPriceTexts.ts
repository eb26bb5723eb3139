import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localizedWithArgs } from 'app/i18n/localized'
import { formatHours } from 'app/i18n/localizedCount'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'

type Listing = Pick<ListingDetails, 'prices'>
type Locale = string | null

const DOT = '·'

/** What the shortest booking costs before taxes. */
export const getEstimateTotal = (estimate?: PriceEstimate | null) =>
  (estimate?.isFlatRate ? estimate.total : estimate?.minDurationTotal) ?? 0

type Total = {
  listing: Listing
  preferredLang: Locale
  datesSelected: boolean
  priceEstimate?: PriceEstimate | null
  quoteTotalPrice?: number
  /** Whether the sheet is expanded. Collapsed, it has no room for cents, and the price is rounded up. */
  expanded: boolean
}

/** The price of the selected days, or else of the shortest booking. */
export function getTotalPriceLabel(total: Total) {
  const { listing, preferredLang, datesSelected, priceEstimate, quoteTotalPrice = 0 } = total
  const amount = datesSelected ? quoteTotalPrice : getEstimateTotal(priceEstimate)
  const shown = total.expanded ? amount : Math.ceil(amount)
  return localizedCurrencyNative(shown, getCurrencyFromListing(listing), preferredLang, true)
}

type Subtitle = {
  listing: Listing
  preferredLang: Locale
  duration: number
  includedItemsCost?: number
}

/** The hours, and the part of the price that can be spent on the menu. */
export function getTotalSubtitle(subtitle: Subtitle) {
  const { listing, preferredLang, duration, includedItemsCost } = subtitle
  if (!includedItemsCost) return localizedWithArgs('common.labels.for_hrs', duration)
  const currency = getCurrencyFromListing(listing)
  const cost = localizedCurrencyNative(includedItemsCost, currency, preferredLang, true)
  const hours = formatHours(duration)
  return `${hours} ${DOT} ${localizedWithArgs('list_item.for_menu_items', cost)}`
}
