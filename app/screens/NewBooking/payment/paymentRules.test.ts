import {
  chooseCard,
  closeCheckout,
  forgetSheetCard,
  setWayToPay,
} from 'app/screens/NewBooking/checkoutSlice'
import { recordOpened } from 'app/services/state/keptById'
import { getCreditCardsSuccess, saveProfileSelectedCreditCard } from 'app/session/profilesSlice'
import { rootReducer } from 'app/store/rootReducer'
import { convertToSmallestUnit } from './amountDue'
import { createIntentDto } from './paymentRequests'
import { describeRefusal, getPaymentLabel } from './useStripeProvider'
import { selectWayToPay } from './paymentSelectors'
import { checkIsKlarnaSupported } from './waysToPay'

test.each([
  [19.99, 1999],
  [1.15, 115],
  [99.999, 9999],
  [0, 0],
])('%d dollars are %d cents', (amount, cents) => {
  expect(convertToSmallestUnit(amount)).toBe(cents)
})

const quote = {
  master: { calculations: { guest: { split_payment: { parts: [60, 40] } } } },
  guest_payment_method_details: { subtotal_remaining: 100 },
  children: [{ meta: { is_instant_booking: true } }],
}

test.each([
  ['the whole amount', quote, false, null, { amount: 100, is_instant_booking: true }],
  ['the first part', quote, true, null, { amount: 60, is_instant_booking: true }],
  ['a quote without amounts', {}, false, null, { amount: 0, is_instant_booking: false }],
  ['a quote without parts', {}, true, null, { amount: 0, is_instant_booking: false }],
  [
    'instalments',
    quote,
    false,
    'klarna',
    { amount: 100, is_instant_booking: true, payment_method_type: 'klarna' },
  ],
])(
  'the payment of %s',
  (_name, bookingInformation, splitPaymentCheckout, paymentMethodType, expected) => {
    const intent = createIntentDto({
      bookingInformation,
      paymentMethodId: 'pm',
      splitPaymentCheckout,
      listing: { country: 'GB', prices: [{ currency: 'GBP' }] },
      paymentMethodType,
    })
    expect(intent).toEqual({ currency: 'GBP', country: 'GB', payment_method: 'pm', ...expected })
  },
)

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

test.each([
  [
    { message: 'Declined', code: 'Failed', declineCode: 'lost_card', clientSecret: 'pi_1_secret' },
    '{"code":"Failed","message":"Declined","declineCode":"lost_card"}',
  ],
  [Object.assign(new Error('No network'), { config: {} }), '{"message":"No network"}'],
])('a failed payment is reported without its secrets: %j', (error, reported) => {
  expect(describeRefusal(error)).toBe(reported)
})

const listingId = 'loft'
const saved = saveProfileSelectedCreditCard({ id: 'card-1' })
const load = (...ids: string[]) => getCreditCardsSuccess({ data: ids.map((id) => ({ id })) })
const chosen = chooseCard({ listingId, card: { id: 'card-1' } })
const fromSheet = chooseCard({ listingId, card: { id: 'card_id' } })
const wallet = setWayToPay({ listingId, wayToPay: 'wallet' })

test.each([
  ['none', []],
  ['savedCard', [saved]],
  ['savedCard', [load('card-1', 'card-2'), chosen]],
  ['none', [load('card-1', 'card-2'), chosen, load('card-2')]],
  ['sheet', [fromSheet]],
  // What another checkout's sheet held is no card that could be charged.
  ['none', [saveProfileSelectedCreditCard({ id: 'card_id' })]],
  ['wallet', [saved, wallet]],
  ['sheet', [saved, wallet, fromSheet]],
  // Whoever comes back to the checkout pays as they have chosen there.
  ['sheet', [saved, fromSheet, closeCheckout({ listingId })]],
  ['wallet', [saved, wallet, closeCheckout({ listingId })]],
  // The card of a sheet that was opened anew is gone. No saved one is charged in its place.
  ['none', [saved, fromSheet, forgetSheetCard()]],
])('%s pays after %j', (way, actions) => {
  const start = rootReducer(undefined, recordOpened({ listingId }))
  expect(selectWayToPay(actions.reduce(rootReducer, start), listingId)).toBe(way)
})
