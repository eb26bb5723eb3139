/*
 * Checks the rules of payment that need no server: amounts, request bodies, labels, reported
 * errors and the choice of the payment method. The tests of the request bodies share one booking,
 * and each case spreads its changes over it. The last table runs real actions through the root
 * reducer, so it covers the slices and the selector together.
 */
import {
  chooseCard,
  closeCheckout,
  forgetSheetCard,
  setPaymentMethod,
} from 'app/records/bookingInProgress/checkoutSlice'
import { convertToSmallestUnit } from 'app/records/bookingInProgress/payment/amountDue'
import { checkIsKlarnaSupported } from 'app/records/bookingInProgress/payment/paymentMethods'
import { getCreditCardsSuccess, saveProfileSelectedCreditCard } from 'app/records/cards/cardsSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { recordOpened } from 'app/services/state/keptById'
import { rootReducer } from 'app/store/rootReducer'
import { createBookingDto, createIntentDto } from './paymentRequests'
import { selectPaymentMethod } from './paymentSelectors'
import type { CheckoutSnapshot } from './takeCheckoutSnapshot'
import { serializeStripeError, getPaymentLabel } from './useStripeProvider'

// Floating point makes these cases tricky: 1.15 * 100 is 114.99999999999999, so plain truncation
// would give 114. Rounding to the nearest cent would turn 99.999 into 10000, but a fraction of a
// cent must be dropped.
test.each([
  [19.99, 1999],
  [1.15, 115],
  [99.999, 9999],
  [0, 0],
])('%d dollars are %d cents', (amount, cents) => {
  expect(convertToSmallestUnit(amount)).toBe(cents)
})

/**
 * The remaining subtotal of 100 and the parts of 60 and 40 differ, so an amount shows which of
 * them was read.
 */
const quote = {
  master: { calculations: { guest: { split_payment: { parts: [60, 40] } } } },
  guest_payment_method_details: { subtotal_remaining: 100 },
  children: [{ meta: { is_instant_booking: true } }],
}
const [date, start, end] = [
  { y: 2030, m: 1, d: 5 },
  { h: 9, m: 0 },
  { h: 11, m: 0 },
]
/**
 * The booking's schedule adds a dateKey to this day. The request must contain the day without it,
 * or toEqual fails.
 */
const day = { start: { date, time: start }, end: { date, time: end } }
const addOns = addOnsConverter([{ _id: 'dj' }]).map((addOn) => ({ ...addOn, count: 2 }))
const prices = [{ currency: 'GBP' }]
/**
 * The cast lets the booking have just the fields that the builders read. If a builder starts to
 * read another one, it gets undefined here and no type error.
 */
const booking = {
  quote,
  paysPartNow: false,
  paymentMethodType: null,
  schedule: [{ ...day, dateKey: '2030-01-05' }],
  credits: 5,
  ssoId: 'guest',
  listing: { _id: '7', ownerId: 'host', parentSpaceId: 's7', country: 'GB', prices },
  hasAlcohol: false,
  guests: 12,
  message: 'Hello',
  activity: '',
  hasAgreed: true,
  addOns,
} as Partial<CheckoutSnapshot> as CheckoutSnapshot

// The order counts, because toEqual compares arrays position by position.
test('a booking request contains the booking first, then the add-ons', () => {
  expect(createBookingDto(booking, 'pm', 'device')).toEqual({
    type: 'REQUEST',
    guest_sso_id: 'guest',
    host_sso_id: 'host',
    guest_payment_cv_credit_amount: 5,
    fc_token: 'device',
    split_payment_checkout: false,
    items: [
      {
        type: 'BOOKING',
        info: {
          host_id: 'host',
          guest_id: 'guest',
          schedule: [day],
          listing_id: '7',
          alcohol_consumed: false,
          space_id: 's7',
          prepare_only: false,
          guest_social_events_policy_accepted: true,
          number_of_guests: 12,
          booking_use_message: 'Hello',
          tags: { activity: '' },
          guest_payment_card_id: 'pm',
        },
      },
      { type: 'ITEM', info: { item_id: 'dj', count: 2 } },
    ],
  })
})

const klarna = { paymentMethodType: 'klarna' as const }

