import { spendCredits } from './credits'
import { changedBooking, paymentsOf, sumOf } from './payments'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** What a change can change. */
const termsOf = (booking: Booking): Booking['previous'] => {
  const { listing, start, hours, schedule, attendees, addOns, agreed } = booking
  const { hasAlcohol, note, billing, payments } = booking
  const terms = { listing, start, hours, schedule, attendees, addOns, agreed }
  return { ...terms, hasAlcohol, note, billing, payments }
}

const creditedOf = (booking: Booking) => sumOf(paymentsOf(booking), ({ credited }) => credited)

/** Puts an agreed change in place. What credits have paid too much returns to them. */
export function applyChange(state: ServerState, booking: Booking) {
  const { guestId, pending, pendingPayment } = booking
  const changed = changedBooking(booking, pending, pendingPayment)
  spendCredits(state, guestId, creditedOf(booking) - creditedOf(changed))
  const previous = termsOf(booking)
  Object.assign(booking, changed, { previous, pendingPayment: undefined })
}
