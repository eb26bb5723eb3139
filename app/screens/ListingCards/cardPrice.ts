/*
 * Formats amounts in the currency of their price and builds the params for the breakdown sheet.
 * The params of a total extend those of an hourly price, so a field added to hourlyModalParams
 * reaches both. What tells them apart is `showTotal` and whether the `isFlatRate` key exists.
 */
import { localizedCurrencyNative } from 'app/i18n/currency'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

export type Price = ListingCardModel['price']
type Locale = string | null | undefined

/** The params of the price breakdown's sheet. */
export type PriceModalParams = {
  showTotal: boolean
  hourlyPrice: number
  currency: string
  cleaningFee: number
  hourlyDiscountPercentage: number
  attendeesMin?: number
  attendeesMax?: number
  hourlyDiscount?: number
  numHours?: number
  subtotal?: number
  processingFee?: number
  total?: number
  flatRateFAndBAmount?: number | null
  flatRateBookingSubtotal?: number | null
  flatRateGratuityPercent?: number | null
  flatRateGratuityAmount?: number | null
  /** Hourly prices omit this: even `false` adds the lines of a flat rate to the sheet. */
  isFlatRate?: boolean
}

/**
 * The currency comes from the price; the locale decides only how the amount is written.
 */
export const formatAmount = (amount: number, { currency }: Price, locale: Locale) =>
  localizedCurrencyNative(amount, currency, locale, true)

/**
 * Rounds before formatting: 500.4 is shown as 501, and a whole amount stays as it is.
 */
export const formatRoundedUp = (amount: number, price: Price, locale: Locale) =>
  formatAmount(Math.ceil(amount), price, locale)

/**
 * Must not set `isFlatRate`, not even to false. The props in captionPrice.ts start from this
 * object too.
 */
export const hourlyModalParams = (price: Price): PriceModalParams => ({
  showTotal: false,
  hourlyPrice: price.hourly,
  currency: price.currency,
  cleaningFee: price.cleaningFee,
  hourlyDiscountPercentage: price.discountPercent,
})

/**
 * `showTotal` has to follow the spread, which would otherwise leave it false. The flat-rate
 * amounts are added only for a flat rate, since spreading a false value adds nothing, but
 * `isFlatRate` itself is set for every total.
 */
export const totalModalParams = (price: Price): PriceModalParams => ({
  ...hourlyModalParams(price),
  showTotal: true,
  hourlyDiscount: price.discount ?? 0,
  numHours: price.totalHours,
  subtotal: price.subtotal,
  processingFee: price.guestProcessingFee,
  total: price.total,
  ...(price.isFlatRate && {
    flatRateFAndBAmount: price.flatRateFAndBAmount,
    flatRateBookingSubtotal: price.flatRateBookingSubtotal,
    flatRateGratuityPercent: price.flatRateGratuityPercent,
    flatRateGratuityAmount: price.flatRateGratuityAmount,
  }),
  isFlatRate: price.isFlatRate ?? false,
})
