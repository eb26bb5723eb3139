import { cents, paidOf } from './answers/bookingContracts'
import { spendCredits } from './quote'
import type { Booking, Terms } from './seed/bookings'
import type { ServerState } from './state'

/** What a change can change. */
const termsOf = (booking: Booking): Terms => {
  const { listing, start, hours, schedule, attendees, addOns, agreed, hasAlcohol, note } = booking
  return { listing, start, hours, schedule, attendees, addOns, agreed, hasAlcohol, note }
}

/** Puts an agreed change in place. What the guest has paid too much returns: to the card first, then as credits. */
export function takeChange(state: ServerState, booking: Booking) {
  const { guestId, pending, givenBack = { card: 0, credits: 0 } } = booking
  const { card } = paidOf(booking)
  const credits = (booking.credits ?? 0) + (booking.pendingCredits ?? 0)
  Object.assign(booking, pending, { previous: termsOf(booking), credits, pendingCredits: 0 })
  const needed = paidOf(booking)
  const back = {
    card: Math.max(card - needed.card, 0),
    credits: cents(credits - needed.credits),
  }
  spendCredits(state, guestId, -back.credits)
  booking.credits = needed.credits
  booking.givenBack = {
    card: cents(givenBack.card + back.card),
    credits: cents(givenBack.credits + back.credits),
  }
}
