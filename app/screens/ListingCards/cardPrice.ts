import { localizedCurrencyNative } from 'app/i18n/currency'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

export type Price = ListingCardModel['price']
type Locale = string | null | undefined

/** What the sheet with a price's breakdown is opened with. */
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
  /** Even `false` makes the sheet reckon with a flat rate, so hourly prices leave this out. */
  isFlatRate?: boolean
}

export const formatAmount = (amount: number, { currency }: Price, locale: Locale) =>
  localizedCurrencyNative(amount, currency, locale, true)

export const formatRoundedUp = (amount: number, price: Price, locale: Locale) =>
  formatAmount(Math.ceil(amount), price, locale)

export const hourlyModalParams = (price: Price): PriceModalParams => ({
  showTotal: false,
  hourlyPrice: price.hourly,
  currency: price.currency,
  cleaningFee: price.cleaningFee,
  hourlyDiscountPercentage: price.discountPercent,
})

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
