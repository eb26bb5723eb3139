import { chargesOf } from './inventory'
import { priceBooking } from './pricing'
import { scheduleOf } from './schedule'
import { addOnsOf } from './seed/addOns'
import type { Booking } from './seed/bookings'

/** Rounds to cents. Throws if the amount isn't finite, so that no invalid amount is stored or sent. */
export function roundToCents(amount: number) {
  if (!Number.isFinite(amount)) throw new Error(`${amount} is no sum of money`)
  return Number(amount.toFixed(2))
}

export const bookedAddOns = ({ listing, addOns = [] }: Booking) =>
  addOns.flatMap(({ id, count, offered }) => {
    const addOn = offered ?? addOnsOf(listing).find(({ _id }) => _id === id)
    return addOn ? [{ addOn, count, charges: chargesOf(addOn, count) }] : []
  })

/** The host's custom price. Changes in proportion if the hours have changed since it was agreed. */
function agreedPrice({ agreed, hours }: Booking) {
  return agreed && { ...agreed, subtotal: roundToCents((agreed.subtotal * hours) / agreed.hours) }
}

/** The guest's price and the host's payout of a booking, whatever the payment method. */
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
    /** What the guest pays in total, including the fee for paying in two parts. */
    total: secondPaymentOn ? roundToCents(price.firstPart + price.secondPart) : price.payment,
  }
}
