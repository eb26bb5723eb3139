import { spendCredits } from './credits'
import { changedBooking, paymentsOf, sumOf } from './payments'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** The terms that a change can affect. */
const termsOf = (booking: Booking): Booking['previous'] => {
  const { listing, start, hours, schedule, attendees, addOns, agreed } = booking
  const { hasAlcohol, note, billing, payments } = booking
  const terms = { listing, start, hours, schedule, attendees, addOns, agreed }
  return { ...terms, hasAlcohol, note, billing, payments }
}

const creditedOf = (booking: Booking) => sumOf(paymentsOf(booking), ({ credited }) => credited)

/** Applies an accepted change. What it refunds as credits goes back to the guest's balance. */
export function applyChange(state: ServerState, booking: Booking) {
  const { guestId, pending, pendingPayment } = booking
  const changed = changedBooking(booking, pending, pendingPayment)
  spendCredits(state, guestId, creditedOf(booking) - creditedOf(changed))
  const previous = termsOf(booking)
  Object.assign(booking, changed, { previous, pendingPayment: undefined })
}