// An empty quote replaces the whole quote, so the flag for instant booking falls back to false
// together with the amount.
test.each([
  ['the whole amount', {}, { amount: 100 }],
  ['the first part', { paysPartNow: true }, { amount: 60 }],
  ['no known amount', { quote: {} }, { amount: 0, is_instant_booking: false }],
  ['no known part', { quote: {}, paysPartNow: true }, { amount: 0, is_instant_booking: false }],
  ['instalments', klarna, { amount: 100, payment_method_type: 'klarna' }],
])('the payment of %s', (_name, changes, expected) => {
  // The expected values are spread last to override the defaults above them. Without a payment
  // method type, the body must not contain that field with a value, not even null.
  expect(createIntentDto({ ...booking, ...changes }, 'pm')).toEqual({
    currency: 'GBP',
    country: 'GB',
    payment_method: 'pm',
    is_instant_booking: true,
    ...expected,
  })
})

// Both the currency and the country must be supported, and the case of the currency doesn't
// matter.
test.each([
  ['gbp', 'GB', true],
  ['EUR', 'DE', true],
  ['gbp', 'JP', false],
  ['jpy', 'GB', false],
  [undefined, undefined, false],
])('Klarna for %s in %s: %s', (currency, country, isSupported) => {
  expect(checkIsKlarnaSupported(currency, country)).toBe(isSupported)
})

test.each([
  ['••••4242', '•••• 4242'],
  ['Klarna', 'Klarna'],
])('the sheet’s %s is shown as %s', (label, shown) => {
  expect(getPaymentLabel({ label, image: '' })).toBe(shown)
})

// The texts are compared exactly, so an extra field such as clientSecret or config fails the test.
// The message of an Error isn't enumerable, so JSON.stringify alone would leave it out and write
// the config.
test.each([
  [
    { message: 'Declined', code: 'Failed', declineCode: 'lost_card', clientSecret: 'pi_1_secret' },
    '{"code":"Failed","message":"Declined","declineCode":"lost_card"}',
  ],
  [Object.assign(new Error('No network'), { config: {} }), '{"message":"No network"}'],
])('a failed payment is reported without its secrets: %j', (error, reported) => {
  expect(serializeStripeError(error)).toBe(reported)
})

const listingId = 'loft'
/**
 * Belongs to the profile and not to a listing: it is the fallback when the checkout has no card of
 * its own.
 */
const saved = saveProfileSelectedCreditCard({ id: 'card-1' })
const load = (...ids: string[]) => getCreditCardsSuccess({ data: ids.map((id) => ({ id })) })
const chosen = chooseCard({ listingId, card: { id: 'card-1' } })
/**
 * This id marks the card from the payment sheet, as opposed to a saved card.
 */
const fromSheet = chooseCard({ listingId, card: { id: 'card_id' } })
const wallet = setPaymentMethod({ listingId, paymentMethod: 'wallet' })

// A chosen card is looked up among the loaded ones. When the second load has only card-2, the
// chosen card-1 is gone and the result is "none", not card-2. The last selected card of the
// profile is used without a lookup, so it needs no load.
test.each([
  ['none', []],
  ['savedCard', [saved]],
  ['savedCard', [load('card-1', 'card-2'), chosen]],
  ['none', [load('card-1', 'card-2'), chosen, load('card-2')]],
  ['sheet', [fromSheet]],
  // The card in the sheet of another checkout can't be charged.
  ['none', [saveProfileSelectedCreditCard({ id: 'card_id' })]],
  ['wallet', [saved, wallet]],
  ['sheet', [saved, wallet, fromSheet]],
  // The checkout keeps the choice while it is closed.
  ['sheet', [saved, fromSheet, closeCheckout({ listingId })]],
  ['wallet', [saved, wallet, closeCheckout({ listingId })]],
  // A new sheet discards the card of the previous one. No saved card is charged instead.
  ['none', [saved, fromSheet, forgetSheetCard()]],
])('the payment method is "%s" after %j', (expected, actions) => {
  // The record of the checkout is opened first, so that the actions have a checkout to change.
  const start = rootReducer(undefined, recordOpened({ listingId }))
  expect(selectPaymentMethod(actions.reduce(rootReducer, start), listingId)).toBe(expected)
})
