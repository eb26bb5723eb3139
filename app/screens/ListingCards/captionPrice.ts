import { hourlyModalParams, type Price } from './cardPrice'

export type AttendeeRange = { min?: number; max?: number }

export const hourlyPriceProps = (price: Price, attendees: AttendeeRange) => ({
  ...hourlyModalParams(price),
  attendeesMin: attendees.min,
  attendeesMax: attendees.max,
})

/** Prefers the amounts for the minimum duration, even if one of them is 0. */
export const totalPriceProps = (price: Price, attendees: AttendeeRange) => ({
  ...hourlyPriceProps(price, attendees),
  hourlyDiscount: price.discount ?? 0,
  numHours: price.minDurationHours ?? price.totalHours,
  subtotal: price.minDurationPrice ?? price.subtotal,
  processingFee: price.minDurationFees ?? price.guestProcessingFee,
  total: price.minDurationTotal ?? price.total,
  isFlatRate: price.isFlatRate ?? false,
  flatRateFAndBAmount: price.flatRateFAndBAmount,
  flatRateBookingSubtotal: price.flatRateBookingSubtotal,
  flatRateGratuityPercent: price.flatRateGratuityPercent,
  flatRateGratuityAmount: price.flatRateGratuityAmount,
})

/** Whether the card shows a total or an hourly price, and the details below it. */
export function captionPrice(price: Price, shouldSeeTotalPrice: boolean) {
  const isTotal = !!price.total || (!!price.minDurationTotal && shouldSeeTotalPrice)
  return {
    isTotal,
    minDurationHours: (shouldSeeTotalPrice && price.minDurationHours) || undefined,
    flatRateNumberHours: (price.isFlatRate && price.flatRateNumberHours) || undefined,
  }
}
