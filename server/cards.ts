import type { PaymentName } from 'app/records/bookingInProgress/payment/waysToPay'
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

/** What has paid, as the guest finds it beside a payment. */
export function describePayer(state: ServerState, userId: string, by: string) {
  if (by === CREDITS) return { method: 'cv-credit', details: {} }
  const way = waysToPay.get(by)
  if (way) return { method: 'stripe-api', method_desc: way, details: {} }
  const saved = state.cards.get(userId)?.find(({ last4 }) => last4 === by)
  const { brand, last4, exp_month, exp_year } = saved ?? createCard('', by)
  return { method: 'stripe-api', details: { brand, last4, exp_month, exp_year } }
}

/** Everybody who was here before has paid with a card, and the first one of Jonah has no money left. */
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

/** Charges a card of the guest's own for a booking, or ends the request. */
export function payByCard(state: ServerState, { id, guestId }: Booking, cardId: string) {
  if (!ownsCard(state, guestId, cardId) || chargeCard(state, id, cardId)) {
    throwHttpError(402, 'Your card was declined. Please try another one.')
  }
}

/** What the payment service takes besides cards, with the names that guests know. */
const brands: Record<PaymentName, string> = {
  apple_pay: 'Apple Pay',
  google_pay: 'Google Pay',
  klarna: 'Klarna',
}
export const waysToPay = new Map(Object.entries(brands))

const METHOD = 'method-'

/** What pays, as the payment keeps it. Only the ids of added cards end in their digits. */
export function payerOf(cardId: string) {
  const way = cardId.startsWith(METHOD) ? cardId.slice(METHOD.length) : ''
  return waysToPay.has(way) ? way : (/\d{4}$/.exec(cardId)?.[0] ?? '4242')
}

/** A saved card of the user, or what the payment service has made for this payment alone. */
export const ownsCard = (state: ServerState, userId: string, cardId: string) =>
  /^method-(wallet-)?\d{4}$/.test(cardId) ||
  waysToPay.has(payerOf(cardId)) ||
  Boolean(state.cards.get(userId)?.some(({ id }) => id === cardId))

/** What the last digits of a test card do. */
const refusals: Record<string, { code: string; decline_code?: string }> = {
  '0002': { code: 'card_declined', decline_code: 'generic_decline' },
  '9995': { code: 'card_declined', decline_code: 'insufficient_funds' },
  '0069': { code: 'expired_card' },
}
const ASKS_ISSUER = '3155'

/** Charges a card for a booking. Its bank may refuse, or ask the guest first. */
export function chargeCard(state: ServerState, bookingId: string, cardId: string) {
  const lastDigits = cardId.slice(-4)
  const error = refusals[lastDigits]
  state.issuerQuestions.delete(bookingId)
  if (!error && lastDigits === ASKS_ISSUER) state.issuerQuestions.set(bookingId, { isAsked: false })
  return error
}

/**
 * Stores what a card has just been charged for: at once, or when the guest has answered the bank. By then
 * something may be in its way: `store` tells whether it went well.
 */
export function storeOnceConfirmed(state: ServerState, bookingId: string, store: () => boolean) {
  const question = state.issuerQuestions.get(bookingId)
  if (question) question.onConfirmed = store
  else store()
}
