import { priceBooking } from '../pricing'
import type { Listing } from '../seed/listings'

const HOUR = 3_600_000

/** The wanted hours, where the search names days with times. */
const hoursOf = ([start = '', end = '']: string[]) =>
  start.includes('T') && end.includes('T') ? (Date.parse(end) - Date.parse(start)) / HOUR : 0

/** Some hours with a menu credit and the service, for one price. */
function flatRatePrice(listing: Listing) {
  const price = priceBooking(listing, { hours: listing.hours, withoutSalesTax: true })
  return {
    is_flat_rate: true,
    flat_rate_number_hours: price.hours,
    flat_rate_booking_subtotal: price.subtotal,
    flat_rate_fandb_amount: price.menu,
    flat_rate_gratuity_percent: price.gratuityRate * 100,
    flat_rate_gratuity_amount: price.gratuity,
    guest_processing_fee: price.fee,
    total: price.payment,
  }
}

/** A total needs hours: those of the search, or the shortest booking's where one is asked for. */
export function listingPrice(listing: Listing, range: string[] = [], wantsTotal = false) {
  const wantedHours = hoursOf(range)
  const hours = wantedHours || (wantsTotal ? listing.hours : 0)
  const booking = priceBooking(listing, { hours, withoutSalesTax: true })
  const shortest = priceBooking(listing, { hours: listing.hours, withoutSalesTax: true })
  return {
    booking_rate: listing.hourly,
    discount: booking.discount,
    discount_percent: booking.discountPercent,
    cleaning_fee: listing.cleaning,
    ...(hours > 0 && {
      total_hours: hours,
      subtotal: booking.subtotal,
      guest_processing_fee: booking.fee,
      total: booking.payment,
    }),
    // Cards show these before the total, which would then not be that of the wanted hours.
    ...(!wantedHours && {
      min_duration_hours: listing.hours,
      min_duration_price: shortest.subtotal,
      min_duration_fees: shortest.fee,
      min_duration_total: shortest.payment,
    }),
    ...(listing.isFlatRate && flatRatePrice(listing)),
  }
}
