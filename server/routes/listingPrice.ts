import { bookingPrice } from '../seed/bookingPrice'
import type { Listing } from '../seed/listings'

const HOUR = 3_600_000

/** The wanted hours, where the search names days with times. */
const hoursOf = ([start = '', end = '']: string[]) =>
  start.includes('T') && end.includes('T') ? (Date.parse(end) - Date.parse(start)) / HOUR : 0

const FLAT_RATE_HOURS = 4

/** Some hours with a menu credit and the service, for one price. */
function flatRatePrice(hourly: number) {
  const rental = hourly * FLAT_RATE_HOURS
  const menu = rental
  const gratuity = menu * 0.2
  const { fee } = bookingPrice(rental + menu, 0, 1)
  return {
    is_flat_rate: true,
    flat_rate_number_hours: FLAT_RATE_HOURS,
    flat_rate_booking_subtotal: rental,
    flat_rate_fandb_amount: menu,
    flat_rate_gratuity_percent: 20,
    flat_rate_gratuity_amount: gratuity,
    guest_processing_fee: fee,
    total: rental + menu + gratuity + fee,
  }
}

/** A total needs hours: those of the search, or the shortest booking's where one is asked for. */
export function listingPrice(listing: Listing, range: string[] = [], wantsTotal = false) {
  const { hourly, hours, cleaning, isFlatRate } = listing
  const totalHours = hoursOf(range) || (wantsTotal ? hours : 0)
  const booking = bookingPrice(hourly, cleaning, totalHours)
  const shortest = bookingPrice(hourly, cleaning, hours)
  return {
    booking_rate: hourly,
    discount: 0,
    discount_percent: 0,
    cleaning_fee: cleaning,
    ...(totalHours > 0 && {
      total_hours: totalHours,
      subtotal: booking.subtotal,
      guest_processing_fee: booking.fee,
      total: booking.total,
    }),
    min_duration_hours: hours,
    min_duration_price: shortest.subtotal,
    min_duration_fees: shortest.fee,
    min_duration_total: shortest.total,
    ...(isFlatRate && flatRatePrice(hourly)),
  }
}
