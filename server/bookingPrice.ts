import { chargesOf } from './inventory'
import { priceBooking } from './pricing'
import { scheduleOf } from './schedule'
import { addOnsOf } from './seed/addOns'
import type { Booking } from './seed/bookings'

/** Takes away what a sum of amounts gathers behind the cents. What is no sum is never stored or told. */
export function cents(amount: number) {
  if (!Number.isFinite(amount)) throw new Error(`${amount} is no sum of money`)
  return Number(amount.toFixed(2))
}

export const bookedAddOns = ({ listing, addOns = [] }: Booking) =>
  addOns.flatMap(({ id, count, offered }) => {
    const addOn = offered ?? addOnsOf(listing).find(({ _id }) => _id === id)
    return addOn ? [{ addOn, count, charges: chargesOf(addOn, count) }] : []
  })

/** The host's own price. More hours than were agreed cost as much more. */
function agreedPrice({ agreed, hours }: Booking) {
  return agreed && { ...agreed, subtotal: cents((agreed.subtotal * hours) / agreed.hours) }
}

/** What a booking costs its guest and brings its host, however it is paid. */
export function priceOf(booking: Booking) {
  const { listing, hours, attendees, secondPaymentOn } = booking
  const price = priceBooking(listing, {
    hours,
    schedule: scheduleOf(booking),
    agreed: agreedPrice(booking),
    guests: attendees,
    billing: booking.billing,
    addOns: bookedAddOns(booking).map(({ addOn, count, charges }) => ({
      cost: addOn.unit_cost,
      count,
      charges: charges.total,
    })),
  })
  return {
    ...price,
    /** Everything that the guest pays; in two parts it is a little more. */
    total: secondPaymentOn ? cents(price.firstPart + price.secondPart) : price.payment,
  }
}
