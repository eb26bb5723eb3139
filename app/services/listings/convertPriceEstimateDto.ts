type Numbers<Key extends string> = { [Name in Key]?: number | null }

export type PriceEstimateDto = { is_flat_rate?: boolean | null } & Numbers<
  | 'guest_processing_fee'
  | 'sp_first_payment_amount'
  | 'flat_rate_gratuity_amount'
  | 'flat_rate_fandb_amount'
  | 'total'
  | 'flat_rate_gratuity_percent'
  | 'flat_rate_booking_subtotal'
  | 'flat_rate_number_hours'
  | 'booking_rate'
  | 'cleaning_fee'
  | 'discount'
  | 'discount_percent'
  | 'min_duration_hours'
  | 'min_duration_price'
  | 'min_duration_fees'
  | 'min_duration_total'
>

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

export type PriceEstimate = FlatRateEstimate | HourlyEstimate

/** The estimated price of a listing's shortest booking. */
export const convertPriceEstimateDto = (record: PriceEstimateDto): PriceEstimate =>
  record.is_flat_rate === true
    ? {
        isFlatRate: true,
        guestProcessingFee: record.guest_processing_fee ?? 0,
        spFirstPaymentAmount: record.sp_first_payment_amount ?? 0,
        flatRateGratuityAmount: record.flat_rate_gratuity_amount ?? 0,
        flatRateFandbAmount: record.flat_rate_fandb_amount ?? 0,
        total: record.total ?? 0,
        flatRateGratuityPercent: record.flat_rate_gratuity_percent ?? 0,
        flatRateBookingSubtotal: record.flat_rate_booking_subtotal ?? 0,
        flatRateNumberHours: record.flat_rate_number_hours ?? 0,
      }
    : {
        isFlatRate: false,
        bookingRate: record.booking_rate ?? 0,
        cleaningFee: record.cleaning_fee ?? 0,
        discount: record.discount ?? 0,
        discountPercent: record.discount_percent ?? 0,
        minDurationHours: record.min_duration_hours ?? 0,
        minDurationPrice: record.min_duration_price ?? 0,
        minDurationFees: record.min_duration_fees ?? 0,
        minDurationTotal: record.min_duration_total ?? 0,
      }
