/*
 * Turns the server's price estimate, whose one record has fields for both kinds of pricing, into a
 * union of two shapes told apart by `isFlatRate`. The schema runs first and fills gaps with zeros,
 * then the flag picks the shape, and the fields of the other kind are dropped.
 */
import { boolean, number, object, type Unparsed, type Infer } from 'app/basics/schema'

/**
 * The defaults let the converter copy fields without null checks: `{ booking_rate: null }` gives a
 * `bookingRate` of 0. A zero can therefore also mean that the server sent no amount.
 */
const estimate = object(
  {
    is_flat_rate: boolean(false),
    guest_processing_fee: number(0),
    sp_first_payment_amount: number(0),
    flat_rate_gratuity_amount: number(0),
    flat_rate_fandb_amount: number(0),
    total: number(0),
    flat_rate_gratuity_percent: number(0),
    flat_rate_booking_subtotal: number(0),
    flat_rate_number_hours: number(0),
    booking_rate: number(0),
    cleaning_fee: number(0),
    discount: number(0),
    discount_percent: number(0),
    min_duration_hours: number(0),
    min_duration_price: number(0),
    min_duration_fees: number(0),
    min_duration_total: number(0),
  },
  {},
)

type PriceEstimateDto = Unparsed<Infer<typeof estimate>>

export type FlatRateEstimate = {
  isFlatRate: true
  guestProcessingFee: number
  spFirstPaymentAmount: number
  flatRateGratuityAmount: number
  flatRateFandbAmount: number
  total: number
  flatRateGratuityPercent: number
  flatRateBookingSubtotal: number
  flatRateNumberHours: number
}

export type HourlyEstimate = {
  isFlatRate: false
  bookingRate: number
  cleaningFee: number
  discount: number
  discountPercent: number
  minDurationHours: number
  minDurationPrice: number
  minDurationFees: number
  minDurationTotal: number
}

/**
 * Check `isFlatRate` before reading an amount; the literal `true` and `false` let TypeScript
 * narrow the union to one shape.
 */
export type PriceEstimate = FlatRateEstimate | HourlyEstimate

/** The estimated price of a listing's shortest booking. */
export function convertPriceEstimateDto(dto: PriceEstimateDto): PriceEstimate {
  const record = estimate(dto)
  // A record without the flag counts as hourly, as its default is false. `{ is_flat_rate: true,
  // flat_rate_fandb_amount: 5 }` gives `flatRateFandbAmount` 5, zeros for the other flat amounts
  // and no `bookingRate`.
  return record.is_flat_rate
    ? {
        isFlatRate: true,
        guestProcessingFee: record.guest_processing_fee,
        spFirstPaymentAmount: record.sp_first_payment_amount,
        flatRateGratuityAmount: record.flat_rate_gratuity_amount,
        flatRateFandbAmount: record.flat_rate_fandb_amount,
        total: record.total,
        flatRateGratuityPercent: record.flat_rate_gratuity_percent,
        flatRateBookingSubtotal: record.flat_rate_booking_subtotal,
        flatRateNumberHours: record.flat_rate_number_hours,
      }
    : {
        isFlatRate: false,
        bookingRate: record.booking_rate,
        cleaningFee: record.cleaning_fee,
        discount: record.discount,
        discountPercent: record.discount_percent,
        minDurationHours: record.min_duration_hours,
        minDurationPrice: record.min_duration_price,
        minDurationFees: record.min_duration_fees,
        minDurationTotal: record.min_duration_total,
      }
}
