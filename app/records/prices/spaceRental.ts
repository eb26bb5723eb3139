import { localized } from 'app/i18n/localized'
import { getCleaningFeeFromSpaceRentalBooking } from 'app/records/bookings/activeBookingTerms'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { type BookingInformation, SpaceTypeVariant } from './bookingInformation'

/** The terms of the rental in a quote. */
export const extractSpaceRentalBooking = (quote?: BookingInformation | null) =>
  quote?.children?.find(({ type }) => type === SpaceTypeVariant.Rental)?.meta?.booking ?? null

/** Whether the price is rate × hours. A negotiated price isn't, nor one whose rate varies between the hours. */
export function isByTheHour(booking?: SpaceRentalBooking | null) {
  const { rate = 0, calendar_pricing } = booking?.rate_details ?? {}
  const total = rate * (calendar_pricing?.total_hours ?? 0)
  return Math.round(total * 100) === Math.round((booking?.subtotal_amount ?? 0) * 100)
}

type Discount = NonNullable<SpaceRentalBooking['discounts']>[number]

export const getDiscountLabel = ({ type, discount_str, title }: Discount) =>
  (type === 'DAY_RATE_DISCOUNT' ? discount_str : title) ?? ''

/** The price of the space after discounts, including the cleaning fee unless that has a line of its own. */
export function getRentalTotal(booking: SpaceRentalBooking | null, withCleaning = true) {
  const discounts = booking?.discounts ?? []
  return (
    (booking?.subtotal_amount ?? 0) -
    discounts.reduce((sum, { discount_amount = 0 }) => sum + discount_amount, 0) +
    (withCleaning ? getCleaningFeeFromSpaceRentalBooking(booking) : 0)
  )
}

type Total = { isFSV?: boolean; spaceRentalTotal?: number; skipVenueString?: boolean }

/** The label of a space rental's total. A venue with full service may include the rental. */
export function getSpaceRentalTotalLabel({
  isFSV,
  spaceRentalTotal,
  skipVenueString = true,
}: Total) {
  if (isFSV && spaceRentalTotal === 0) return localized('components.space_rental.total_included')
  return localized(
    isFSV && !skipVenueString
      ? 'manage_booking.booking_details.venue_booking_total'
      : 'components.space_rental.total',
  )
}
