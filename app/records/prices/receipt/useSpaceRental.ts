/*
 * Turns the rental booking among a quote's children into texts that are ready to show. Amounts go
 * through one money formatter for the given currency, and missing amounts count as 0, so a quote
 * without a rental still yields a full result.
 */
import { formatHours } from 'app/i18n/localizedCount'
import { StringVariant } from 'app/i18n/specialCharacters'
import { useMoney } from 'app/i18n/useMoney'
import { getCleaningFeeFromSpaceRentalBooking } from 'app/records/bookings/activeBookingTerms'
import { type BookingInformation, SpaceTypeVariant } from 'app/records/prices/bookingInformation'
import { getRentalTotal, isByTheHour } from 'app/records/prices/spaceRental'

type Options = {
  bookingInformation: Pick<BookingInformation, 'children'>
  currency?: string
}

/** The prices of a space rental, as formatted texts. */
export function useSpaceRental({ bookingInformation, currency }: Options) {
  const money = useMoney(currency)
  const rental = bookingInformation.children?.findLast(
    ({ type }) => type === SpaceTypeVariant.Rental,
  )?.meta?.booking
  const cleaningFee = getCleaningFeeFromSpaceRentalBooking(rental)
  const { rate = 0, calendar_pricing } = rental?.rate_details ?? {}
  const hours = calendar_pricing?.total_hours
  // With a rate of 50, 3 hours and a subtotal of 150, the label has price, cross and hours. With a
  // negotiated 120 it has the hours alone.
  return {
    discounts: rental?.discounts ?? [],
    hourlyPriceLabel: [
      ...(isByTheHour(rental) ? [money(rate), StringVariant.Cross] : []),
      ...(hours ? [formatHours(hours)] : []),
    ].join(' '),
    hourlyPriceTotal: money(rental?.subtotal_amount ?? 0),
    showCleaningFee: cleaningFee > 0,
    cleaningPrice: money(cleaningFee),
    spaceRentalTotalLabel: money(getRentalTotal(rental ?? null)),
  }
}
