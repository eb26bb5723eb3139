import type { PaymentName } from 'app/records/bookingInProgress/payment/paymentMethods'
import { throwHttpError } from './httpErrors'
import { CREDITS } from './payments'
import type { Booking } from './seed/bookings'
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

/** Charges one of the guest's own cards for a booking. Throws a 402 if it is declined or isn't theirs. */
export function payByCard(state: ServerState, { id, guestId }: Booking, cardId: string) {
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

/**
 * Calls `store` once a charge is final: now, or after the guest has authenticated the payment (3D Secure). `store`
 * returns false if it is too late by then, for example because the credits have been spent.
 */
export function storeOnceConfirmed(state: ServerState, bookingId: string, store: () => boolean) {
  const authentication = state.cardAuthentications.get(bookingId)
  if (authentication) authentication.onConfirmed = store
  else store()
}
