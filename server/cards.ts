import { addSeconds } from 'date-fns'
import type { PaymentName } from 'app/records/bookingInProgress/payment/paymentMethods'
import type { BookingObjectState } from 'app/records/bookings/bookingStates'
import { throwHttpError } from './httpErrors'
import { CREDITS } from './payments'
import { createMessage, type Booking } from './seed/bookings'
import { people } from './seed/people'
import type { ServerState } from './state'

const THREE_YEARS = { exp_month: 8, exp_year: new Date().getFullYear() + 3 }

export const createCard = (id: string, last4: string, validUntil = THREE_YEARS) => ({
  id,
  brand: 'Visa',
  last4,
  ...validUntil,
  customer: 'cus_local',
})

/** The payment method as the guest sees it beside a payment. */
export function describePaymentMethod(state: ServerState, userId: string, by: string) {
  if (by === CREDITS) return { method: 'cv-credit', details: {} }
  const method = paymentMethods.get(by)
  if (method) return { method: 'stripe-api', method_desc: method, details: {} }
  const saved = state.cards.get(userId)?.find(({ last4 }) => last4 === by)
  const { brand, last4, exp_month, exp_year } = saved ?? createCard('', by)
  return { method: 'stripe-api', details: { brand, last4, exp_month, exp_year } }
}

/** One saved card for each seeded user. Jonah has another one before it, which has insufficient funds. */
export const createCards = () =>
  new Map(
    people.map(({ SSOid }) => [
      SSOid,
      [
        ...(SSOid === 'guest-2' ? [createCard('card-guest-2-9995', '9995')] : []),
        createCard(`card-${SSOid}`, '4242'),
      ],
    ]),
  )

/**
 * Charges one of the guest's own cards for a booking. Throws a 402 if it is declined or isn't theirs, and a 409 while
 * the bank is deciding about another payment for the booking.
 */
export function payByCard(state: ServerState, { id, guestId }: Booking, cardId: string) {
  if (state.bankDecisions.has(id)) throwHttpError(409, 'Your payment is already being processed')
  if (!ownsCard(state, guestId, cardId) || chargeCard(state, id, cardId)) {
    throwHttpError(402, 'Your card was declined. Please try another one.')
  }
}

/** Payment methods other than cards, with their display names. */
const brands: Record<PaymentName, string> = {
  apple_pay: 'Apple Pay',
  google_pay: 'Google Pay',
  klarna: 'Klarna',
}
export const paymentMethods = new Map(Object.entries(brands))

const METHOD = 'method-'

/**
 * The payment method as a payment stores it: a name, or the last four digits of a card. A card id that doesn't end
 * with them belongs to a seeded card, 4242.
 */
export function paymentMethodOf(cardId: string) {
  const method = cardId.startsWith(METHOD) ? cardId.slice(METHOD.length) : ''
  return paymentMethods.has(method) ? method : (/\d{4}$/.exec(cardId)?.[0] ?? '4242')
}

/** True for a saved card of the user, and for a payment method that was created for a single payment. */
export const ownsCard = (state: ServerState, userId: string, cardId: string) =>
  /^method-(wallet-)?\d{4}$/.test(cardId) ||
  paymentMethods.has(paymentMethodOf(cardId)) ||
  Boolean(state.cards.get(userId)?.some(({ id }) => id === cardId))

/** Test cards that are declined, by their last digits. */
const declines: Record<string, { code: string; decline_code?: string }> = {
  '0002': { code: 'card_declined', decline_code: 'generic_decline' },
  '9995': { code: 'card_declined', decline_code: 'insufficient_funds' },
  '0069': { code: 'expired_card' },
}
const NEEDS_AUTHENTICATION = '3155'

/** Charges a card for a booking. Returns an error if it is declined. The bank may require 3D Secure first. */
export function chargeCard(state: ServerState, bookingId: string, cardId: string) {
  const lastDigits = cardId.slice(-4)
  const error = declines[lastDigits]
  state.cardAuthentications.delete(bookingId)
  if (!error && lastDigits === NEEDS_AUTHENTICATION)
    state.cardAuthentications.set(bookingId, { isStarted: false })
  return error
}

/** Test cards about which the bank decides later: after how many seconds, and whether it agrees. */
const lateDecisions: Record<string, { seconds: number; isPaid: boolean } | undefined> = {
  '0060': { seconds: 60, isPaid: true },
  '0061': { seconds: 60, isPaid: false },
}
/** The bank reserves the money for a request, and refuses to pay it out. */
const NOT_PAID_OUT = '0341'

/** Whether the bank refuses a payment that it has authorised, once the money is due. */
export const isRefusedWhenDue = (by?: string) => by === NOT_PAID_OUT

type Charge = {
  cardId: string
  /** Stores what is paid for. False if it is too late by then, such as when the credits have been spent. */
  store: () => boolean
  /** The state of the booking if the bank refuses. */
  refused: BookingObjectState
}

/** Calls `store` once a charge is final: now, after the guest has authenticated it (3D Secure), or once the bank agrees. */
export function storeOnceConfirmed(state: ServerState, booking: Booking, charge: Charge) {
  const { cardId, store, refused } = charge
  // Meanwhile the other side may withdraw an offer, or another card pay for a request: then nothing is paid.
  const { state: asked } = booking
  const authentication = state.cardAuthentications.get(booking.id)
  if (authentication) {
    authentication.onConfirmed = () => booking.state === asked && store()
    return true
  }
  const by = paymentMethodOf(cardId)
  const late = lateDecisions[by] ?? (isRefusedWhenDue(by) && { seconds: 0, isPaid: false })
  if (!late) return store()
  state.bankDecisions.set(booking.id, {
    on: addSeconds(new Date(), late.seconds),
    decide() {
      if (booking.state !== asked) return
      if (!late.isPaid) refusePayment(booking, refused)
      else store()
    },
  })
  return true
}

/** The guest finds the booking in the inbox, and can use another card. */
export function refusePayment(booking: Booking, refused: BookingObjectState) {
  booking.state = refused
  const message = createMessage('sys', booking.guestId, 'The bank has declined the payment.')
  booking.messages.push({ ...message, msg_type: 'sy_mg' })
}

/** Ends the payments about which the bank has decided by now. */
export function runBankDecisions(state: ServerState, now: Date) {
  for (const [id, { on, decide }] of state.bankDecisions) {
    if (on > now) continue
    state.bankDecisions.delete(id)
    decide()
  }
}
