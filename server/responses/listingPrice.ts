import type { BookingSchedule } from 'app/i18n/timeUtils'
import { roundToCents } from '../bookingPrice'
import { priceBooking } from '../pricing'
import { getShortestHours, lastingFrom, readTimes, type RequestedDay } from '../requestedDays'
import { hoursOf } from '../schedule'
import type { Listing } from '../seed/listings'

/** The price of the shortest booking as cards show it: without sales tax. */
function shortestPrice(listing: Listing, hours: number, times?: BookingSchedule) {
  const schedule = times && [lastingFrom(times.start, hours)]
  return priceBooking(listing, { hours, schedule, withoutSalesTax: true })
}

/** The flat rate for some hours with a menu credit and service. It includes the cleaning fee. */
const flatRatePrice = (price: ReturnType<typeof priceBooking>) => ({
  is_flat_rate: true,
  flat_rate_number_hours: price.hours,
  flat_rate_booking_subtotal: roundToCents(price.subtotal - price.discount + price.cleaning),
  cleaning_fee: 0,
  discount: 0,
  discount_percent: 0,
  flat_rate_fandb_amount: price.menu,
  flat_rate_gratuity_percent: price.gratuityRate * 100,
  flat_rate_gratuity_amount: price.gratuity,
  guest_processing_fee: price.fee,
  total: price.payment,
})

/** The total that a listing's card may show: for the requested hours, or else for the shortest booking. */
export function totalPrice(listing: Listing, day: RequestedDay, shortestHours: number) {
  const { total = 0, min_duration_total = 0 } = listingPrice(listing, day, true, shortestHours)
  return Math.max(total, min_duration_total)
}

/** The price on a listing's card. If the search has no hours, `wantsTotal` adds the shortest booking's total. */
export function listingPrice(
  listing: Listing,
  day: RequestedDay = [],
  wantsTotal = false,
  shortestHours = getShortestHours(listing),
) {
  const times = readTimes(listing, day)
  const schedule = times && [times]
  const requestedHours = times ? hoursOf(times) : 0
  const hours = requestedHours || (wantsTotal ? shortestHours : 0)
  const booking = priceBooking(listing, { hours, schedule, withoutSalesTax: true })
  const shortest = shortestPrice(listing, shortestHours, times)
  const { discount, discountPercent } = hours > 0 ? booking : shortest
  return {
    booking_rate: booking.rate,
    discount,
    discount_percent: discountPercent,
    cleaning_fee: listing.cleaning,
    ...(hours > 0 && {
      total_hours: hours,
      subtotal: booking.subtotal,
      guest_processing_fee: booking.fee,
      total: booking.payment,
    }),
    // Absent if the requested hours are enough: cards prefer these to the total.
    ...(requestedHours < shortestHours && {
      min_duration_hours: shortestHours,
      min_duration_price: shortest.subtotal,
      min_duration_fees: shortest.fee,
      min_duration_total: shortest.payment,
    }),
    ...(listing.isFlatRate && flatRatePrice(hours > 0 ? booking : shortest)),
  }
}
